import { type ChipOrder, orderIn, type SearchMode, toggledOrder } from './orders'

test.each<[SearchMode, string, ChipOrder, string]>([
  ['', '', 'nearby', 'nearby'],
  ['', 'nearby', 'nearby', ''],
  ['home', 'trending', 'nearby', 'trending,nearby'],
  ['home', 'trending,nearby', 'nearby', 'trending'],
  ['category', 'nearby', 'trending', 'nearby,trending'],
  ['home', 'crowd_level', 'nearby', 'nearby,crowd_level'],
  ['home', 'nearby,crowd_level', 'nearby', 'crowd_level'],
  ['home', 'rating', 'trending', 'rating,trending'],
  ['home', 'rating,nearby', 'nearby', 'rating'],
  ['trending', 'trending', 'nearby', 'trending,nearby,'],
  ['trending', 'trending,nearby,', 'nearby', 'trending'],
  ['nearby', 'nearby,rating', 'trending', 'nearby,trending,rating'],
])('in "%s" with "%s" a tap on %s gives "%s"', (mode, order, key, after) =>
  expect(toggledOrder(order, key, mode)).toBe(after),
)

test.each<[SearchMode, string, string]>([
  ['nearby', '', 'nearby'],
  ['nearby', 'rating', 'nearby,rating'],
  ['nearby', 'rating,nearby', 'nearby,rating'],
  ['trending', '', 'trending'],
  ['trending', 'rating', 'rating'],
  ['home', '', ''],
])('the filter of "%s" comes back with "%s" and sorts by "%s"', (mode, order, sorted) =>
  expect(orderIn(mode, order)).toBe(sorted),
)
