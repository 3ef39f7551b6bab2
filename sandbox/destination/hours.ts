import { type Lang, seededRandom } from '../format.ts'
import { kinds } from '../seed/places/kinds.ts'
import { now } from '../world.ts'
import type { Place } from './destinations.ts'

interface Moment {
  /** 1 for Monday to 7 for Sunday. */
  day: number
  /** With minutes as a fraction: 9.5 is half past nine. */
  hour: number
}

/** Hours ahead of UTC. */
export function zoneOf({ state }: Place) {
  if (/Maluku|Papua/.test(state)) return 9
  return /Bali|Nusa|Sulawesi|Kalimantan (Selatan|Timur)/.test(state) ? 8 : 7
}

export function localTime(place: Place, time = now()): Moment {
  const clock = new Date(time + zoneOf(place) * 3_600_000)
  return { day: clock.getUTCDay() || 7, hour: clock.getUTCHours() + clock.getUTCMinutes() / 60 }
}

export const hourOf = (time: string) => {
  const [hour = 0, minute = 0] = time.split(':').map(Number)
  return hour + minute / 60
}

/** From when to when it is open on a weekday; nothing when it is closed. */
export function hoursOn({ week, hours, closed, kind }: Place, day: number) {
  const all = hours ?? kinds[kind].hours
  const [open, close] = (week ? week[day] : all)?.split('-') ?? []
  const isClosed = !week && day === (closed ?? (hours ? undefined : kinds[kind].closed))
  return open && close && !isClosed ? { open, close } : undefined
}

export const days = [1, 2, 3, 4, 5, 6, 7]

export const isAlwaysOpen = (place: Place) =>
  days.every((day) => hoursOn(place, day)?.open === '00:00' && hoursOn(place, day)?.close === '24:00')

export function isOpenAt(place: Place, { day, hour }: Moment) {
  const today = hoursOn(place, day)
  return !!today && hour >= hourOf(today.open) && hour < hourOf(today.close)
}

/** How full a place is, from 0 to 1: more on weekends, and most at its peak hour. */
export function crowdAt(place: Place, moment: Moment) {
  if (!isOpenAt(place, moment)) return 0
  const { fame = 1, kind, place_id, peak: usual = kinds[kind].peak } = place
  const first = hourOf(hoursOn(place, moment.day)!.open)
  const [from, to] = place.popular?.[moment.day]?.split('-').map(hourOf) ?? []
  // A place that opens late, such as a night market, has its peak after the usual hour.
  const peak = from !== undefined && to ? (from + to) / 2 : Math.max(usual, first + 1.5)
  const away = (moment.hour - peak) / 3.5
  const share =
    (moment.day > 5 ? 1 : 0.7) * [0.55, 0.85, 1][fame - 1]! * (0.85 + seededRandom(place_id) * 0.3)
  return Math.exp(-away * away) * share
}

const words = { en: ['Uncrowded', 'Crowded', 'Crowded'], id: ['Lengang', 'Ramai', 'Padat'] }
const levelOf = (crowd: number) => (crowd < 0.35 ? 0 : crowd < 0.62 ? 1 : 2)
export const crowdWord = (crowd: number, lang: Lang) => words[lang][levelOf(crowd)]!

export const isCertified = ({ kind, place_id, measures }: Place) =>
  !measures && seededRandom(place_id * 3) < (kinds[kind].hasTickets ? 0.7 : 0.25)
