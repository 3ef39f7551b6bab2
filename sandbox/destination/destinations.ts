import { type AreaKey, areas } from '../experience/catalogue.ts'
import { refuse } from '../refusal.ts'
import { places as seed } from '../seed/places/index.ts'
import { kinds } from '../seed/places/kinds.ts'
import type { PlaceKind, PlaceSeed } from '../seed/places/types.ts'
import { seeded } from '../world.ts'

export interface Place extends PlaceSeed {
  place_id: number
  area?: AreaKey
  state: string
  /** Storage keys, with the place's own picture first. */
  pictures: string[]
  /** Opening hours by weekday, 1 for Monday, such as "08:00-17:00". Only added places have them. */
  week?: Partial<Record<number, string>>
  /** The hours in which most people come, in the same form. */
  popular?: Partial<Record<number, string>>
  /** Positions in the table of health measures. Only added places have them. */
  measures?: number[]
}

export const kindList = Object.keys(kinds) as PlaceKind[]
/** The id of a kind is its position in the table, from 1. */
export const kindOf = (id: number | string | undefined) => kindList[Number(id) - 1]

function seededPlaces() {
  const turn: Partial<Record<PlaceKind, number>> = {}
  return Object.entries(seed).flatMap(([key, list], i) => {
    const area = key in areas ? (key as AreaKey) : undefined
    return list.map((place, j): Place => {
      const pool = kinds[place.kind].pictures
      // Places of one kind begin with different pictures, so that neighbours in a list look different.
      const start = turn[place.kind] ?? 0
      if (!place.picture) turn[place.kind] = start + 1
      const others = pool.map((_, k) => pool[(start + k) % pool.length]!)
      return {
        ...place,
        place_id: (i + 1) * 1000 + j + 1,
        area,
        state: place.state ?? (area ? areas[area].state : ''),
        pictures: [...new Set([place.picture ?? others[0]!, ...others])].map((name) => `places/${name}.webp`),
      }
    })
  })
}

export const destinations = seeded(() => ({ list: seededPlaces() }))

export const findPlace = (id: number | string | undefined) =>
  destinations.list.find((each) => each.place_id === Number(id)) ??
  refuse(['This place is no longer listed', 'Tempat ini sudah tidak terdaftar'])
