import type { BookingSlots, ExperienceSlot } from '../records'
import { chosenTicket } from './order'
import {
  allTickets,
  firstTickets,
  guestBounds,
  hasMore,
  isFull,
  lowestPrices,
  pricesOf,
  stepped,
  withoutUnsold,
} from './tickets'

const slot = (fields: Partial<ExperienceSlot> = {}) => ({ slot_id: 1, price: 1, ...fields }) as any
const prices = { adult_format: 'Rp 350.000', discount_price_adult: 0, child: 275_000 }
const individu = [slot({ price: prices as any })]
const privateSlot = slot({ is_private_group: true })

test.each<[string, BookingSlots, object | undefined, minimum: unknown, maximum: unknown]>([
  ['the individual slot', { individu: [slot({ min_guest: 2, max_guest: 12 })] }, undefined, 2, 12],
  ['the first group', { individu: [], group: [slot({ min_guest: 4, max_guest: 10 })] }, undefined, 4, 10],
  [
    'the next kind where one says 0',
    {
      individu: [slot({ min_guest: 0, max_guest: 9 })],
      private_group: [slot({ min_guest: 6, max_guest: 20 })],
    },
    undefined,
    6,
    9,
  ],
  ['the experience', {}, { min_participant: 3 }, 3, 99999],
  ['nobody', {}, undefined, '1', 99999],
])('guests are bounded by %s', (_, slots, price, minimalGuest, maximalGuest) =>
  expect(guestBounds(slots, price)).toEqual({ minimalGuest, maximalGuest }),
)

test.each([
  ['', 1, '1'],
  ['3', 1, '4'],
  [3, -1, '2'],
  [0, -1, '0'],
  ['some', -1, '0'],
  ['some', 1, '1'],
] as const)('%j stepped by %i is %j', (count, step, text) => expect(stepped(count, step)).toBe(text))

const types = (tickets: { type: string }[]) => tickets.map(({ type }) => type).join(' ')
const all: BookingSlots = { individu, group: [slot(), slot({ price: 0 })], private_group: [privateSlot] }

test.each<[string, BookingSlots, isPrivate: boolean, first: string, every: string]>([
  ['a party of its own', all, true, 'private_group', 'individu group private_group'],
  [
    'a party of its own that comes too late',
    { ...all, private_group: [{ ...privateSlot, is_sold_out: true }] },
    true,
    'individu group private_group',
    'individu group private_group',
  ],
  ['an open party', all, false, 'individu group', 'individu group'],
  [
    'a party of its own where none is sold',
    { ...all, private_group: [] },
    true,
    'individu group',
    'individu group',
  ],
  ['a group only', { group: [slot()] }, false, 'group', 'group'],
  ['a tier without a price', { individu, group: [slot({ price: 0 })] }, false, 'individu', 'individu'],
  ['nothing', {}, true, '', ''],
])('tickets for %s', (_, slots, isPrivate, first, every) => {
  expect(types(firstTickets(slots, isPrivate))).toBe(first)
  expect(types(allTickets(slots, isPrivate))).toBe(every)
})

test('more than two tickets lead to the others', () => {
  const three = [slot(), slot(), slot()]
  expect(hasMore({ individu: three.slice(1) }, false)).toBe(false)
  expect(hasMore({ individu: three }, false)).toBe(true)
  expect(hasMore({ private_group: three }, false)).toBe(false)
  expect(hasMore({ private_group: three }, true)).toBe(true)
})

test.each<[string, BookingSlots, left: number | undefined, isPrivateGroup: boolean]>([
  ['without the list', {}, undefined, false],
  ['with an empty list', { private_group: [] }, 0, true],
  ['all for sale', { private_group: [privateSlot] }, 1, true],
  ['one without a price', { private_group: [privateSlot, { ...privateSlot, price: 0 }] }, 1, false],
])('private tickets, %s', (_, slots, left, isPrivateGroup) => {
  const [offered, isPrivate] = withoutUnsold(slots)
  expect(offered.private_group?.length).toBe(left)
  expect(isPrivate).toBe(isPrivateGroup)
})

