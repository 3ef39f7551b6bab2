type Amount = number | string | null | undefined

/** No more digits than a number holds exactly. */
const maxDigits = 15

/** Puts "." between the thousands of a text of digits. */
export const groupThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, '.')

/** Rounds to whole rupiah; what is missing or no number counts as 0. */
function formatWhole(amount: Amount, negative: (text: string) => string) {
  const value = Number(amount)
  const whole = Number.isFinite(value) ? Math.round(Math.abs(value)) : 0
  const text = groupThousands(String(whole))
  return whole && value < 0 ? negative(text) : text
}

export const toIDR = (amount: Amount, withCurrency = false) =>
  (withCurrency ? 'Rp ' : '') + formatWhole(amount, (text) => `(${text})`)

/** Reads "." in a text as the decimal point: a typed amount must lose its thousands' points first. */
export const toPriceFormat = (amount: Amount) => formatWhole(amount, (text) => `-${text}`)

/**
 * The digits of an amount or a count as people type, paste or format it: 150000 for "Rp 150.000,00".
 * Undefined for a text that is no such number, like "-5000" or "3 - 4": the field then keeps what it had.
 *
 * "1.50" gives 150: it is "1.500" without its last digit, not a price with two decimals.
 */
export function readAmount(text: string) {
  const digits = text
    .trim()
    .replace(/^(rp|idr)\.?\s*/i, '')
    .replace(/,(\d{0,2}|-)$/, '')
    .replace(/(,\d{3}|\d{4})\.\d{0,2}$/, '$1')
    .replace(/[.,]|\s(?=\d{3}(\D|$))/g, '')
  return /^\d*$/.test(digits) ? digits.replace(/^0+(?=\d)/, '').slice(0, maxDigits) : undefined
}

/** The same for an amount that is not being typed; without one the text is empty. */
export const digitsOf = (amount: Amount) => readAmount(String(amount ?? '')) ?? ''
