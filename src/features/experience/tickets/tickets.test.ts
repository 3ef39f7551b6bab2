import type { BookingSlots, ExperienceSlot } from '../records'
import { chosenTicket } from './order'
import { allTickets, firstTickets, guestBounds, hasPrivateChoice, pricesOf, stepped } from './tickets'

const slot = (fields: Partial<ExperienceSlot> = {}) =>
  ({ slot_id: 1, price: 1, quota: 12, total_booked: 0, min_guest: 1, max_guest: 12, ...fields }) as any

test.each<[string, BookingSlots, object | undefined, minimum: number, maximum: number]>([
  [
    'the first individual slot',
    { individu: [slot({ min_guest: 2, max_guest: 9 }), slot()], group: [slot({ min_guest: 4 })] },
    { min_participant: 3 },
    2,
    9,
  ],
  [
    'the next kind of ticket, where one says nothing',
    {
      individu: [],
      group: [slot({ min_guest: 0, max_guest: 0 })],
      private_group: [slot({ min_guest: 4, max_guest: 8 })],
    },
    undefined,
    4,
    8,
  ],
  ['the experience', { individu: [slot({ min_guest: 0, max_guest: 0 })] }, { min_participant: 2 }, 2, 99999],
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

const individu = [slot({ slot_id: 1, is_sold_out: true }), slot({ slot_id: 2 }), slot({ slot_id: 3 })]
const group = [slot({ slot_id: 4 }), slot({ slot_id: 5, price: 0 })]
const party = { is_private_group: true }
const private_group = [6, 7].map((slot_id) => slot({ slot_id, ...party }))
const all: BookingSlots = { individu, group, private_group }

test.each<[string, BookingSlots, isPrivate: boolean, first: number[], hasMore: boolean, every: number[]]>([
  ['a traveller', all, false, [2, 4], true, [1, 2, 3, 4]],
  ['friends who want to be alone', all, true, [6], true, [1, 2, 3, 4, 6, 7]],
  ['friends who cannot be', { individu: individu.slice(1), group }, true, [2, 4], false, [2, 3, 4]],
  ['people who can only come as a group', { group, private_group }, false, [4], false, [4]],
  [
    'people who ask for the price',
    { individu: [slot({ price: undefined }), ...individu] },
    false,
    [2],
    true,
    [1, 1, 2, 3],
  ],
  ['people who find everything full', { individu: individu.slice(0, 1) }, true, [1], false, [1]],
  ['nobody', {}, true, [], false, []],
])('tickets for %s', (_, slots, isPrivate, first, hasMore, every) => {
  const ids = (tickets: ReturnType<typeof allTickets>) => tickets.map(({ slot }) => slot.slot_id)
  const shown = firstTickets(slots, isPrivate)
  expect([ids(shown.first), shown.hasMore]).toEqual([first, hasMore])
  expect(ids(allTickets(slots, isPrivate))).toEqual(every)
})

test.each<[string, BookingSlots, boolean]>([
  ['without the list', { individu }, false],
  ['with an empty list', { individu, private_group: [] }, true],
  ['all for sale', all, true],
  ['and no others', { individu: [], private_group }, false],
  [
    'one without a price',
    { individu, private_group: [...private_group, slot({ ...party, price: 0 })] },
    false,
  ],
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

test.each<[string, Partial<ExperienceSlot>, kind: object, adults: number | string, limits: [number, number]]>(
  [
    ['by head', { min_guest: 0, max_guest: 0 }, { is_group: false, tier_price_id: 0 }, '5', [1, 99999]],
    ['of a group', { min_guest: 4, max_guest: 8 }, { is_group: true, tier_price_id: 5 }, 4, [4, 8]],
  ],
)('a ticket %s is ordered within its limits', (_, sizes, kind, adult_participant, limits) => {
  const fields = { slot_id: 7, quota: 20, is_private_group: false, ...kind }
  const choice = { experience_id: 102, date: '2026-05-10', adult: '5', child: '1' }
  const { data, ...ticket } = chosenTicket(slot({ ...fields, ...sizes }), choice)
  expect(ticket).toEqual({ quota: 20, minimalGuest: limits[0], maximalGuest: limits[1] })
  expect(data).toEqual({
    experience_id: 102,
    slot_id: 7,
    book_date: '2026-05-10',
    adult_participant,
    child_participant: '1',
    is_private_group: false,
    ...kind,
    is_confirmation: 1,
  })
})
