import type {
  DestinationDetails,
  DestinationGeneral,
} from '../../src/features/contribution/destination/records.ts'
import { on } from '../api.ts'
import { type Lang, say, type Words } from '../format.ts'
import { healthMeasures } from '../seed/opinions.ts'
import { kinds } from '../seed/places/kinds.ts'
import { findPlace, type Place } from './destinations.ts'
import {
  crowdAt,
  crowdWord,
  days,
  hourOf,
  hoursOn,
  isAlwaysOpen,
  isOpenAt,
  localTime,
  zoneOf,
} from './hours.ts'
import { kilometresTo, recordOf } from './records.ts'

interface Of {
  place_id: number | string
}

const weekdays: Words[] = [
  ['Monday', 'Senin'],
  ['Tuesday', 'Selasa'],
  ['Wednesday', 'Rabu'],
  ['Thursday', 'Kamis'],
  ['Friday', 'Jumat'],
  ['Saturday', 'Sabtu'],
  ['Sunday', 'Minggu'],
]

on<Of>('GeneralDestination', 'guest', (ask): DestinationGeneral => {
  const place = findPlace(ask.data.place_id)
  return {
    ...recordOf(place, ask),
    country: 'Indonesia',
    state: place.state,
    gmaps_url: `https://www.google.com/maps/search/?api=1&query=${place.at.join(',')}`,
  }
})

/** The opening hours. The app shows an open place as open from `next_open_time` to `today_close_time`. */
function hoursToday(place: Place, now: ReturnType<typeof localTime>, lang: Lang) {
  if (isAlwaysOpen(place))
    return { curr_open_close: say(lang, ['Open 24 hours', 'Buka 24 jam']), curr_open_close_color: 'green' }
  const today = hoursOn(place, now.day)
  const isOpen = isOpenAt(place, now)
  // Today's opening hour until the place closes; after that, the one of the next open day.
  const isBefore = !!today && now.hour < hourOf(today.open)
  const next = [0, 1, 2, 3, 4, 5, 6, 7]
    .slice(isOpen || isBefore ? 0 : 1)
    .map((later) => hoursOn(place, ((now.day + later - 1) % 7) + 1))
    .find(Boolean)
  return {
    curr_open_close: say(lang, isOpen ? ['Open', 'Buka'] : ['Closed', 'Tutup']),
    curr_open_close_color: isOpen ? 'green' : 'red',
    today_open_time: today?.open,
    today_close_time: today?.close,
    next_open_time: next?.open,
    days_open: days.flatMap((day) => {
      const hours = hoursOn(place, day)
      if (!hours) return []
      const { open: open_time, close: close_time } = hours
      const day_name = say(lang, weekdays[day - 1]!)
      return [{ day_int: day, day_name, open_time, close_time, is_today: now.day === day }]
    }),
  }
}

/** The busiest two hours of a day, or those that were named when the place was added. */
function busiest(place: Place, day: number, lang: Lang) {
  const desc = say(lang, ['is the busiest time today', 'adalah waktu paling ramai hari ini'])
  const told = place.popular?.[day]
  if (told) return [{ hours: told.replaceAll(':', '.').replace('-', ' - '), desc }]
  const bands = Array.from({ length: 12 }, (_, i) => i * 2)
  const crowds = bands.map((from) => crowdAt(place, { day, hour: from + 1 }))
  const most = Math.max(...crowds)
  if (!most) return []
  const from = bands[crowds.indexOf(most)]!
  const time = (hour: number) => `${String(hour % 24).padStart(2, '0')}.00`
  return [{ hours: `${time(from)} - ${time(from + 2)}`, desc }]
}

const slug = (name: string) => name.toLowerCase().replace(/[^a-z0-9]+/g, '-')

function contactsOf({ name, kind }: Place) {
  // Places without tickets, such as beaches, have no website.
  if (!kinds[kind].hasTickets || kind === 'waterfall') return {}
  return { website: `https://${slug(name)}.example`, instagram: `@${slug(name).replaceAll('-', '.')}` }
}

on<Of & { current_datetime?: number }>('DetailDestination', 'guest', (ask): DestinationDetails => {
  const { data, lang, address, session } = ask
  const place = findPlace(data.place_id)
  const now = localTime(place, data.current_datetime ? data.current_datetime * 1000 : undefined)
  const { name, town, state, kind, text, measures } = place
  return {
    // The general text about the kind is left out where a traveller has described the place.
    place_desc: [text, ...(measures ? [] : [kinds[kind].text])].map((words) => say(lang, words)).join(' '),
    ticket_info: kinds[kind].hasTickets && { is_available: true },
    today: String(now.day),
    ...hoursToday(place, now, lang),
    today_popular_hours: busiest(place, now.day, lang),
    // Hours between the device's clock and the place. The device is taken to be in this server's time zone.
    diff_time: zoneOf(place) + new Date().getTimezoneOffset() / 60,
    amenities: Object.entries(healthMeasures)
      .filter((_, i) => measures?.includes(i) ?? i < (kinds[kind].hasTickets ? 4 : 2))
      .map(([key, words]) => {
        const icon_s3 = `amenities/${key}.webp`
        return { name: say(lang, words), icon: address(icon_s3), icon_s3 }
      }),
    destination_location: { name, address: `${town}, ${state}`, ...contactsOf(place) },
    distance: kilometresTo(place, session.position),
    state_name: state,
  }
})

on<Of & { day: number; hours_start: string }>('DetailCrowdDestination', 'guest', ({ data, lang }) => {
  const hour = Number.parseInt(data.hours_start, 10) + 1
  return { crowd_level: crowdWord(crowdAt(findPlace(data.place_id), { day: Number(data.day), hour }), lang) }
})
