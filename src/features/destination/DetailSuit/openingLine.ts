import type { DestinationDetails } from '@/features/contribution/destination/records'
import { translator } from '@/i18n'

/** The text after "Open" or "Closed": the hours, and when the place closes or opens again. */
export function openingLine({
  curr_open_close,
  today_open_time,
  today_close_time,
  next_open_time,
}: DestinationDetails) {
  const { t } = translator
  const isOpen = curr_open_close === t('open')
  const [first, second] = isOpen
    ? [next_open_time, `${t('close')} ${today_close_time ?? ''}`]
    : [today_close_time, `${t('open_again')} ${next_open_time ?? ''}`]
  return [today_open_time && ` ${first ?? ''}`, next_open_time && ` . ${second}`].filter(Boolean).join('')
}
