type Amount = number | string | null | undefined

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

/** A text is read with "." as its decimal mark: take the grouping out of a typed one first. */
export const toPriceFormat = (amount: Amount) => formatWhole(amount, (text) => `-${text}`)

/** The digits of an amount that was typed or formatted with its thousands grouped. */
export const digitsOf = (amount: Amount) => String(amount ?? '').replace(/[.,]/g, '')
