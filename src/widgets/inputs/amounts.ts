import { readAmount, toPriceFormat } from '@/utilities/money'

export type Amount = string | number | null | undefined

/** What was typed as a number: none when the field has been emptied, and nothing at all when it stands for no number. */
export function wholeNumber(typed: string) {
  const digits = readAmount(typed)
  return digits === undefined ? undefined : Number.parseInt(digits, 10)
}

/** A price of nothing leaves the room to the placeholder. */
export const priceText = (value: Amount, placeholder?: string) =>
  placeholder && !Number(value) ? '' : toPriceFormat(value)

export const percentageText = (value: Amount) => String(Number.parseInt(String(value), 10) || 0)

/** A digit that would lead past 100 is refused. */
export function clampPercentage(typed: string) {
  const digits = readAmount(typed)
  const percentage = Number(digits)
  if (digits === undefined || percentage <= 100) return digits
  return percentage >= 1000 ? '100' : String(percentage).slice(0, 2)
}
