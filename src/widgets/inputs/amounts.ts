import { readAmount, toPriceFormat } from '@/utilities/money'

export type Amount = string | number | null | undefined

/** Turns typed text into a number: `NaN` for an empty field, `undefined` for a text that is no number. */
export function wholeNumber(typed: string) {
  const digits = readAmount(typed)
  return digits === undefined ? undefined : Number.parseInt(digits, 10)
}

/** If there is a placeholder, it shows instead of a price of 0. */
export const priceText = (value: Amount, placeholder?: string) =>
  placeholder && !Number(value) ? '' : toPriceFormat(value)

export const percentageText = (value: Amount) => String(Number.parseInt(String(value), 10) || 0)

/** Refuses a digit that would make more than 100. */
export function clampPercentage(typed: string) {
  const digits = readAmount(typed)
  const percentage = Number(digits)
  if (digits === undefined || percentage <= 100) return digits
  return percentage >= 1000 ? '100' : String(percentage).slice(0, 2)
}
