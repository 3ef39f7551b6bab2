import type { PlaceAddressRecord } from '../../src/features/contribution/records.ts'
import { getDistanceLocation } from '../../src/utilities/places.ts'
import { on } from '../api.ts'
import { destinations, type Place } from '../destination/destinations.ts'
import { type AreaKey, areas } from '../experience/catalogue.ts'

const addressOf = ({ name, town, state }: Place) => `${name}, ${town}, ${state}`

/** The id of a province or town is its position among all of them, from 1. */
const idIn = (field: 'state' | 'town', value: string) =>
  [...new Set(destinations.list.map((each) => each[field]))].indexOf(value) + 1

/** The town with this id, and the area in which it lies. */
export function townOf(city_id: number | string) {
  const found = destinations.list.find((place) => idIn('town', place.town) === Number(city_id))
  if (!found) return
  const area = Object.entries(areas).find(([, { state }]) => state === found.state)?.[0]
  return { town: found.town, area: found.area ?? (area as AreaKey | undefined) }
}

function recordOf(place: Place, lat = place.at[0], lng = place.at[1]): PlaceAddressRecord {
  const { town, state } = place
  const city_id = idIn('town', town)
  return {
    formatted_address: addressOf(place),
    address: `${town}, ${state}`,
    lat,
    lng,
    postal_code: String(10_000 + idIn('state', state) * 1000 + city_id),
    country_id: 1,
    state_id: idIn('state', state),
    state_name: state,
    city_id,
    city_name: town,
  }
}

/** The places whose address contains every word that was typed. */
const matching = (text: string) => {
  const words = text
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean)
  return words.length
    ? destinations.list.filter((place) =>
        words.every((word) => addressOf(place).toLowerCase().includes(word)),
      )
    : []
}

on<{ keyword: string }>('SeacrhLocation', 'guest', ({ data }) => ({
  address: matching(data.keyword).slice(0, 8).map(addressOf),
}))

on<{ address: string }>('SeacrhAddress', 'guest', ({ data }) => {
  const [found] = matching(data.address)
  return found && recordOf(found)
})

export const metresTo = (place: Place, lat: number, lng: number) => getDistanceLocation(lat, lng, ...place.at)

/** The town of the nearest known place; nothing when that is more than 100 km away. */
on<{ lat: number; lng: number }>('SeacrhLatLong', 'guest', ({ data }) => {
  const lat = Number(data.lat)
  const lng = Number(data.lng)
  const nearest = destinations.list.reduce((best, each) =>
    metresTo(each, lat, lng) < metresTo(best, lat, lng) ? each : best,
  )
  if (metresTo(nearest, lat, lng) > 100_000) return
  const record = recordOf(nearest, lat, lng)
  return { ...record, formatted_address: record.address }
})
