// Palaces, houses of prayer and old halls. Their foot is at 0 0; place them with `at`.

import { at, box, line, lit, oval, path, soft, times } from './core.mjs'
import { blue, brick, cream, green, ink, mist, red, sand, stone, white, wood, yellow } from './palette.mjs'
import { row } from './photos.mjs'

/** A row of `n` arches from `first` to `last` whose foot is at y. */
export const arches = (n, first, last, y, { wide = 22, high = 46, colour = '#6B5A58', fade = 0.75 } = {}) =>
  row(n, first, last, (x) =>
    path(
      `M${x - wide / 2} ${y}V${y - high + wide / 2}A${wide / 2} ${wide / 2} 0 0 1 ${x + wide / 2} ${y - high + wide / 2}V${y}Z`,
      colour,
      fade,
    ),
  )

/** The open hall of a Javanese palace, about 420 wide and 210 high. */
export const pendopo = ({ roof = brick.main, shade = brick.deep, post = green.deep } = {}) => [
  lit(box(-200, -16, 400, 16, 3), stone.light, stone.main, 4),
  path(box(-160, -96, 320, 80), '#5B3A2C', 0.55),
  row(5, -90, 90, (x) => path(`M${x - 9} -96h18l-5 16h-8Z`, yellow.soft, 0.9)),
  row(8, -168, 168, (x, i) => [
    lit(box(x - 5, -98, 10, 82), i % 7 ? post : green.dark, green.dark, 3),
    path(box(x - 8, -22, 16, 8, 2), yellow.main),
    path(box(x - 7, -98, 14, 6, 2), yellow.main),
  ]),
  lit('M-212 -94L-128 -142H128L212 -94Z', roof, shade, 9),
  path(box(-212, -96, 424, 7, 3), sand.pale),
  lit('M-120 -138L-58 -204H58L120 -138Z', roof, shade, 9),
  path(box(-64, -210, 128, 9, 4), yellow.main),
]

/** A tower of Prambanan, about 170 wide and 330 high. */
export const stoneTower = ({ colour = stone.main, shade = stone.deep, light = stone.light } = {}) => [
  lit(box(-86, -34, 172, 34, 2), colour, shade, 7),
  path(box(-90, -38, 180, 7, 2), light),
  lit(box(-64, -112, 128, 76, 2), colour, shade, 8),
  path('M-16 -36V-78Q0 -98 16 -78V-36Z', stone.dark),
  [-44, 44].map((x) => path(box(x - 9, -92, 18, 40, 9), stone.dark, 0.5)),
  times(6, (i) => {
    const half = 66 - i * 9.5
    const y = -112 - i * 29
    return [
      row(5, -half + 6, half - 6, (x) =>
        path(
          `M${x - 7} ${y - 20}V${y - 32}Q${x} ${y - 46} ${x + 7} ${y - 32}V${y - 20}Z`,
          i % 2 ? shade : colour,
        ),
      ),
      lit(box(-half, y - 24, half * 2, 24, 2), colour, shade, 6),
      path(box(-half - 4, y - 4, half * 2 + 8, 6, 2), light),
    ]
  }),
  lit('M-15 -284C-16 -306 -8 -314 0 -334C8 -314 16 -306 15 -284Z', colour, shade, 4),
]

const swept = (y, half, high, colour, shade, ridge = yellow.main) => [
  lit(
    `M${-half} ${y - 8}C${-half * 0.74} ${y - 4} ${-half * 0.58} ${y - high * 0.5} ${-half * 0.46} ${y - high}H${half * 0.46}C${half * 0.58} ${y - high * 0.5} ${half * 0.74} ${y - 4} ${half} ${y - 8}L${half * 0.84} ${y + 10}H${-half * 0.84}Z`,
    colour,
    shade,
    7,
  ),
  path(`M${-half * 0.5} ${y - high - 6}H${half * 0.5}V${y - high + 3}H${-half * 0.5}Z`, ridge),
]

