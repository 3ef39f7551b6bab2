import dayjs from 'dayjs'
import type { Endpoint } from '../../src/api/endpoints'
import type { ReviewList } from '../../src/features/contribution/records'
import type {
  BookingSlots,
  ExperienceCalendar,
  ExperienceDetail,
  ExperienceList,
  ExperienceSearchParams,
} from '../../src/features/experience/records'
import { bookings } from '../booking/bookings'
import { ask, install, signIn } from '../caller'
import { takePlaces } from './slots'

const search = (params: ExperienceSearchParams = {}) =>
  ask<ExperienceList>('GetExperienceList', { limit: 100, ...params })
const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD')
const slots = (experience_id: number, book_date: string, adult_participant = 1) =>
  ask<BookingSlots>('BookingSlotExperience', {
    experience_id,
    book_date,
    adult_participant,
    child_participant: 0,
    is_private_group: 1,
  })

beforeEach(install)

test('pages follow one another without repeats or gaps, by name unless told otherwise', async () => {
  const all = await search()
  const names: string[] = []
  for (let page = 1; page; ) {
    const order = page === 1 ? undefined : 'name'
    const found = await search({ page, limit: 9, order })
    names.push(...found.experiences.map(({ name }) => name))
    page = found.next_page
  }
  expect(names).toHaveLength(all.total)
  expect(names).toEqual([...new Set(names)].sort((a, b) => a.localeCompare(b)))
})

test.each<[ExperienceSearchParams, (item: ExperienceList['experiences'][number]) => boolean]>([
  [{ type: 'online' }, ({ type }) => type === 'online'],
  [{ query: ' KOPI lereng ' }, ({ merchant }) => merchant.name === 'Kopi Lereng'],
  // What the app's search field suggests.
  [{ query: 'Cooking class' }, ({ name }) => /Cooking|Rendang|Lumpia/.test(name)],
  [{ bussiness_id: 4 }, ({ merchant }) => merchant.name === 'Kopi Lereng'],
  [{ area_id: 1 }, ({ share_link }) => /=1\d\d$/.test(share_link)],
  [{ from_price: '100000', to_price: 200000 }, (item) => between(item.discount_price || item.price)],
])('%j finds what it says and nothing else', async (params, fits) => {
  const { experiences } = await search()
  const found = await search(params)
  expect(found.total).toBeGreaterThan(0)
  expect(found.experiences.map(({ name }) => name)).toEqual(experiences.filter(fits).map(({ name }) => name))
})
const between = (price: number) => price >= 100_000 && price <= 200_000

test('what an experience starts from is what its cheapest ticket costs, in the list and on its page', async () => {
  const { experiences } = await search()
  for (const { experience_id, price, discount_price } of experiences) {
    const { experience } = await ask<ExperienceDetail>('DetailExperience', { experience_id, is_booking: 1 })
    expect([experience_id, experience.price.price_from]).toEqual([experience_id, discount_price || price])
    expect(experience.price.price_from).toBeGreaterThan(0)
  }
})

test('empty filters filter nothing', async () => {
  const { total } = await search()
  const nothing = { type: '', theme_id: '0', from_price: '', to_price: '', query: '', popular: 0 } as const
  expect((await search(nothing)).total).toBe(total)
})

test('distances are known once the position is, and sort what is near', async () => {
  const before = await search({ order: 'nearby', type: 'offline' })
  expect(before.total).toBeGreaterThan(20)
  expect(before.experiences.flatMap(({ distance }) => distance ?? [])).toEqual([])
  await ask('SavedLocation', { lat: -8.5069, lng: 115.2625 })
  const { experiences } = await search({ order: 'nearby' })
  expect(experiences[0]).toMatchObject({ city_name: 'Ubud', distance: 0.1 })
  const distances = experiences.flatMap(({ distance }) => distance ?? [])
  expect(distances).toHaveLength(before.total)
  expect(distances).toEqual(distances.toSorted((a, b) => a - b))
  expect(experiences.at(-1)).toMatchObject({ type: 'online' })
})

test.each<[Endpoint, object]>([
  ['GetExperienceList', { query: 5 }],
  ['GetExperienceList', { query: ['batik'] }],
  ['ReplyReview', { review_id: 40100, review: { text: 'Come back soon' } }],
])('%s refuses %j', async (name, body) => {
  await signIn('bima')
  await expect(ask(name, body)).rejects.toThrow('This must be a text')
})

