import { doubleJson } from '@/utilities/forms'
import { digitsOf } from '@/utilities/money'
import type { SlotPriceSetup, Switch } from '../experience/records'
import { isOn } from '../experience/switches'
import type { DayTiers, GroupTier, PriceData, PricedSlot, PriceScreenParams, Prices } from './records'

export const pricesOf = ({ dataPrice, ...slots }: PriceScreenParams): Prices => {
  const { personal, group, private_group }: PriceData = dataPrice
  return {
    reguler_price_adult: personal.reguler_price_adult ?? '',
    reguler_price_child: personal.reguler_price_child ?? '',
    set_price_for_all_tickets: personal.set_price_for_all_tickets,
    set_price_per_slot_individu: personal.set_price_per_slot_individu,
    set_price_per_slot_group: group.set_price_per_slot_group,
    set_price_per_slot_private_group: private_group.set_price_per_slot_private_group,
    base_group_price: group.base_group_price ?? [],
    base_private_group_price: private_group.base_private_group_price ?? [],
    slot_individu: slots.slotIndividu ?? [],
    slot_group: slots.slotGroup ?? [],
    slot_group_private: slots.slotGroupPrivate ?? [],
  }
}

/** The code by which the server finds the slot: its weekday and number. */
const codeOf = ({ day, slot }: PricedSlot) => `${day}_${slot}`

const ofSlots = (days: DayTiers[]) =>
  days
    .flatMap(({ group }) => group)
    .flatMap(({ slot }) => slot)
    .map((slot) => {
      const [from, to, price] = [slot.from, slot.to, slot.price].map(digitsOf)
      return doubleJson({ from, to, price, temporary_code: codeOf(slot) })
    })

const general = (tiers: GroupTier[]) =>
  tiers.map(({ from, to, price }) => doubleJson({ from, to, price: digitsOf(price) }))

const written = (value: Switch): '1' | '0' => (isOn(value) ? '1' : '0')

/** The prices as they are sent. */
export function slotPriceSetup(experience_id: number, prices: Prices): SlotPriceSetup {
  const hasOwn = isOn(prices.set_price_per_slot_individu)
  const individual = prices.slot_individu
    .flatMap(({ slot }) => slot)
    .map((slot) =>
      doubleJson({
        reguler_price_adult: digitsOf(slot.reguler_price_adult),
        reguler_price_child: digitsOf(slot.reguler_price_child),
        temporary_code: codeOf(slot),
      }),
    )
  return {
    experience_id,
    set_price_for_all_tickets: written(prices.set_price_for_all_tickets),
    reguler_price_adult: digitsOf(prices.reguler_price_adult),
    reguler_price_child: digitsOf(prices.reguler_price_child) || undefined,
    set_price_per_slot_individu: written(prices.set_price_per_slot_individu),
    individu: hasOwn ? individual : undefined,
    set_price_per_slot_group: written(prices.set_price_per_slot_group),
    base_group_price: general(prices.base_group_price),
    group_price: ofSlots(prices.slot_group),
    set_price_per_slot_private_group: written(prices.set_price_per_slot_private_group),
    base_private_group_price: general(prices.base_private_group_price),
    private_group_price: ofSlots(prices.slot_group_private),
  }
}
