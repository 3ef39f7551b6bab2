import type {
  DestinationDetails,
  DestinationRecord,
} from '../../src/features/contribution/destination/records'
import type {
  DestinationCategory,
  DestinationList,
  DestinationSearch,
  SuitcaseList,
  ThisOrThatQuestion,
} from '../../src/features/destination/records'
import { ask, install, signIn } from '../caller'

const search = (params: DestinationSearch = {}, lang?: string) =>
  ask<DestinationList>('Search', { limit: 300, ...params }, lang)

// A Saturday, half past nine in the morning in Jakarta.
const saturday = Date.parse('2026-12-26T02:30:00Z')
beforeEach(async () => {
  jest.useFakeTimers({ now: saturday, doNotFake: ['setTimeout', 'setImmediate', 'nextTick'] })
  await install()
})
afterEach(() => jest.useRealTimers())

const ubud = '-8.5069,115.2625'

test.each<DestinationSearch>([
  {},
  { order: 'nearby', latlng: ubud },
  { order: 'trending,nearby,', latlng: ubud },
  { order: 'rating,crowd_level', category_id: '1' },
])('the pages of %j follow one another without repeats or gaps', async (params) => {
  const { places, total } = await search(params)
  const ids: number[] = []
  for (let page = 1; page; ) {
    const next = await search({ ...params, page, limit: 20 })
    ids.push(...next.places.map(({ place_id }) => place_id))
    page = next.next_page
  }
  expect(ids).toEqual(places.map(({ place_id }) => place_id))
  expect(new Set(ids).size).toBe(total)
})

test.each<[DestinationSearch, (place: DestinationRecord) => boolean]>([
  [{ query: ' TABANAN bali ' }, ({ address }) => /Tabanan/.test(address)],
  [{ query: 'museum bandung' }, ({ name, address }) => /museum/i.test(name) && /Bandung/.test(address)],
  [{ rating: 4.6 }, ({ average_rating_value }) => average_rating_value >= 4.6],
  [{ has_chse_certificate: true }, ({ has_chse_certificate }) => !!has_chse_certificate],
  [{ crowd_level: 'Lengang' }, ({ crowd_level }) => crowd_level === 'Lengang'],
  [{ crowd_level: 'Padat' }, ({ crowd_level }) => crowd_level !== 'Lengang'],
  [{ area_id: '9' }, ({ state_name }) => state_name === 'Papua Barat Daya'],
])('%j finds what it says and nothing else', async (params, fits) => {
  const { places } = await search({}, 'id')
  const found = await search(params, 'id')
  expect(found.total).toBeGreaterThan(0)
  expect(found.places.map(({ name }) => name)).toEqual(places.filter(fits).map(({ name }) => name))
})

test('categories part the places among them', async () => {
  const { data } = await ask<{ data: DestinationCategory[] }>('Category')
  const totals = await Promise.all(
    data.map(async ({ category_id }) => (await search({ category_id: String(category_id) })).total),
  )
  expect(Math.min(...totals)).toBeGreaterThan(9)
  expect(totals.reduce((sum, each) => sum + each)).toBe((await search()).total)
})

test('what is near is known once the position is', async () => {
  expect(await ask('ListNearbyHome')).toEqual([])
  const [lat, lng] = ubud.split(',').map(Number)
  await ask('SavedLocation', { lat, lng })
  const [first, ...others] = await ask<DestinationRecord[]>('ListNearbyHome')
  expect(first).toMatchObject({ name: 'Pasar Seni Ubud', distance: 0.1 })
  expect(others.every(({ state_name }) => state_name === 'Bali')).toBe(true)
})

test('opening hours and weekdays are those of the place', async () => {
  const find = async (query: string) => (await search({ query })).places[0]!.place_id
  const detail = async (name: string) =>
    ask<DestinationDetails>('DetailDestination', {
      place_id: await find(name),
      current_datetime: Date.parse('2026-12-27T23:30:00Z') / 1000,
    })
  // Monday, 6:30 in Yogyakarta.
  expect(await detail('Borobudur')).toMatchObject({ today: '1', curr_open_close: 'Closed' })
  expect(await detail('Prambanan')).toMatchObject({
    curr_open_close: 'Open',
    today_close_time: '17:00',
    next_open_time: '06:30',
  })
  const { days_open } = await detail('Borobudur')
  expect(days_open?.map(({ day_int }) => day_int)).toEqual([2, 3, 4, 5, 6, 7])
})

test('another weekday and hour have another crowd', async () => {
  const crowd = async (day: number, hours_start: string) =>
    (await ask<{ crowd_level: string }>('DetailCrowdDestination', { place_id: 2001, day, hours_start }, 'id'))
      .crowd_level
  expect([await crowd(6, '10:00'), await crowd(6, '12:00'), await crowd(1, '10:00')]).toEqual([
    'Padat',
    'Ramai',
    'Lengang',
  ])
})

test('the suitcase follows the answers and does not offer the same place twice', async () => {
  const mood_id = 3
  await ask('SavedMood', { mood_id })
  const { questions } = await ask<{ questions: ThisOrThatQuestion[] }>('ThisOrThat', { mood_id })
  const answers = questions.map(({ categories }) => categories[0]!)
  await ask('SavedThisOrThat', { mood_id, selected_categories: answers })

  const deck = () => ask<SuitcaseList>('SuitList', { page: 1, limit: 5 })
  const { places } = await deck()
  const wanted = await Promise.all(
    answers.map(async ({ category_id }) => (await search({ category_id: String(category_id) })).places),
  )
  const ids = wanted.flat().map(({ place_id }) => place_id)
  expect(places).toHaveLength(5)
  for (const { place_id } of places) {
    expect(ids).toContain(place_id)
    await ask('UnlikeSuit', { place_id })
  }
  const seen = places.map(({ place_id }) => place_id)
  expect((await deck()).places.filter(({ place_id }) => seen.includes(place_id))).toEqual([])
})

test('hearts are those of the member', async () => {
  const heart = async () => (await search({ query: 'Tanah Lot' })).places[0]!.is_wishlist
  expect(await heart()).toBe(0)
  await signIn('ayu')
  expect(await heart()).toBe(1)
})
