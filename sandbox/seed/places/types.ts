import type { Words } from '../../format.ts'

export type PlaceKind =
  | 'beach'
  | 'island'
  | 'mountain'
  | 'waterfall'
  | 'lake'
  | 'heritage'
  | 'museum'
  | 'market'
  | 'family'
  | 'village'

export interface PlaceSeed {
  name: string
  kind: PlaceKind
  /** Latitude and longitude. */
  at: [number, number]
  town: string
  /** The province, if it is not that of the area. */
  state?: string
  /** From 1, known around the corner, to 3, known all over the world. */
  fame?: 1 | 2 | 3
  /** Opening hours, if they are not those of the kind. */
  hours?: string
  /** The hour at which most people come, where it is not that of the kind. */
  peak?: number
  /** The weekday on which it is closed, 1 for Monday. */
  closed?: number
  /** The place's own picture, if those of the kind do not fit. */
  picture?: string
  text: Words
}