test('a ticket is priced by head, by member of a group or by party', () => {
  const byHead = {
    adult_format: 'Rp 350.000',
    discount_price_adult: 280_000,
    discount_price_adult_format: 'Rp 280.000',
    child: 275_000,
    child_format: 'Rp 275.000',
    discount_price_child: 220_000,
    discount_price_child_format: 'Rp 220.000',
  }
  const each = { price_format: 'Rp 300.000', discount_price: 240_000, discount_price_format: 'Rp 240.000' }
  const slots = {
    individu: [slot({ price: byHead as any })],
    group: [slot(each)],
    private_group: [slot(each)],
  }
  const group = {
    isGroup: true,
    price: 'Rp 300.000',
    strikePrice: 240_000,
    strikePriceFormat: 'Rp 240.000',
  }
  expect(allTickets(slots, true).map(pricesOf)).toEqual([
    {
      price: 'Rp 350.000',
      strikePrice: 280_000,
      strikePriceFormat: 'Rp 280.000',
      child: 275_000,
      childPrice: 'Rp 275.000',
      childStrikePrice: 220_000,
      childStrikePriceFormat: 'Rp 220.000',
    },
    { ...group, isPrivateGroup: false },
    { ...group, isPrivateGroup: true },
  ])
})

test.each([
  [{ reguler_price_adult: 350_000, price_from: 280_000 }, { adultPrice: 350_000 }],
  // Those who join a group pay by head.
  [{ is_group: true, price_from: 140_000 }, { adultPrice: 140_000 }],
  [
    { min_private_group_price: 1_650_000, price_from: 1_650_000 },
    { adultPrice: 0, groupPrice: 1_650_000 },
  ],
])('of %j the lowest prices are %j', (price, lowest) => expect(lowestPrices(price)).toEqual(lowest))

test.each<[string, Partial<ExperienceSlot>, object, boolean]>([
  ['sold out', { is_sold_out: true }, {}, true],
  ['with a place for everybody', {}, { adult: '2' }, false],
  ['with too few places', {}, { adult: '2', child: 1 }, true],
])('a ticket %s', (_, fields, guests, full) => {
  const places = slot({ price: prices as any, quota: 10, total_booked: 8, ...fields })
  const party = { adult: '', child: '', ...guests }
  const [byHead, group] = allTickets({ individu: [places], group: [places] }, false)
  expect(isFull(byHead!, party)).toBe(full)
  // A group is bought in its own size.
  expect(isFull(group!, party)).toBe(!!fields.is_sold_out)
})

const choice = { experience_id: 102, book_date: '2026-05-10', adult: '3', child: '' }
const kind = { is_group: false, is_private_group: false, tier_price_id: 0 }
const order = { experience_id: 102, slot_id: 7, book_date: '2026-05-10', is_confirmation: 1, ...kind }
test.each<[string, Partial<ExperienceSlot>, object, data: object, limits: [number, number]]>([
  ['the chosen guests', {}, {}, { adult_participant: '3', child_participant: 0 }, [1, 99999]],
  [
    'one adult without a choice',
    { max_guest: 9 },
    { adult: '', child: '2', price: { min_participant: 2 } },
    { adult_participant: 1, child_participant: '2' },
    [2, 9],
  ],
  [
    'the smallest group',
    { is_group: true, min_guest: 4, max_guest: 8, tier_price_id: 5 },
    {},
    { adult_participant: 4, child_participant: 0, is_group: true, tier_price_id: 5 },
    [4, 8],
  ],
  [
    'the smallest party',
    { is_private_group: true, min_guest: 6, max_guest: 12, tier_price_id: 9 },
    { child: '1', price: { min_participant: 2 } },
    { adult_participant: 6, child_participant: '1', is_private_group: true, tier_price_id: 9 },
    [6, 12],
  ],
])('orders %s, within the limits of the ticket', (_, fields, more, data, [minimalGuest, maximalGuest]) =>
  expect(chosenTicket(slot({ slot_id: 7, quota: 20, ...kind, ...fields }), { ...choice, ...more })).toEqual({
    data: { ...order, ...data },
    quota: 20,
    minimalGuest,
    maximalGuest,
  }),
)