test('a closed weekday, the past and the far future sell nothing', async () => {
  const closedOnSundays = 102
  const { disabled_days } = await ask<ExperienceCalendar>('GetExperienceCalendar', {
    experience_id: closedOnSundays,
  })
  expect(disabled_days).toEqual([0])
  const sunday = dayjs().day(7).format('YYYY-MM-DD')
  for (const date of [sunday, inDays(-1), inDays(400)])
    expect(await slots(closedOnSundays, date)).toMatchObject({ individu: [], group: [] })
  const { experiences } = await search({ date: sunday })
  expect(experiences.length).toBeGreaterThan(20)
  expect(experiences.map((each) => each.experience_id)).not.toContain(closedOnSundays)
})

test('a slot fills up: first for large parties, then for everybody', async () => {
  const { possible_book_date } = await ask<ExperienceDetail>('DetailExperience', { experience_id: 101 })
  const find = async (guests: number) =>
    (await slots(101, possible_book_date, guests)).individu!.find((each) => each.slot_id === free.slot_id)!
  const free = (await slots(101, possible_book_date)).individu!.find((each) => !each.is_sold_out)!
  takePlaces(free.slot_id, possible_book_date, free.quota - free.total_booked - 1)
  expect((await find(1)).is_sold_out).toBe(false)
  expect((await find(2)).is_sold_out).toBe(true)
  takePlaces(free.slot_id, possible_book_date, 1)
  expect(await find(1)).toMatchObject({ is_sold_out: true, total_booked: free.quota })
})

test.each<Endpoint>(['UnpublishExperience', 'DeleteExperience'])(
  'after %s nobody can book any more, but the business moves those who have',
  async (end) => {
    const guest = bookings().find(
      ({ experience_id, status }) => experience_id === 402 && status === 'confirmed',
    )!
    const { experience_id, slot_id: old_slot_id, date: old_book_date } = guest
    await signIn('bima')
    await ask(end, { experience_id })
    const book_date = dayjs(old_book_date).add(1, 'week').format('YYYY-MM-DD')
    const question = {
      experience_id,
      book_date,
      adult_participant: 1,
      child_participant: 0,
      is_private_group: 1,
    }
    expect(await ask('BookingSlotExperience', question)).toEqual({})
    const { individu } = await ask<BookingSlots>('BookingSlotExperience', { ...question, reschedule: 1 })
    const { slot_id } = individu!.find((each) => !each.is_sold_out)!
    await ask('RescheduleExperience', {
      ...{ experience_id, book_date, old_book_date, slot_id, old_slot_id, reschedule_reason: 'Rain' },
    })
    expect([guest.date, guest.slot_id]).toEqual([book_date, slot_id])
  },
)

test('a group pays by its size, and only what is sold is listed', async () => {
  const date = dayjs().day(8).format('YYYY-MM-DD')
  const sizes = [1, 8, 9].map(async (guests) => (await slots(102, date, guests)).group![0]!.price)
  expect(await Promise.all(sizes)).toEqual([375_000, 375_000, 340_000])
  expect((await slots(102, date, 13)).group).toEqual([])
  expect(await slots(102, date)).not.toHaveProperty('private_group')
})

test('only the organizer answers reviews; a report counts for the one who sent it', async () => {
  const list = () => ask<ReviewList>('ReviewExperience', { experience_id: 401, page: 1, limit: 20 })
  const { reviews, next_page } = await list()
  expect(next_page).toBe(2)
  const { review_id } = reviews[0]!
  const reply = new FormData()
  reply.append('review_id', String(review_id))
  reply.append('review', 'Come back soon')

  await signIn('ayu')
  await expect(ask('ReplyReview', reply)).rejects.toThrow('Only the organizer can reply')
  await ask('ReportReviewExperience', { report_id: 1, review_id })
  expect((await list()).reviews[0]).toMatchObject({ is_enable_report: 0, can_reply: false })

  await signIn('bima')
  await ask('ReplyReview', reply)
  const [first] = (await list()).reviews
  expect(first).toMatchObject({ is_enable_report: 1, can_reply: true })
  expect(first!.reply?.[0]).toMatchObject({ bussiness_name: 'Kopi Lereng', review: 'Come back soon' })
})
