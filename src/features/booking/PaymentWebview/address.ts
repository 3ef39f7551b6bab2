import { AppConfig } from '@/api/AppConfig'
import type { PaymentLink } from '../records'

export const pageOf = ({ redirect_url, token }: PaymentLink) => `${redirect_url}/?token=${token}`

const finishPath = '/api/midtrans/finish'

function partsOf(url: string) {
  const [, host = '', path = ''] = /^https?:\/\/([^/?#]+)([^?#]*)/i.exec(url) ?? []
  return { host: host.toLowerCase(), path }
}

/** A server of the product itself. */
function isOurs(host: string) {
  const domain = (AppConfig.DOMAIN || partsOf(AppConfig.API_HOST).host).toLowerCase()
  return !!domain && (host === domain || host.endsWith(`.${domain}`))
}

/** A payment leads over the pages of banks and wallets, whose addresses nobody knows before. */
export function mayLoad(url: string, page: string) {
  const { host } = partsOf(url)
  return url === 'about:blank' || /^https:\/\//i.test(url) || host === partsOf(page).host || isOurs(host)
}

/** Values stay as they are written. */
const parameters = (url: string) =>
  Object.fromEntries(Array.from(url.matchAll(/[?&]([^=#]+)=([^&#]*)/g), ([, name, value]) => [name, value]))

const outcomes: unknown[] = ['settlement', 'pending', 'failed']

/** What an address says: the payment page is done with the traveller, the payment has an outcome, or nothing. */
export function meaningOf(url: string): 'finished' | 'outcome' | undefined {
  const { host, path } = partsOf(url)
  if (isOurs(host) && path.startsWith(finishPath)) return 'finished'
  return outcomes.includes(parameters(url).transaction_status) ? 'outcome' : undefined
}
