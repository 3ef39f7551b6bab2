import dayjs, { type ConfigType } from 'dayjs'
import 'dayjs/locale/id'
import { translator } from '@/i18n'

const [west, east] = [7 * 60, 9 * 60]

/**
 * Today's date in Indonesia, where experiences take place, as "YYYY-MM-DD": by the phone's time zone or,
 * abroad, by the nearest one of the country.
 */
export function today() {
  const zone = Math.min(Math.max(west, -new Date().getTimezoneOffset()), east)
  return new Date(Date.now() + zone * 60_000).toISOString().slice(0, 10)
}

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

/** The first and the last day of a promotion. One without an end lasts while stock is available. */
export function periodOf(from: string, to = '', text = (date: string) => date) {
  const hasEnd = to && to !== 'Not Set'
  return `${text(from)} - ${hasEnd ? text(to) : translator.t('while_stock_available')}`
}
