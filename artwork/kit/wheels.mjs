// Bicycles and pedal rickshaws. They stand on 0 0 and drive to the right.

import { at, box, line, lit, oval, path, soft, times, within } from './core.mjs'
import { blue, cream, ink, red, stone, white, wood, yellow } from './palette.mjs'
import { person } from './people.mjs'

const wheel = (x, r, tyre = ink) => [
  line(oval(x, -r, r - 3), tyre, 5),
  times(4, (i) => at({ x, y: -r, turn: i * 45 + 10 }, line(`M0 ${6 - r}V${r - 6}`, stone.light, 1.6))),
  path(oval(x, -r, 4.5), stone.dark),
]

/** A bicycle, about 160 wide; `rider` describes the person on it. */
export const bicycle = ({ colour = red.main, shade = red.deep, rider } = {}) => [
  rider
    ? at(
        { x: -20, y: -6 },
        person({
          arms: ['6 -112, 44 -96', '40 -114, 56 -98'],
          legs: ['26 -62, 26 -18', '24 -56, 16 -44'],
          look: 0.7,
          ...rider,
        }),
      )
    : '',
  wheel(-48, 32),
  wheel(50, 32),
  line('M-48 -32L-20 -78L34 -78L4 -30L-48 -32M-24 -84L4 -30', colour, 6),
  line('M34 -78L50 -32', shade, 6),
  line('M34 -78L30 -98L44 -102', ink, 5),
  lit(box(-38, -92, 30, 8, 4), wood.deep, wood.dark, 2),
  path(oval(4, -30, 8), stone.dark),
  line('M4 -30L10 -18', stone.dark, 4),
  line('M4 -18H17', ink, 5),
]

/** A pedal rickshaw, about 250 wide and 190 high; `driver` and `guest` describe who sits on it. */
export const becak = ({ colour = red, trim = yellow.main, driver, guest } = {}) => [
  driver
    ? at(
        { x: -74, y: -16 },
        person({
          arms: ['8 -112, 46 -100', '38 -112, 52 -98'],
          legs: ['22 -62, 28 -20', '20 -56, 10 -42'],
          look: 0.5,
          ...driver,
        }),
      )
    : '',
  wheel(-86, 34),
  line('M-86 -34L-30 -40L-74 -88M-86 -34L-74 -88M-30 -40L2 -44', blue.main, 6),
  lit(box(-92, -100, 34, 9, 4), wood.deep, wood.dark, 2),
  line('M-22 -106H6', ink, 6),
  path('M-2 -168L6 -70H96L100 -164Z', '#4A2A30', 0.25),
  guest
    ? within(
        box(-10, -170, 130, 124),
        at({ x: 50, y: -4, size: 0.86 }, person({ stance: 'bench', pose: 'rest', ...guest })),
      )
    : '',
  line('M0 -172L8 -60M104 -170L98 -60', wood.dark, 5),
  lit('M-16 -166C0 -196 100 -198 120 -166L110 -156C84 -166 22 -166 -6 -156Z', colour.main, colour.deep, 5),
  times(6, (i) => path(`M${-6 + i * 19.4} -160h19.4a9.7 9 0 0 1 -19.4 0Z`, i % 2 ? cream : trim)),
  lit('M0 -74Q50 -62 104 -78L120 -34Q112 -24 96 -24H16Q4 -24 2 -36Z', colour.main, colour.deep, 6),
  path('M14 -58Q54 -50 102 -60L108 -42Q60 -34 14 -42Z', white),
  path(soft('30 -50, 44 -57, 58 -50, 44 -43'), blue.main),
  path(soft('66 -51, 80 -58, 94 -51, 80 -44'), trim),
  wheel(60, 32),
]
