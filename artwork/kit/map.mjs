// Town maps: land, water, parks and roads.

import { box, line, path } from './core.mjs'
import { blue, green, sand, white, yellow } from './palette.mjs'

const kinds = {
  lane: [white, 5, sand.pale, 7],
  street: [white, 9, sand.pale, 12],
  avenue: [yellow.soft, 11, sand.deep, 14],
}

/**
 * A map of w by h. `parks` are outlines, `water` a river's way with its width, `roads` maps lane, street and
 * avenue to the ways they take; `part` scales the roads.
 */
export const townMap = (w, h, { parks = [], water, roads, part = 1 }) => {
  const ways = Object.keys(kinds).flatMap((kind) => (roads[kind] ?? []).map((way) => [way, ...kinds[kind]]))
  return [
    path(box(0, 0, w, h), '#F7F0E3'),
    parks.map((park) => path(park, green.pale)),
    water ? [line(water[0], blue.pale, water[1] + 4), line(water[0], blue.soft, water[1])] : '',
    ways.map(([way, , , edge, wide]) => line(way, edge, wide * part)),
    ways.map(([way, colour, wide]) => line(way, colour, wide * part)),
  ]
}
