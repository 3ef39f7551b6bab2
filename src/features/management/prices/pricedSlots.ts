import { translator } from '@/i18n'
import type { StoredExperience, StoredSlot } from '../experience/records'
import { daysOf, slotSetupOf, slotsOn } from '../slots/slots'
import type { DaySlots, DayTiers, GroupTier, PricedSlot, PriceScreenParams, TicketKind } from './records'

const dayNameOf = (slots: StoredSlot[], day: number) => slotsOn(slots, day)[0]?.day_name ?? ''

export const guestsOf = ({ from, to }: Omit<GroupTier, 'price'>) =>
  translator.count(`${from} - ${to}`, 'guest')

/** Who a price is for: one guest, or an exclusive group together. */
export const unitOf = (kind: TicketKind) => translator.t(kind === 'group_private' ? 'group' : 'label_person')

const sameSize = (one: GroupTier, other: GroupTier) => one.from === other.from && one.to === other.to

/**
 * The prices for groups by weekday, size of group and slot. `counts` says whether a tier's price holds in a
 * slot. Of tiers that start at the same number of guests only the first is listed.
 */
export function tiersByDay<Tier extends GroupTier>(
  slots: StoredSlot[],
  tiers: Tier[],
  counts: (tier: Tier, slot: StoredSlot) => boolean = () => true,
): DayTiers[] {
  const listed = tiers.filter(
    (tier, i) => tiers.findIndex(({ from }) => Number(from) === Number(tier.from)) === i,
  )
  return daysOf(slots).map((day) => ({
    id: day,
    day_name: dayNameOf(slots, day),
    group: listed.map((tier) => ({
      from: tier.from,
      to: tier.to,
      day,
      label: `${translator.t('group')} ${guestsOf(tier)}`,
      slot: slotsOn(slots, day).flatMap((slot) =>
        tiers
          .filter((each) => sameSize(each, tier) && counts(each, slot))
          .map(({ from, to, price }) => ({ ...slot, from, to, price })),
      ),
    })),
  }))
}

/** The slots of each weekday that has some. */
export const slotsByDay = (slots: StoredSlot[]): DaySlots[] =>
  daysOf(slots).map((id) => ({ id, day_name: dayNameOf(slots, id), slot: slotsOn(slots, id) }))

/** "08.00 - 10.00 (WIB)", by the clock of the place. */
export const timeText = ({ open_time, close_time }: PricedSlot, timezone: string) =>
  `${open_time} - ${close_time} (${timezone})`.replaceAll(':', '.')

export function priceScreenParams(experience: StoredExperience): PriceScreenParams {
  const { slot_time: slots, group_price, private_group_price, duration } = experience
  const listDay = daysOf(slots)
  const ofSlots = (tiers: typeof group_price) =>
    tiersByDay(slots, tiers, ({ slot_id }, slot) => slot_id === slot.slot_id)
  return {
    experience_id: experience.experience_id,
    dataPrice: {
      personal: {
        reguler_price_adult: experience.reguler_price_adult,
        reguler_price_child: experience.reguler_price_child,
        set_price_for_all_tickets: experience.set_price_for_all_tickets,
        set_price_per_slot_individu: experience.set_price_per_slot_individu,
        listDay,
      },
      group: {
        base_group_price: experience.base_group_price,
        set_price_per_slot_group: experience.set_price_per_slot_group,
        listDay,
      },
      private_group: {
        base_private_group_price: experience.base_private_group_price,
        set_price_per_slot_private_group: experience.set_price_per_slot_private_group,
        listDay,
      },
      timezone: experience.timezone,
    },
    slotIndividu: slotsByDay(slots),
    slotGroup: ofSlots(group_price),
    slotGroupPrivate: ofSlots(private_group_price),
    slotTime: slots,
    dataBooking: slotSetupOf(experience),
    duration: duration ? { value: duration, label: experience.duration_format } : undefined,
  }
}