/** A Chinese temple with swept roofs, about 380 wide and 230 high. */
export const pagodaHall = ({
  wall = red.main,
  shade = red.deep,
  roof = '#5E8C5A',
  roofShade = '#47704A',
} = {}) => [
  lit(box(-160, -14, 320, 14, 3), stone.light, stone.main, 4),
  lit(box(-138, -92, 276, 78), wall, shade, 7),
  path('M-26 -14V-62Q0 -84 26 -62V-14Z', '#4A2426'),
  [-88, 88].map((x) => [path(oval(x, -54, 21), yellow.main), path(oval(x, -54, 15), '#4A2426')]),
  row(6, -130, 130, (x) => path(box(x - 5, -96, 10, 82), yellow.deep)),
  swept(-94, 190, 44, roof, roofShade),
  lit(box(-76, -172, 152, 36), wall, shade, 5),
  row(5, -54, 54, (x) => path(box(x - 8, -166, 16, 24, 3), yellow.soft, 0.8)),
  swept(-170, 118, 42, roof, roofShade),
  path(soft('0 -240, 8 -226, 0 -214, -8 -226'), yellow.main),
  [-104, 104].map((x) => [
    line(`M${x} -84v10`, ink, 2),
    lit(oval(x, -62, 10, 12), '#E8655A', red.main, 3),
    line(`M${x} -50v8`, yellow.main, 3),
  ]),
]

/** A church with two pointed spires, about 230 wide and 330 high. */
export const spireChurch = ({
  wall = cream,
  shade = sand.pale,
  spire = '#7C93A6',
  spireShade = '#62798D',
} = {}) => [
  [-1, 1].map((side) =>
    at({ x: side * 82 }, [
      lit(box(-24, -190, 48, 190), wall, shade, 6),
      lit('M-28 -188L0 -320L28 -188Z', spire, spireShade, 8),
      line('M0 -320v-20M-7 -332h14', yellow.main, 4),
      path('M-9 -124V-156Q0 -172 9 -156V-124Z', '#6F8FA6'),
      path('M-8 -52V-84Q0 -98 8 -84V-52Z', '#6F8FA6'),
      path(box(-28, -112, 56, 6, 2), stone.light),
    ]),
  ),
  lit('M-60 0V-150L0 -206L60 -150V0Z', wall, shade, 7),
  path(oval(0, -132, 25), white),
  path(oval(0, -132, 20), '#6F8FA6'),
  times(4, (i) => at({ y: -132, turn: i * 45 }, path(box(-1.5, -20, 3, 40), white))),
  path('M-24 0V-56Q0 -92 24 -56V0Z', wood.deep),
  line('M0 -72V0', wood.dark, 2),
]

/** The clock tower of Bukittinggi with its horned roof, about 130 wide and 350 high. */
export const clockTower = ({ wall = white, shade = mist, roof = wood.deep, roofShade = wood.dark } = {}) => [
  lit(box(-66, -18, 132, 18, 3), stone.light, stone.main, 5),
  lit(box(-42, -110, 84, 94), wall, shade, 7),
  path('M-14 -16V-58Q0 -78 14 -58V-16Z', wood.deep),
  lit(box(-38, -258, 76, 150), wall, shade, 7),
  [-112, -172].map((y) => path(box(-46, y, 92, 8, 2), stone.light)),
  [-150, -206].map((y) => path(box(-8, y, 16, 28, 8), '#6F8FA6')),
  path(oval(0, -232, 25), wood.deep),
  path(oval(0, -232, 21), white),
  line('M0 -232V-246M0 -232L9 -226', ink, 3.5),
  times(12, (i) => at({ y: -232, turn: i * 30 }, path(box(-1, -19, 2, 5), ink))),
  lit(box(-30, -280, 60, 24), wall, shade, 5),
  lit(
    'M-74 -322C-52 -292 -26 -300 0 -328C26 -300 52 -292 74 -322C70 -294 56 -280 40 -276H-40C-56 -280 -70 -294 -74 -322Z',
    roof,
    roofShade,
    6,
  ),
  path(soft('0 -356, 5 -340, 0 -326, -5 -340'), yellow.main),
]

/** A fort by the sea: two bastions and a gate, about 480 wide and 170 high. */
export const fort = ({ colour = stone.main, shade = stone.deep, light = stone.light } = {}) => [
  path('M-130 -96L-96 -150H96L130 -96Z', brick.main),
  path('M20 -96V-150H96L130 -96Z', brick.deep),
  lit(box(-122, -98, 244, 50), cream, sand.pale, 6),
  row(6, -96, 96, (x) => path(box(x - 7, -88, 14, 24, 7), '#6F8FA6')),
  line('M0 -150V-196', wood.deep, 4),
  path('M2 -196H42V-184H2Z', red.main),
  path('M2 -184H42V-172H2Z', white),
  lit('M-150 0L-144 -62H144L150 0Z', colour, shade, 8),
  row(13, -132, 132, (x) => path(box(x - 6, -72, 12, 14, 2), colour)),
  [-1, 1].map((side) =>
    at({ x: side * 186 }, [
      lit('M-62 0L-48 -88H48L62 0Z', colour, shade, 9),
      path(box(-52, -94, 104, 8, 2), light),
      row(5, -42, 42, (x) => path(box(x - 6, -106, 12, 14, 2), side < 0 ? colour : shade)),
      path(box(-7, -60, 14, 20, 2), stone.dark, 0.6),
    ]),
  ),
  path('M-30 0V-36Q0 -62 30 -36V0Z', stone.dark),
  path('M-22 0V-32Q0 -52 22 -32V0Z', wood.deep),
]

