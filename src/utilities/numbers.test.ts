import { readAmount, toIDR, toPriceFormat } from './money'
import { formatGr, formatNumber, formatThousand, formatToGr, getNewHeight, normalizeGr } from './numbers'

test.each([
  [1500, '1.500', '1.500'],
  ['1250000', '1.250.000', '1.250.000'],
  [999.5, '1.000', '1.000'],
  [-1500, '(1.500)', '-1.500'],
  [-0.4, '0', '0'],
  [0, '0', '0'],
  ['', '0', '0'],
  ['free', '0', '0'],
  [undefined, '0', '0'],
])('the amount %p is %s, in an input %s', (amount, rupiah, price) => {
  expect(toIDR(amount)).toBe(rupiah)
  expect(toIDR(amount, true)).toBe(`Rp ${rupiah}`)
  expect(toPriceFormat(amount)).toBe(price)
})

test.each([
  ['', ''],
  ['05', '5'],
  ['150.000', '150000'],
  // "150.000" without its last digit.
  ['150.00', '15000'],
  ['1150.000', '1150000'],
  ['Rp 150.000', '150000'],
  ['IDR150,000.00', '150000'],
  ['150.000,00', '150000'],
  ['Rp. 150.000,-', '150000'],
  ['150000.00', '150000'],
  [' 1 150 000 ', '1150000'],
  ['-5000', undefined],
  ['3 - 4.000', undefined],
  ['3 4', undefined],
  ['150rb', undefined],
  ['1,5 juta', undefined],
])('the amount typed as %j is %j', (typed, digits) => {
  expect(readAmount(typed)).toBe(digits)
})

test.each([
  [formatNumber, '1234', '1.234'],
  [formatNumber, 'Rp 1234567,5,9', '1.234.567,5'],
  [formatNumber, undefined, ''],
  [formatGr, '0012', '12'],
  [formatGr, ',5', '0,5'],
  [formatGr, '12.', '12,'],
  [formatGr, '1.234.5', '12.345'],
  [formatGr, '', ''],
  [formatToGr, 1234.5, '1.234,5'],
  [formatToGr, 1000000, '1.000.000'],
  [normalizeGr, '1.234,5', '1234.5'],
  [normalizeGr, '', '0'],
  [formatThousand, 999, 999],
  [formatThousand, 1000, '1k'],
  [formatThousand, 1049, '1k'],
  [formatThousand, 1500, '1.5k'],
  [formatThousand, -1500, '-1.5k'],
])('%O of %p is %p', (format: (value: any) => string | number, value, text) => {
  expect(format(value)).toBe(text)
})

test('a height follows its width, and a picture without a width has none', () => {
  expect(getNewHeight(300, 600, 400)).toBe(200)
  expect(getNewHeight(300, 0, 0)).toBe(0)
})
