// The marks of the payment methods: a name in round strokes, legible at the height of a line of text.

import { at, box, line, path } from '../kit/core.mjs'

/** Each letter on a field 10 wide and 14 high. */
const letters = {
  A: 'M0 14L5 0L10 14M2 9H8',
  B: 'M0 0V14H5A3.6 3.6 0 0 0 5 6.6H0M5 6.6A3.3 3.3 0 0 0 5 0H0',
  C: 'M10 2.5A7 7 0 1 0 10 11.5',
  D: 'M0 0V14H3A7 7 0 0 0 3 0Z',
  E: 'M8.5 0H0V14H8.5M0 7H7',
  G: 'M10 2.5A7 7 0 1 0 10 11.5V7.5H6.5',
  H: 'M0 0V14M9 0V14M0 7H9',
  I: 'M0 0V14',
  M: 'M0 14V0L5.5 8L11 0V14',
  N: 'M0 14V0L9 14V0',
  O: 'M5 0A5 7 0 1 0 5 14A5 7 0 1 0 5 0Z',
  P: 'M0 14V0H5A4 4 0 0 1 5 8H0',
  R: 'M0 14V0H5A3.8 3.8 0 0 1 5 7.6H0M5 7.6L9 14',
  S: 'M9 2A4.4 3.6 0 1 0 5 7A4.4 3.6 0 1 1 0.5 12',
  Y: 'M0 0L5 7L10 0M5 7V14',
}
const widths = { I: 0, M: 11, E: 8.5, H: 9, N: 9, P: 9, R: 9, S: 9.5 }
const gap = 4.6

const mark = (name, colour) => [
  64,
  32,
  (w, h) => {
    const places = [...name].map((_, i, all) =>
      all.slice(0, i).reduce((sum, each) => sum + (widths[each] ?? 10) + gap, 0),
    )
    const length = places.at(-1) + (widths[name.at(-1)] ?? 10)
    const size = Math.min(1, 50 / length)
    return [
      path(box(0, 0, w, h, 5), '#FFFFFF'),
      at(
        { x: (w - length * size) / 2, y: (h - 14 * size) / 2, size },
        [...name].map((letter, i) => at({ x: places[i] }, line(letters[letter], colour, 2.9))),
      ),
    ]
  },
  { folder: 'sandbox/files' },
]

const card = [
  64,
  32,
  (w, h) => [
    path(box(0, 0, w, h, 5), '#FFFFFF'),
    path(box(14, 4, 36, 24, 4), '#2C5B86'),
    path(box(14, 10, 36, 5), '#F2B84B'),
    line('M19 22H29M40 22H45', '#FFFFFF', 2),
  ],
  { folder: 'sandbox/files' },
]

export default {
  'payments/bca_va.webp': mark('BCA', '#12579F'),
  'payments/bni_va.webp': mark('BNI', '#E2702A'),
  'payments/bri_va.webp': mark('BRI', '#1B6FB5'),
  'payments/mandiri_bill.webp': mark('MANDIRI', '#1D3F72'),
  'payments/credit_card.webp': card,
  'payments/gopay.webp': mark('GOPAY', '#0E9BC4'),
  'payments/shopeepay.webp': mark('SHOPEEPAY', '#D9502E'),
}
