import { digitsOf, toPriceFormat } from '@/utilities/money'
import type { Amount, DaySlots, GroupTier } from './records'

/** An amount as it stands in its box while it is typed; nothing stays nothing. */
export const boxText = (amount: Amount | null | undefined) =>
  digitsOf(amount) && toPriceFormat(digitsOf(amount))

/** A price while it is typed: an emptied box stands for a free ticket. */
export const typedPrice = (digits: string) => toPriceFormat(digits)

/** A row of a group's price as it is typed. */
export type TierRow = Record<'from' | 'to' | 'price', string>

export const emptyRow: TierRow = { from: '', to: '', price: '' }

export const rowOf = ({ from, to, price }: GroupTier): TierRow => ({
  from: boxText(from),
  to: boxText(to),
  price: boxText(price),
})

export const isComplete = ({ from, to, price }: TierRow) => !!from && !!to && !!price

/** Prices can go to the slots only when each of a row's numbers is one. */
export const isPriced = ({ from, to, price }: TierRow) =>
  [from, to, price].every((text) => Number.parseInt(digitsOf(text), 10) > 0)

export interface GeneralPrices {
  adult: string
  child: string
}

/** Every slot at the same prices; a kind without a ticket has none in any slot. */
export const atPrices = (days: DaySlots[], price: (slot: DaySlots['slot'][number]) => GeneralPrices) =>
  days.map((day) => ({
    ...day,
    slot: day.slot.map((slot) => {
      const { adult, child } = price(slot)
      return { ...slot, reguler_price_adult: adult, reguler_price_child: child }
    }),
  }))