/** A long hall of two storeys of arches between two towers, about 560 wide and 260 high. */
export const longHall = ({
  wall = white,
  shade = mist,
  roof = brick.main,
  roofShade = brick.deep,
  window = '#8C7B78',
  middle = '',
} = {}) => [
  lit('M-236 -150L-204 -200H204L236 -150Z', roof, roofShade, 8),
  lit(box(-226, -152, 452, 152), wall, shade, 8),
  path(box(-230, -82, 460, 7, 2), stone.light),
  arches(14, -196, 196, -90, { wide: 17, high: 42, colour: window }),
  arches(14, -196, 196, -6, { wide: 19, high: 56, colour: window }),
  [-1, 1].map((side) =>
    at({ x: side * 236 }, [
      lit(box(-34, -196, 68, 196), wall, shade, 7),
      path('M-12 -96V-128Q0 -144 12 -128V-96Z', window),
      path('M-12 -6V-46Q0 -62 12 -46V-6Z', window),
      path('M-11 -150V-170Q0 -184 11 -170V-150Z', window),
      lit('M-40 -194C-36 -230 -16 -244 0 -264C16 -244 36 -230 40 -194Z', roof, roofShade, 7),
      line('M0 -262v-16', yellow.main, 4),
    ]),
  ),
  middle,
]

/** The crowned gate of a water palace, about 330 wide and 190 high. */
export const poolGate = ({ wall = '#F0D9B4', shade = '#DCBE92', trim = cream } = {}) => [
  lit(box(-160, -78, 320, 78), wall, shade, 7),
  path(box(-166, -84, 332, 9, 3), trim),
  row(4, -126, -62, (x) => path(box(x - 6, -62, 12, 34, 6), '#8C6B58', 0.7)),
  row(4, 62, 126, (x) => path(box(x - 6, -62, 12, 34, 6), '#8C6B58', 0.7)),
  lit(box(-48, -124, 96, 124), wall, shade, 6),
  path('M-20 0V-56Q0 -82 20 -56V0Z', '#6E4F42'),
  [
    [54, -124, 14],
    [42, -140, 16],
    [28, -158, 18],
  ].map(([half, y, high]) => [
    path(
      `M${-half - 8} ${y}Q${-half - 2} ${y - high * 1.2} ${-half + 6} ${y - high}H${half - 6}Q${half + 2} ${y - high * 1.2} ${half + 8} ${y}Z`,
      trim,
    ),
    path(box(-half, y - 6, half * 2, 6), shade),
  ]),
  path(soft('0 -196, 10 -180, 0 -170, -10 -180'), yellow.main),
  path(oval(0, -104, 9), yellow.main),
]

/** The yellow palace of a sultan, about 460 wide and 220 high. */
export const sultanPalace = ({ wall = yellow.soft, shade = yellow.main } = {}) => [
  [-1, 1].map((side) => [
    lit(
      `M${side * 130} -112L${side * 130 - 70} -112L${side * 130 - 50} -150H${side * 130 + 50}L${side * 130 + 70} -112Z`,
      '#5E5560',
      '#48414B',
      6,
    ),
    lit(box(side * 130 - 84, -114, 168, 114), wall, shade, 6),
  ]),
  arches(5, -194, -70, -4, { wide: 24, high: 74, colour: '#8A5B2E' }),
  arches(5, 70, 194, -4, { wide: 24, high: 74, colour: '#8A5B2E' }),
  path(box(-218, -120, 436, 9, 3), cream),
  lit(box(-60, -140, 120, 140), wall, shade, 7),
  path(box(-68, -146, 136, 9, 3), cream),
  path('M-34 0V-62Q0 -118 34 -62V0Z', '#8A5B2E'),
  path('M-26 0V-58Q0 -104 26 -58V0Z', green.dark),
  lit('M-44 -146C-54 -190 -18 -196 0 -222C18 -196 54 -190 44 -146Z', '#5E5560', '#48414B', 8),
  line('M0 -222v-14', yellow.main, 4),
  path(soft('-12 -240, 0 -232, 12 -240, 0 -248'), yellow.main),
  row(3, -20, 20, (x) => path(`M${x - 14} 0h28v6h-28Z`, blue.soft, 0)),
]
