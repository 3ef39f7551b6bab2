import type { BookingSlots, ExperienceSlot } from '../records'
import { chosenTicket } from './order'
import {
  allTickets,
  firstTickets,
  guestBounds,
  hasPrivateChoice,
  lowestPrices,
  obstacleOf,
  pricesOf,
  stepped,
} from './tickets'

const slot = (fields: Partial<ExperienceSlot> = {}) =>
  ({ slot_id: 1, price: 1, quota: 12, total_booked: 0, min_guest: 1, max_guest: 12, ...fields }) as any

test.each<[string, BookingSlots, object | undefined, minimum: number, maximum: number]>([
  ['the individual slot', { individu: [slot({ min_guest: 2, max_guest: 9 })] }, undefined, 2, 9],
  [
    'the smallest and the largest group, where one says nothing',
    {
      individu: [],
      group: [
        slot({ min_guest: 0, max_guest: 0 }),
        slot({ min_guest: 4, max_guest: 8 }),
        slot({ min_guest: 9, max_guest: 16 }),
      ],
    },
    undefined,
    4,
    16,
  ],
  [
    'the experience, where a large party was asked for',
    { private_group: [slot({ min_guest: 5, max_guest: 8 })] },
    { min_participant: 2 },
    2,
    8,
  ],
  ['nobody', {}, undefined, 1, 99999],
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

test.each<[string, fields: Partial<ExperienceSlot>, guests: number, obstacle: string | undefined]>([
  ['a place for everybody', { total_booked: 8 }, 4, undefined],
  ['too few places', { total_booked: 9 }, 4, 'places'],
  ['too few places for its smallest party', { total_booked: 9, min_guest: 4 }, 4, 'places'],
  ['no place', { total_booked: 12 }, 1, 'sold_out'],
  ['places that nobody may have any more', { is_sold_out: true }, 1, 'sold_out'],
  ['somebody at the time of a private group', { total_booked: 9, is_private_group: true }, 4, 'sold_out'],
  ['a larger party in mind', { min_guest: 5 }, 4, 'size'],
  ['a smaller party in mind', { max_guest: 3 }, 4, 'size'],
  ['no largest party', { max_guest: 0 }, 12, undefined],
])('a ticket with %s', (_, fields, guests, obstacle) =>
  expect(obstacleOf({ key: '', type: 'group', slot: slot(fields) }, guests)).toBe(obstacle),
)

const full = { is_sold_out: true, total_booked: 12 }
const individu = [slot({ slot_id: 1, ...full }), slot({ slot_id: 2 }), slot({ slot_id: 3 })]
const group = [slot({ slot_id: 4, min_guest: 5, max_guest: 8 }), slot({ slot_id: 5, price: 0 })]
const party = { is_private_group: true }
const private_group = [
  slot({ slot_id: 6, ...party, min_guest: 2, max_guest: 4 }),
  slot({ slot_id: 7, ...party, min_guest: 5, max_guest: 8 }),
]
const taken = private_group.map((each) => ({ ...each, ...full }))
const all: BookingSlots = { individu, group, private_group }

test.each<[string, BookingSlots, guests: number, isPrivate: boolean, first: number[], every: number[]]>([
  ['a traveller alone', all, 1, false, [2], [1, 2, 3, 4]],
  ['five friends', all, 5, false, [2, 4], [1, 2, 3, 4]],
  ['five friends who want to be alone', all, 5, true, [7], [1, 2, 3, 4, 6, 7]],
  ['a party for which there is none of its own', all, 9, true, [6, 2], [1, 2, 3, 4, 6, 7]],
  [
    'a party that can no longer be alone',
    { individu, private_group: taken },
    5,
    true,
    [7, 2],
    [1, 2, 3, 6, 7],
  ],
  ['people who find everything full', { individu: [individu[0]], group }, 1, false, [1, 4], [1, 4]],
  ['people who can only come as a party', { private_group }, 2, false, [6], [6, 7]],
  ['nobody', {}, 2, true, [], []],
])('tickets for %s', (_, slots, guests, isPrivate, first, every) => {
  const ids = (tickets: ReturnType<typeof allTickets>) => tickets.map(({ slot }) => slot.slot_id)
  expect(ids(firstTickets(slots, guests, isPrivate))).toEqual(first)
  expect(ids(allTickets(slots, isPrivate))).toEqual(every)
})

test.each<[string, BookingSlots, boolean]>([
  ['without the list', { individu }, false],
  ['with an empty list', { individu, private_group: [] }, true],
  ['all for sale', all, true],
  [
    'one without a price',
    { individu, private_group: [...private_group, slot({ ...party, price: 0 })] },
    false,
  ],
  ['where nobody else can come', { private_group }, false],
])('private tickets, %s', (_, slots, isChoice) => expect(hasPrivateChoice(slots)).toBe(isChoice))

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
  // With a discount on all tickets.
  [
    { reguler_price_adult: 350_000, price_from: 280_000 },
    { isForParties: false, adultPrice: 280_000 },
  ],
  // Those who join a group pay by head.
  [
    { is_group: true, price_from: 140_000 },
    { isForParties: false, adultPrice: 140_000 },
  ],
  [{}, { isForParties: false, adultPrice: 0 }],
  [
    { min_private_group_price: 1_650_000, price_from: 1_500_000 },
    { isForParties: true, adultPrice: 0, groupPrice: 1_500_000 },
  ],
])('of %j the lowest prices are %j', (price, lowest) => expect(lowestPrices(price)).toMatchObject(lowest))

test.each<[string, Partial<ExperienceSlot>, kind: object, limits: [number, number]]>([
  ['by head', { min_guest: 0, max_guest: 0 }, { is_group: false, tier_price_id: 0 }, [1, 99999]],
  ['of a group', { min_guest: 4, max_guest: 8 }, { is_group: true, tier_price_id: 5 }, [4, 8]],
])('a ticket %s is ordered for the chosen guests, within its limits', (_, sizes, kind, limits) => {
  const fields = { slot_id: 7, quota: 20, is_private_group: false, ...kind }
  const choice = { experience_id: 102, date: '2026-05-10', adult: '5', child: '' }
  const { data, ...ticket } = chosenTicket(slot({ ...fields, ...sizes }), choice)
  expect(ticket).toEqual({ quota: 20, minimalGuest: limits[0], maximalGuest: limits[1] })
  expect(data).toEqual({
    experience_id: 102,
    slot_id: 7,
    book_date: '2026-05-10',
    adult_participant: '5',
    child_participant: 0,
    is_private_group: false,
    ...kind,
    is_confirmation: 1,
  })
})
