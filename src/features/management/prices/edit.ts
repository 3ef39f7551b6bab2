import { digitsOf, toPriceFormat } from '@/utilities/money'
import type { Amount, DaySlots, GroupTier } from './records'

/** An amount as its input shows it, with its thousands grouped; '' where there is no amount. */
export const boxText = (amount: Amount | null | undefined) =>
  digitsOf(amount) && toPriceFormat(digitsOf(amount))

/** A price while it is typed: an emptied box becomes 0, a free ticket. */
export const typedPrice = (digits: string) => toPriceFormat(digits)

/** The price for one size of group, as typed. */
export type TierRow = Record<'from' | 'to' | 'price', string>

export const emptyRow: TierRow = { from: '', to: '', price: '' }

export const rowOf = ({ from, to, price }: GroupTier): TierRow => ({
  from: boxText(from),
  to: boxText(to),
  price: boxText(price),
})

export const isComplete = ({ from, to, price }: TierRow) => !!from && !!to && !!price

/** Separate prices for each slot can only start from such a row. */
export const hasPositiveNumbers = ({ from, to, price }: TierRow) =>
  [from, to, price].every((text) => Number.parseInt(digitsOf(text), 10) > 0)

export interface GeneralPrices {
  adult: string
  child: string
}

/** Gives each slot the prices that `price` returns for it; '' where there is no such ticket. */
export const withPrices = (days: DaySlots[], price: (slot: DaySlots['slot'][number]) => GeneralPrices) =>
  days.map((day) => ({
    ...day,
    slot: day.slot.map((slot) => {
      const { adult, child } = price(slot)
      return { ...slot, reguler_price_adult: adult, reguler_price_child: child }
    }),
  }))
