import { toPriceFormat } from '@/utilities/money'

export type Amount = string | number | null | undefined

/** Digits alone count, and no more of them than a number holds exactly; not a number when there is none. */
export const wholeNumber = (text: string) => Number.parseInt(text.replace(/\D/g, '').slice(0, 15), 10)

/** A price of nothing leaves the room to the placeholder. */
export const priceText = (value: Amount, placeholder?: string) =>
  placeholder && !Number(value) ? '' : toPriceFormat(value)

export const percentageText = (value: Amount) => String(Number.parseInt(String(value), 10) || 0)

/** A digit that would lead past 100 is refused. */
export function clampPercentage(typed: string) {
  const digits = typed.replace(/\D/g, '')
  const percentage = Number(digits)
  if (percentage <= 100) return digits
  return percentage >= 1000 ? '100' : String(percentage).slice(0, 2)
}
