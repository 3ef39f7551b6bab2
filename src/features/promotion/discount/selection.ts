import { IcGroup, IcGroupExclusive, IcPerson } from '@/asset/icons/people'
import { type TextKey, translator } from '@/i18n'
import type {
  DirectDiscountDetail,
  DiscountType,
  PromoSlot,
  PromoSlotList,
  SlotDay,
  TicketKind,
} from '../business/records'

/** The kinds of tickets in the order that every list of them keeps. */
export const DATA_TICKET = [
  { id: 'individu', icon: IcPerson, label: 'individual_ticket' },
  { id: 'group', icon: IcGroup, label: 'group_ticket' },
  { id: 'private_group', icon: IcGroupExclusive, label: 'exclusive_group_ticket' },
] as const satisfies { id: TicketKind; icon: unknown; label: TextKey }[]
export type TicketEntry = (typeof DATA_TICKET)[number]

export const DATA_TICKET_KEY: TicketKind[] = DATA_TICKET.map(({ id }) => id)
export const ticketsOf = (ids: readonly TicketKind[]): TicketEntry[] =>
  DATA_TICKET.filter(({ id }) => ids.includes(id))

export const DATA_DAYS = [
  { id: '0', label: 'label_sunday', title: 'sunday' },
  { id: '1', label: 'label_monday', title: 'monday' },
  { id: '2', label: 'label_tuesday', title: 'tuesday' },
  { id: '3', label: 'label_wednesday', title: 'wednesday' },
  { id: '4', label: 'label_thursday', title: 'thursday' },
  { id: '5', label: 'label_friday', title: 'friday' },
  { id: '6', label: 'label_saturday', title: 'saturday' },
] as const

export type SlotsByKind = Partial<Record<TicketKind, SlotDay[]>>

/** Every slot of an experience. */
export interface PromoSlots {
  is_child_available: boolean
  slots: SlotsByKind
}

/** Which guests with individual tickets pay less on a weekday. */
export interface GuestsOfDay {
  day: string
  adult: boolean
  child: boolean
}

/** The slots that a discount applies to. Days without a chosen slot are left out. */
export interface SlotSelection {
  individualType: GuestsOfDay[]
  slots: SlotsByKind
}

/** NaN or an empty text once the field is emptied. */
type Amount = number | string

/** The settings of a discount, apart from its name and its period. */
export interface DiscountSettings {
  form: { discount_type: DiscountType; discount_amount: Amount; maximum_discount: Amount }
  tickets: TicketEntry[]
  isAllDayTicketSlot: boolean
  isAllDaySlotChecked: boolean
  slotData: SlotSelection
}

export const noSelection: SlotSelection = { individualType: [], slots: {} }

const byKind = (daysOf: (kind: TicketKind) => SlotDay[]): SlotsByKind =>
  Object.fromEntries(DATA_TICKET_KEY.map((kind) => [kind, daysOf(kind)]))

/** The days with only the wanted slots; days that have none are left out. */
export const keepSlots = (days: SlotDay[] = [], isWanted: (slot: PromoSlot) => boolean) =>
  days.map((day) => ({ ...day, data: day.data.filter(isWanted) })).filter(({ data }) => data.length)

export const getSelectedSlot = (days?: SlotDay[], ids: readonly number[] = []) =>
  keepSlots(days, ({ slot_id }) => ids.includes(slot_id))

export const promoSlotsOf = ({ is_child_available, slots }: PromoSlotList): PromoSlots => ({
  is_child_available,
  slots: Object.fromEntries(
    slots.map(({ ticket_name, ticket_type, slot_per_day }) => [
      ticket_name,
      slot_per_day.map(({ slots = [], data = slots, ...day }) => ({ ...day, ticket_type, data })),
    ]),
  ),
})

export const availableKinds = ({ slots }: PromoSlots) => DATA_TICKET_KEY.filter((kind) => slots[kind]?.length)

/** Adults and children on every day. */
const everybody = ({ slots }: PromoSlots): GuestsOfDay[] =>
  (slots.individu ?? []).map(({ day }) => ({ day, adult: true, child: true }))

/** All that the experience offers. */
export const wholeSelection = (all: PromoSlots): SlotSelection => ({
  individualType: everybody(all),
  slots: all.slots,
})

/** Every slot of some tickets. The other kinds get an empty list, since `getDataDiscount` counts them. */
export const everySlotOf = (all: PromoSlots, tickets: readonly TicketEntry[]): SlotSelection => ({
  individualType: everybody(all),
  slots: byKind((kind) => (tickets.some(({ id }) => id === kind) ? (all.slots[kind] ?? []) : [])),
})

export function coversEverySlot(
  { individualType, slots }: SlotSelection,
  tickets: readonly TicketEntry[],
  all: PromoSlots,
) {
  const isWhole = ({ id }: TicketEntry) =>
    all.slots[id]?.every(
      ({ day, data }) => slots[id]?.find((chosen) => chosen.day === day)?.data.length === data.length,
    )
  return (
    tickets.length > 0 &&
    tickets.every(isWhole) &&
    individualType.length === (all.slots.individu ?? []).length &&
    (!all.is_child_available || individualType.every(({ adult, child }) => adult && child))
  )
}

