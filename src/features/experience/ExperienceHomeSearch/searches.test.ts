import { filteredSearch, firstSearch, nextSearch, type SearchEntry, type SearchFilter } from './searches'

const page = { page: 1, limit: 20 }
const beach = { theme_id: 3, theme_name: 'Beach' }
const bali = { area_id: 2, area_name: 'Bali' }
const entries = {
  plain: {},
  popular: { order: 'rating', popular: 1 },
  nearby: { order: 'nearby' },
  category: beach,
  area: bali,
} satisfies Record<string, SearchEntry>

/** The request as it is sent: without fields that are undefined. */
const sent = (value: object) => JSON.parse(JSON.stringify(value))

test.each([
  ['plain', { order: 'rating,name', popular: 0 }],
  ['popular', { order: 'rating', popular: 1 }],
  ['nearby', { order: 'nearby', popular: 0, type: 'offline' }],
  ['category', { order: 'rating', popular: 0, ...beach }],
  ['area', { order: 'rating', popular: 0, ...bali }],
] as const)('the first search of the %s entry', (entry, fields) => {
  expect(sent(nextSearch(firstSearch(entries[entry])))).toEqual({ ...page, query: '', ...fields })
})

test('after a nearby search the next one in an area stays on the spot, and the one after that does not', () => {
  const nearby = nextSearch(firstSearch(entries.nearby))
  const inArea = nextSearch(nearby, '', bali.area_id, bali.area_name)
  expect(sent(inArea)).toEqual({ ...page, query: '', popular: 0, order: 'rating', type: 'offline', ...bali })
  expect(sent(nextSearch(inArea, 'kayak'))).toEqual({
    ...page,
    query: 'kayak',
    popular: 0,
    order: 'rating',
    ...bali,
  })
})

test.each<[keyof typeof entries, string, SearchFilter, object]>([
  ['plain', 'the popular chip', { popular: 1, order: 'rating' }, { order: 'rating', popular: 1 }],
  ['plain', 'the nearby chip', { popular: 0, order: 'nearby' }, { order: 'nearby' }],
  ['popular', 'no chip any more', {}, { order: 'rating,name' }],
  ['plain', 'the cheapest first', { type: 1 }, { order: 'price', typeFromFilter: 1 }],
  ['plain', 'online ones', { type: 2 }, { order: 'rating,name', type: 'online', typeFromFilter: 2 }],
  [
    'area',
    'another area, with prices',
    { type: 3, from_price: 50000, to_price: 0, area_id: 7, area_name: 'Lombok' },
    {
      order: 'rating',
      type: 'offline',
      typeFromFilter: 3,
      from_price: 50000,
      area_id: 7,
      area_name: 'Lombok',
    },
  ],
  ['category', 'prices', { to_price: 90000 }, { order: 'rating', to_price: 90000, ...beach }],
  ['area', 'everything', { from_price: 0, to_price: 0, resetFilter: true }, { from_price: 0, to_price: 0 }],
])('the %s entry, then %s', (entry, _, filter, fields) => {
  const last = nextSearch(firstSearch(entries[entry]), 'kayak')
  expect(sent(filteredSearch(last, filter))).toEqual({ ...page, query: 'kayak', ...fields })
})
