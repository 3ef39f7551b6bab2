import { on } from './api.ts'
import { withdrawalFee } from './ledger.ts'
import { addressOf } from './pages.ts'
import { refuse } from './refusal.ts'

const settings: Record<string, string> = {
  withdrawal_fee: String(withdrawalFee),
  /** Digits of weekdays, Sunday being 0. */
  withdrawal_day: '0123456',
}

on<{ key: string }>('GetConfig', 'guest', (ask) => {
  const { key } = ask.data
  if (key === 'url_faq_id' || key === 'url_faq_en')
    return addressOf(ask, 'faq', key === 'url_faq_id' ? 'id' : 'en')
  return settings[key] ?? refuse('Unknown setting')
})

on<{ lat: number; lng: number }>('SavedLocation', 'guest', ({ data: { lat, lng }, session }) => {
  if (!Number.isFinite(lat) || !Number.isFinite(lng)) refuse('Where are you?')
  session.position = { lat, lng }
})
