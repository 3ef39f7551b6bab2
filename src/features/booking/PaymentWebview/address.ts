import { AppConfig } from '@/api/AppConfig'
import type { PaymentLink } from '../records'

export const pageOf = ({ redirect_url, token }: PaymentLink) => `${redirect_url}/?token=${token}`

const finishPath = '/api/midtrans/finish'

function partsOf(url: string) {
  const [, host = '', path = ''] = /^https?:\/\/([^/?#]+)([^?#]*)/i.exec(url) ?? []
  return { host: host.toLowerCase(), path }
}

/** Whether the host is one of Kelvaro's own servers. */
function isOurs(host: string) {
  const domain = (AppConfig.DOMAIN || partsOf(AppConfig.API_HOST).host).toLowerCase()
  return !!domain && (host === domain || host.endsWith(`.${domain}`))
}

/** Any https page may load, since payments lead through the pages of many banks and wallets. */
export function mayLoad(url: string, page: string) {
  const { host } = partsOf(url)
  return url === 'about:blank' || /^https:\/\//i.test(url) || host === partsOf(page).host || isOurs(host)
}

/** The query parameters of an address, not decoded. */
const parameters = (url: string) =>
  Object.fromEntries(Array.from(url.matchAll(/[?&]([^=#]+)=([^&#]*)/g), ([, name, value]) => [name, value]))

const outcomes: unknown[] = ['settlement', 'pending', 'failed']

/** Tells by an address whether the payment page can close ("finished") or the payment has an outcome. */
export function meaningOf(url: string): 'finished' | 'outcome' | undefined {
  const { host, path } = partsOf(url)
  if (isOurs(host) && path.startsWith(finishPath)) return 'finished'
  return outcomes.includes(parameters(url).transaction_status) ? 'outcome' : undefined
}
