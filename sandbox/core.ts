import type { AppVersion } from '../src/features/destination/records.ts'
import { on } from './api.ts'
import { refuse } from './refusal.ts'

const settings: Record<string, string> = {
  url_faq_id: 'https://kelvaro.example/id/faq',
  url_faq_en: 'https://kelvaro.example/en/faq',
  withdrawal_fee: '5000',
  withdrawal_day: 'Monday,Thursday',
}

on<{ key: string }>('GetConfig', 'guest', ({ data }) => settings[data.key] ?? refuse('Unknown setting'))

on('GetVersion', 'guest', (): AppVersion[] => [
  { version: '1.0.0', mandatory: false, change_log: [] },
  { version: '1.0.0', mandatory: false, change_log: [] },
])

on<{ lat: number; lng: number }>('SavedLocation', 'guest', ({ data: { lat, lng }, session }) => {
  if (!Number.isFinite(lat) || !Number.isFinite(lng)) refuse('Where are you?')
  session.position = { lat, lng }
})

on('NotificationStatus', 'member', () => ({ is_all_read: false }))
