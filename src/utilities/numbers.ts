import { groupThousands } from './money'

/** Groups the thousands of a text that has "," before its decimals. */
export function formatNumber(text = '') {
  const [whole = '', decimals] = text.replace(/[^\d,]/g, '').split(',')
  return groupThousands(whole) + (decimals === undefined ? '' : `,${decimals}`)
}

/** For a text while it is typed: a "." at its end begins the decimals, as "," does. */
export function formatGr(typed = '') {
  const text = typed.replace(/\.$/, ',').replaceAll('.', '')
  if (!text) return ''
  const [whole = '', ...decimals] = text.split(',')
  return formatNumber([Number.parseInt(whole, 10) || 0, ...decimals].join(','))
}

export const formatToGr = (value: number | string = '') => {
  const [whole, ...decimals] = String(value).split('.')
  return [formatNumber(whole), ...decimals].join(',')
}

/** The way back from the formats above to a text that `Number` reads. */
export const normalizeGr = (text = '') => text.replaceAll('.', '').replaceAll(',', '.') || '0'

export function formatThousand(count = 0) {
  const size = Math.abs(count)
  return size > 999 ? `${(Math.sign(count) * Math.round(size / 100)) / 10}k` : count
}

/** The height that keeps a picture's shape at another width. */
export const getNewHeight = (newWidth: number, width: number, height: number) =>
  width ? (newWidth / width) * height : 0
