import type { DirectDiscountDetail, TicketKind } from '../business/records'
import {
  coversEverySlot,
  type DiscountSettings,
  discountForm,
  everySlotOf,
  type GuestsOfDay,
  getDataDiscount,
  getDataDiscountDisplay,
  getSelectedSlot,
  noSelection,
  promoSlotsOf,
  type SlotSelection,
  settingsOf,
  ticketsOf,
  wholeSelection,
} from './selection'

const slot = (slot_id: number, number = 1) =>
  ({ slot_id, slot: number, open_time: '08:00', close_time: '10:00', timezone: 'WIB' }) as const

/** Two days with individual tickets, one also with group tickets. Slots come as `data` or as `slots`. */
const all = promoSlotsOf({
  is_child_available: true,
  slots: [
    {
      ticket_name: 'individu',
      ticket_type: 'Individual Ticket',
      slot_per_day: [
        { day: '1', day_name: 'Monday', data: [slot(11), slot(13, 3)] },
        { day: '6', day_name: 'Saturday', slots: [slot(61)] },
      ],
    },
    {
      ticket_name: 'group',
      ticket_type: 'Group Ticket',
      slot_per_day: [{ day: '6', day_name: 'Saturday', data: [slot(61), slot(62, 2)] }],
    },
  ],
})

const guests = (...days: [day: string, who: 'adult' | 'child' | 'both'][]): GuestsOfDay[] =>
  days.map(([day, who]) => ({ day, adult: who !== 'child', child: who !== 'adult' }))

const choice = (
  individualType: GuestsOfDay[],
  ids: Partial<Record<TicketKind, number[]>>,
): SlotSelection => ({
  individualType,
  slots: {
    individu: getSelectedSlot(all.slots.individu, ids.individu),
    group: getSelectedSlot(all.slots.group, ids.group),
    private_group: [],
  },
})

const form = { discount_type: 'Percent', discount_amount: '15', maximum_discount: 40_000 } as const
const settings = (
  kinds: TicketKind[],
  slotData: SlotSelection,
  isAllDaySlotChecked = false,
  isAllDayTicketSlot = false,
): DiscountSettings => ({
  form,
  tickets: ticketsOf(kinds),
  slotData,
  isAllDaySlotChecked,
  isAllDayTicketSlot,
})

const onlyGroups = ticketsOf(['group'])
const byPieces = settings(
  ['group', 'individu'],
  choice(guests(['1', 'adult'], ['6', 'both']), { individu: [13, 61], group: [61, 62] }),
)

test.each<[string, DiscountSettings, flags: string, names: string, individu: unknown, group: string]>([
  [
    'everything',
    settings(['individu', 'group'], wholeSelection(all), true, true),
    'everything, tickets, slots',
    '',
    '',
    '',
  ],
  [
    'groups at any time, and nobody else',
    settings(['group'], everySlotOf(all, onlyGroups), true),
    'slots',
    'group',
    '',
    '',
  ],
  [
    'some slots, of each day with its own guests',
    byPieces,
    '',
    'individu,group',
    [
      { slot_id: 13, adult: 1, child: 0 },
      { slot_id: 61, adult: 1, child: 1 },
    ],
    '61,62',
  ],
  [
    'some slots of groups, whatever was chosen for single guests before',
    settings(['group'], choice(guests(['1', 'both']), { individu: [11], group: [62] })),
    '',
    'group',
    '',
    '62',
  ],
  [
    'tickets of which no slot is chosen',
    settings(['individu', 'group'], choice([], { group: [62] })),
    '',
    'individu,group',
    [],
    '62',
  ],
])('a discount for %s', (_, chosen, flags, ticket_name, slot_individu, slot_group) => {
  const flag = (name: string) => (flags.split(', ').includes(name) ? '1' : '0')
  expect(getDataDiscount(chosen)).toEqual({
    ...form,
    for_all_day_ticket_slot: flag('everything'),
    for_all_tickets: flag('tickets'),
    for_all_day_slot: flag('slots'),
    ticket_name,
    slot_individu,
    slot_group,
    slot_private_group: '',
  })
})

const stored = (detail: Partial<DirectDiscountDetail>) =>
  ({
    ...form,
    for_all_day_slot: 0,
    for_all_day_ticket_slot: 0,
    slot_individu: [],
    slot_group: [],
    slot_private_group: [],
    ...detail,
  }) as unknown as DirectDiscountDetail

test.each<[string, DirectDiscountDetail, DiscountSettings]>([
  [
    'some slots',
    stored({
      slot_individu: [
        { slot_id: 13, adult: 1, child: 0 },
        { slot_id: 61, adult: 1, child: 1 },
      ],
      slot_group: [61, 62],
    }),
    byPieces,
  ],
  [
    'groups at any time',
    stored({ for_all_day_slot: 1, slot_group: [61, 62] }),
    settings(['group'], everySlotOf(all, onlyGroups), true),
  ],
])('a stored discount for %s is edited as it was made', (_, detail, made) => {
  const loaded = settingsOf(detail, all)
  expect(loaded).toEqual(made)
  expect(coversEverySlot(loaded.slotData, loaded.tickets, all)).toBe(made.isAllDaySlotChecked)
})

const everySlot = { individu: [11, 13, 61], group: [61, 62] }

test.each<[string, TicketKind[], SlotSelection, isAll: boolean]>([
  ['nothing', [], noSelection, false],
  ['every slot and guest', ['individu'], choice(guests(['1', 'both'], ['6', 'both']), everySlot), true],
  ['no children on a day', ['individu'], choice(guests(['1', 'both'], ['6', 'adult']), everySlot), false],
  [
    'a slot less',
    ['individu', 'group'],
    choice(guests(['1', 'both'], ['6', 'both']), { ...everySlot, group: [62] }),
    false,
  ],
])('all days and slots, with %s chosen', (_, kinds, selection, isAll) =>
  expect(coversEverySlot(selection, ticketsOf(kinds), all)).toBe(isAll),
)

test.each<[string, SlotSelection, string[]]>([
  [
    'all guests',
    choice(guests(['1', 'both'], ['6', 'both']), { individu: [11, 13], group: [62] }),
    ['Individual Ticket: Monday Slot1, Slot3', 'Group Ticket: Saturday Slot2'],
  ],
  [
    'children on one of two days',
    choice(guests(['1', 'both'], ['6', 'adult']), { individu: [13, 61] }),
    ['Adult: Monday Slot3, Saturday Slot1', 'Child: Monday Slot3'],
  ],
  ['adults only', choice(guests(['1', 'adult']), { individu: [11] }), ['Adult: Monday Slot1']],
])('the summary tells of %s', (_, slotData, lines) =>
  expect(
    getDataDiscountDisplay({ slotData })!.map(
      ({ data }) =>
        `${data[0]!.ticket_type}: ${data.map(({ day_name, slot }) => `${day_name} ${slot}`).join(', ')}`,
    ),
  ).toEqual(lines),
)

test('each slot for single guests is a part of the form, a text within a text', () => {
  const parts = discountForm({ name: 'A', slot_individu: [{ slot_id: 1 }, { slot_id: 2 }], slot_group: '' })
  expect([...parts.entries()]).toEqual([
    ['name', 'A'],
    ['slot_individu', '"{\\"slot_id\\":1}"'],
    ['slot_individu', '"{\\"slot_id\\":2}"'],
    ['slot_group', ''],
  ])
})