export function getSlotDataInit(detail: DirectDiscountDetail, all: PromoSlots): SlotSelection {
  const { slot_individu = [], slot_group, slot_private_group } = detail
  const ids = {
    individu: slot_individu.map(({ slot_id }) => slot_id),
    group: slot_group,
    private_group: slot_private_group,
  }
  const slots = byKind((kind) => getSelectedSlot(all.slots[kind], ids[kind]))
  return {
    slots,
    individualType: slots.individu!.map(({ day, data }) => {
      const first = slot_individu.find(({ slot_id }) => slot_id === data[0]!.slot_id)
      return { day, adult: !!first?.adult, child: !!first?.child }
    }),
  }
}

/** A stored discount as the settings screen takes it. */
export function settingsOf(detail: DirectDiscountDetail, all: PromoSlots): DiscountSettings {
  const { discount_type, discount_amount, maximum_discount } = detail
  const tickets = DATA_TICKET.filter(({ id }) => detail[`slot_${id}`]?.length)
  const isAllDaySlotChecked = !!Number(detail.for_all_day_slot)
  return {
    form: { discount_type, discount_amount, maximum_discount },
    isAllDaySlotChecked,
    isAllDayTicketSlot: !!Number(detail.for_all_day_ticket_slot),
    tickets,
    // A discount on all slots also applies to slots that were added after it was made.
    slotData: isAllDaySlotChecked ? everySlotOf(all, tickets) : getSlotDataInit(detail, all),
  }
}

/** The request's fields for the amount of a discount, and for the tickets and slots that it applies to. */
export function getDataDiscount(settings?: DiscountSettings) {
  if (!settings?.slotData) return
  const { form, tickets, isAllDayTicketSlot, isAllDaySlotChecked, slotData } = settings
  const { slots, individualType } = slotData
  const isForAllTickets = tickets.length === Object.keys(slots).length
  const flag = (isOn: boolean) => (isOn ? '1' : '0')
  const individual = (slots.individu ?? []).flatMap(({ day, data }) => {
    const guests = individualType.find((each) => each.day === day)
    return data.map(({ slot_id }) => ({
      slot_id,
      adult: guests?.adult ? 1 : 0,
      child: guests?.child ? 1 : 0,
    }))
  })
  const idsOf = (kind: TicketKind) =>
    (slots[kind] ?? []).flatMap(({ data }) => data.map(({ slot_id }) => slot_id)).join(',')
  const named = <Part>(kind: TicketKind, part: Part) =>
    isAllDaySlotChecked || isAllDayTicketSlot || !tickets.some(({ id }) => id === kind) ? '' : part
  return {
    ...form,
    for_all_day_ticket_slot: flag(isAllDayTicketSlot),
    for_all_tickets: flag(isForAllTickets),
    for_all_day_slot: flag(isAllDaySlotChecked),
    ticket_name: isForAllTickets ? '' : tickets.map(({ id }) => id).join(','),
    slot_individu: named('individu', individual),
    slot_group: named('group', idsOf('group')),
    slot_private_group: named('private_group', idsOf('private_group')),
  }
}

export interface DiscountDisplayGroup {
  label: TicketKind | 'adults' | 'childs'
  data: (SlotDay & { slot: string })[]
}

/** The chosen slots for people to read. */
export function getDataDiscountDisplay(
  settings?: Pick<DiscountSettings, 'slotData'>,
): DiscountDisplayGroup[] | undefined {
  if (!settings?.slotData) return
  const { slots, individualType } = settings.slotData
  const groups = (Object.keys(slots) as TicketKind[]).flatMap((kind): DiscountDisplayGroup[] => {
    const days = (slots[kind] ?? []).map((day) => ({
      ...day,
      slot: day.data.map(({ slot }) => `Slot${slot}`).join(', '),
    }))
    if (kind !== 'individu') return [{ label: kind, data: days }]
    const daysFor = (guest: 'adult' | 'child') =>
      individualType.flatMap((each) => (each[guest] ? days.filter(({ day }) => day === each.day) : []))
    const [adults, children] = [daysFor('adult'), daysFor('child')]
    if (adults.map(({ day }) => day).join() === children.map(({ day }) => day).join())
      return [{ label: kind, data: days }]
    const named = (ticket_type: string, data: typeof days) => data.map((day) => ({ ...day, ticket_type }))
    return [
      { label: 'adults', data: named(translator.tCA('adult'), adults) },
      { label: 'childs', data: named(translator.tCA('child'), children) },
    ]
  })
  return groups.filter(({ data }) => data.length)
}

/** The fields as form data. Each element of a list becomes a part of its own, encoded as JSON twice. */
export function discountForm(fields: object) {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) {
    const parts = Array.isArray(value) ? value.map((each) => JSON.stringify(JSON.stringify(each))) : [value]
    for (const part of parts) form.append(name, String(part ?? ''))
  }
  return form
}
