import type { DestinationRecord } from '../../src/features/contribution/destination/records.ts'
import type {
  DestinationCategory,
  DestinationList,
  DestinationSearch,
} from '../../src/features/destination/records.ts'
import { type Ask, on } from '../api.ts'
import { opinionOf } from '../contribution/store.ts'
import { areaOf, areas } from '../experience/catalogue.ts'
import { pageOf, say, seededRandom } from '../format.ts'
import { kinds } from '../seed/places/kinds.ts'
import { destinations, kindList, kindOf, type Place } from './destinations.ts'
import { crowdAt, crowdWord, isCertified, localTime } from './hours.ts'
import { kilometresTo, recordOf } from './records.ts'

type Position = Ask['session']['position']

/** How famous a place is; the fraction puts places of equal fame into a fixed order. */
const renown = ({ fame = 1, place_id }: Place) => fame + seededRandom(place_id)
/** The order when none is asked for: it mixes regions and kinds. */
const mixed = ({ fame = 1, place_id }: Place) => -fame / 4 - seededRandom(place_id * 13)

/** Each order sorts by its value, the smallest first. */
const orders: Record<string, (place: Place, from: Position) => number> = {
  trending: (place) => -renown(place),
  nearby: (place, from) => kilometresTo(place, from) ?? 0,
  rating: (place) => -opinionOf(place).average_rating_value,
  crowd_level: (place) => crowdAt(place, localTime(place)),
}

/** With several orders, the ranks of a place in each of them are added up. */
function sorted(places: Place[], order: string, from: Position) {
  const keys = [...new Set(order.split(','))].flatMap((key) => orders[key] ?? [])
  const ranks = new Map(places.map((place) => [place, 0]))
  for (const value of keys.length ? keys : [mixed]) {
    const values = new Map(places.map((place) => [place, value(place, from)]))
    const steps = [...new Set(values.values())].sort((a, b) => a - b)
    const rankOf = new Map(steps.map((step, rank) => [step, rank]))
    for (const place of places) ranks.set(place, ranks.get(place)! + rankOf.get(values.get(place)!)!)
  }
  return [...places].sort((a, b) => ranks.get(a)! - ranks.get(b)! || renown(b) - renown(a))
}

/** "lat,lng"; "0,0" while the app knows no position. */
function positionIn(latlng: string | undefined): Position {
  const [lat = 0, lng = 0] = (latlng ?? '').split(',').map(Number)
  return lat || lng ? { lat, lng } : undefined
}

/** Every word that was typed is found in the name, the region or the kind, in either language. */
function isFound(place: Place, query: string) {
  const { name, town, state, kind, area } = place
  const text = [name, town, state, area ? areas[area].name : '', ...kinds[kind].name].join(' ').toLowerCase()
  return query
    .toLowerCase()
    .split(/\s+/)
    .every((word) => text.includes(word))
}

/** Unset fields filter nothing. */
function matches(place: Place, ask: DestinationSearch) {
  const { query, rating, has_chse_certificate, crowd_level, category_id, area_id } = ask
  const isQuiet = crowdWord(crowdAt(place, localTime(place)), 'id') === 'Lengang'
  return (
    (!query || isFound(place, query.trim())) &&
    (!Number(rating) || opinionOf(place).average_rating_value >= Number(rating)) &&
    (!has_chse_certificate || isCertified(place)) &&
    (!crowd_level || isQuiet === (crowd_level === 'Lengang')) &&
    (!Number(category_id) || place.kind === kindOf(category_id)) &&
    (!Number(area_id) || place.area === areaOf(area_id))
  )
}

on<DestinationSearch>('Search', 'guest', (ask): DestinationList => {
  const from = positionIn(ask.data.latlng) ?? ask.session.position
  const found = destinations.list.filter((place) => matches(place, ask.data))
  const { items, paging } = pageOf(sorted(found, ask.data.order ?? '', from), ask.data)
  return { ...paging, places: items.map((place) => recordOf(place, ask, from)) }
})

on('Category', 'guest', ({ lang, address }): { data: DestinationCategory[] } => ({
  data: kindList.map((kind, i) => {
    const icon_s3 = `categories/${kind}.webp`
    return { category_id: i + 1, category_name: say(lang, kinds[kind].name), icon: address(icon_s3), icon_s3 }
  }),
}))

const rowLength = 10
const rowOf = (order: string, ask: Ask): DestinationRecord[] =>
  sorted(destinations.list, order, ask.session.position)
    .slice(0, rowLength)
    .map((place) => recordOf(place, ask))
const nearby = (ask: Ask) => (ask.session.position ? rowOf('nearby', ask) : [])

on('ListPopularHome', 'guest', (ask) => rowOf('trending', ask))
on('ListNearbyHome', 'guest', nearby)
