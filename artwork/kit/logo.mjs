// The wordmark and its mark: a K that sets a yellow sail. Drawn with one pen, so no font is needed.

import { at, line, path } from './core.mjs'
import { white, yellow } from './palette.mjs'

const pen = 12.5

const sail = 'M9.5 -32C4 -56 17 -75 45 -80C49 -55 36 -35 9.5 -32Z'

/** The mark, 54 wide and 76 high, its foot at 0 0. */
export const mark = ({ colour = white, accent = yellow.main, shade = yellow.deep } = {}) => [
  line('M0 -69V-6M14 -27L35 -6', colour, pen),
  shade === accent
    ? path(sail, accent)
    : [path(sail, accent), path('M9.5 -32C17 -50 29 -67 45 -80C49 -55 36 -35 9.5 -32Z', shade)],
]

/** "Kelvaro", about 329 wide with the pen's width, its baseline at 0 0 and starting at 0. */
export const wordmark = ({ colour = white, ...accents } = {}) =>
  at({ x: pen / 2 }, [
    mark({ colour, ...accents }),
    line('M53 -26H92A19.5 20 0 1 0 83 -9.2', colour, pen),
    line('M113 -69V-6', colour, pen),
    line('M133 -46L149 -6L165 -46', colour, pen),
    line('M222 -46V-6M222 -26A20 20 0 1 0 182 -26A20 20 0 1 0 222 -26', colour, pen),
    line('M244 -46V-6M244 -26A20 20 0 0 1 261 -46', colour, pen),
    line('M316 -26A20 20 0 1 0 276 -26A20 20 0 1 0 316 -26', colour, pen),
  ])
