import dayjs, { type ConfigType } from 'dayjs'
import 'dayjs/locale/id'

/** How long ago something was, in Indonesian whatever the app's language. */
export function dateTimeFromNow(value: ConfigType) {
  const date = dayjs(value ?? null).locale('id')
  if (!date.isValid()) return 'Not Set'
  const now = dayjs()
  const minutes = Math.max(1, now.diff(date, 'minute'))
  if (minutes < 60) return `${minutes} Menit yang lalu`
  const hours = Math.floor(minutes / 60)
  if (hours < 24) return `${hours} Jam yang lalu`
  const isYesterday = now.isSame(date, 'month') && now.date() - date.date() === 1
  return (isYesterday ? 'Kemarin' : date.format('D MMMM YYYY')) + date.format(' . HH:mm')
}
