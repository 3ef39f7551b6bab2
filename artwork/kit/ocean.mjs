// What swims and what floats. Animals have their middle at 0 0 and swim to the right; boats float on 0 0.

import { at, box, chance, line, lit, oval, path, points, ridge, soft, times, within } from './core.mjs'
import { blue, brick, cream, green, ink, mist, red, skins, stone, white, wood, yellow } from './palette.mjs'

/** A reef fish, about 50 wide. */
export const fish = ({ colour = yellow.main, shade = yellow.deep, stripe = white } = {}) => {
  const body = 'M-16 0C-8 -16 14 -16 25 0C14 16 -8 16 -16 0Z'
  return [
    path('M-12 0L-27 -12Q-22 0 -27 12Z', shade),
    path('M-4 -9Q4 -20 12 -9ZM-2 9Q4 18 9 9Z', shade),
    lit(body, colour, shade, 2.5),
    within(
      body,
      path('M4 -16Q-2 0 4 16H10Q4 0 10 -16Z', stripe),
      path('M-10 -16Q-14 0 -10 16H-6Q-10 0 -6 -16Z', stripe),
    ),
    path(oval(16, -3, 2.4), ink),
  ]
}

/** A sea turtle seen a little from above, about 150 wide. */
export const turtle = ({
  skin = green.soft,
  skinShade = green.main,
  shell = green.dark,
  plates = green.deep,
} = {}) => [
  path(soft('-46 8, -66 18, -78 32, -66 34, -46 24'), skinShade),
  path(soft('-48 -12, -66 -22, -74 -30, -62 -32, -44 -24'), skinShade),
  path(soft('22 -26, 26 -56, 8 -78, 2 -72, 4 -50, 4 -28', { tension: 0.9 }), skinShade),
  lit(soft('50 -10, 68 -18, 84 -10, 84 4, 68 10, 50 8'), skin, skinShade, 3),
  path(oval(74, -7, 2.8), ink),
  lit(soft('-54 0, -40 -26, 0 -36, 40 -24, 56 0, 40 22, 0 30, -40 22'), shell, '#3A5130', 4),
  [
    [-24, 0, 13],
    [4, 0, 14],
    [30, 0, 10],
    [-12, -21, 8],
    [16, -21, 8],
    [-12, 18, 7],
    [16, 18, 7],
  ].map(([x, y, r]) =>
    path(
      soft(
        [
          [x - r, y],
          [x - r / 2, y - r * 0.8],
          [x + r / 2, y - r * 0.8],
          [x + r, y],
          [x + r / 2, y + r * 0.8],
          [x - r / 2, y + r * 0.8],
        ],
        { tension: 0.4 },
      ),
      plates,
    ),
  ),
  lit(soft('16 20, 34 30, 30 62, 12 82, 4 76, 10 52, 2 28', { tension: 0.9 }), skin, skinShade, 3),
]

/** A manta ray seen from below, its wings up and down, about 200 wide and 290 high. */
export const manta = ({ colour = blue.night, belly = '#E4F1F9', shade = '#BDD5E6' } = {}) => [
  line('M-52 6Q-100 16 -144 4', colour, 5),
  path(
    'M-58 4C-46 -10 -42 -30 -36 -58C-30 -96 -22 -126 0 -146C8 -150 12 -144 10 -134C8 -100 28 -56 52 -38L76 -40Q84 -38 78 -30L68 -24Q76 2 68 30L78 38Q84 46 76 48L52 46C28 62 8 106 10 142C12 152 8 158 0 154C-22 134 -30 104 -36 66C-42 38 -46 18 -58 4Z',
    colour,
  ),
  path(
    'M-40 4C-28 -20 -22 -74 -6 -112C-6 -66 18 -30 54 -22Q62 4 54 30C18 38 -6 74 -6 120C-22 82 -28 28 -40 4Z',
    belly,
  ),
  path('M-40 4H58Q58 18 54 30C18 38 -6 74 -6 120C-22 82 -28 28 -40 4Z', shade),
  times(5, (i) => [line(`M${4 + i * 8} -14l-3 9`, colour, 2.4), line(`M${4 + i * 8} 22l-3 -9`, colour, 2.4)]),
]

const corals = {
  fan: (c, s) => [
    [-46, -24, 0, 24, 46].map((a, i) =>
      at({ turn: a, size: 1 - Math.abs(a) / 140 }, [
        line('M0 0Q-3 -26 0 -50', i % 2 ? s : c, 9),
        line('M0 -26Q12 -32 14 -46M0 -20Q-12 -28 -13 -40', i % 2 ? s : c, 7),
      ]),
    ),
  ],
  tubes: (c, s) =>
    [
      [-22, 34],
      [14, 44],
      [-4, 60],
      [28, 26],
    ].map(([x, tall]) => [
      lit(box(x - 9, -tall, 18, tall + 6, 8), c, s, 3),
      path(oval(x, -tall + 5, 6, 3), s),
    ]),
  brain: (c, s) => [
    lit('M-38 2C-42 -30 -18 -42 2 -42C26 -42 42 -26 38 2Z', c, s, 5),
    line('M-26 -12Q-18 -28 -6 -18T14 -24M-18 -4Q-8 -14 4 -6T26 -12', s, 3.5),
  ],
  leafy: (c, s) =>
    [-30, 26, -10, 8].map((turn, i) =>
      at({ turn }, path(`M-5 4C-14 -20 8 -34 -2 -${58 + i * 7}C14 -44 16 -16 6 4Z`, i % 2 ? c : s)),
    ),
}

/** A coral that grows on 0 0, about 70 wide: fan, tubes, brain or leafy. */
export const coral = ({ kind = 'fan', colour = red.soft, shade = red.main } = {}) =>
  corals[kind](colour, shade)

/** Light that falls into the water from the upper left. */
export const rays = (w, h, { colour = white, n = 4 } = {}) =>
  times(n, (i) => {
    const x = w * (0.06 + i * 0.22)
    const wide = w * (0.05 + (i % 2) * 0.05)
    return path(`M${x} 0h${wide}L${x + wide * 2.2 + h * 0.42} ${h}H${x + h * 0.3}Z`, colour, 0.09)
  })

/** Air that rises from 0 0. */
export const bubbles = ({ n = 7, size = 1, colour = white } = {}) =>
  times(n, (i) => {
    const r = (2.4 + ((i * 5) % 4) * 1.2) * size
    return [
      path(oval(Math.sin(i * 1.9) * 9 * size, -i * 15 * size, r), colour, 0.55),
      path(oval(Math.sin(i * 1.9) * 9 * size - r * 0.3, -i * 15 * size - r * 0.3, r * 0.35), white),
    ]
  })

/** Someone who swims under water, about 240 wide; `tank` for a diver, else with a snorkel. */
export const swimmer = ({
  skin = 'warm',
  hair = '#2E2527',
  suit = { main: red.main, deep: red.deep },
  fins = { main: yellow.main, deep: yellow.deep },
  tank = false,
  mask = blue.main,
} = {}) => {
  const tone = skins[skin]
  const limb = tank ? suit : { main: tone.main, deep: tone.shade }
  return [
    line('M-52 2Q-78 -4 -98 -20', limb.deep, 15),
    path(soft('-96 -16, -104 -28, -134 -44, -148 -38, -128 -22', { tension: 0.7 }), fins.deep),
    line('M30 10Q22 34 44 48', limb.deep, 12),
    path(soft('50 -14, 44 -20, 8 -22, -34 -14, -58 -4, -52 12, -20 18, 24 20, 48 14'), suit.deep),
    path(soft('50 -16, 44 -22, 8 -24, -34 -16, -58 -6, -52 8, -20 12, 24 14, 46 8'), suit.main),
    line('M-50 4Q-84 10 -108 6', limb.main, 16),
    lit(
      soft('-104 12, -108 0, -140 -8, -162 2, -158 14, -132 14', { tension: 0.7 }),
      fins.main,
      fins.deep,
      3,
    ),
    tank
      ? [
          lit(box(-32, -44, 66, 24, 12), yellow.main, yellow.deep, 4),
          path(box(-12, -46, 7, 34), ink),
          path(box(14, -46, 7, 34), ink),
        ]
      : '',
    line('M34 2Q44 26 76 30', limb.main, 13),
    path(oval(80, 30, 7.5), tone.main),
    at({ x: 74, y: -20, turn: 12 }, [
      lit(soft('0 -28, 22 -20, 28 2, 18 24, 0 28, -20 20, -28 0, -20 -20'), tone.main, tone.shade, 3),
      path(
        'M8 -29C-18 -36 -36 -14 -30 10C-26 22 -14 24 -10 12C-8 -2 -2 -14 14 -18C18 -22 16 -28 8 -29Z',
        hair,
      ),
      line('M-28 -2L10 -6', ink, 5),
      lit(box(4, -18, 27, 22, 8), mask, blue.dark, 2),
      path(box(9, -14, 18, 14, 5), '#D9F2FD'),
      path(oval(19, -7, 3, 3.8), ink),
      tank
        ? [path(box(14, 8, 18, 13, 5), ink), line('M14 16Q-20 34 -40 14', ink, 4.5)]
        : line('M20 17Q4 30 -4 8L-14 -46', red.soft, 6),
    ]),
  ]
}

/** Rough water whose crests foam, from the ridge through the points down to `bottom`. */
export const surge = (
  through,
  bottom,
  { colour = blue.light, foam = white, shade = '#BFE6F6', thick = 7 } = {},
) => {
  const way = points(through)
  const moved = (lift) =>
    ridge(
      way.map(([x, y], i) => [x, y + lift * (i % 2 ? 1.3 : 0.7)]),
      bottom,
    )
  return [path(moved(0), foam), path(moved(thick), shade), path(moved(thick * 1.7), colour)]
}

/** Drops thrown up around 0 0. */
export const spray = ({ n = 12, wide = 60, high = 40, seed = 3, colour = white } = {}) => {
  const r = chance(seed)
  return times(n, () => {
    const a = r(-1, 1)
    return path(
      oval(Math.round(a * wide), Math.round(-r(0.1, 1) * high * (1.2 - Math.abs(a))), r(1.5, 4.5)),
      colour,
    )
  })
}

/** A paddle, 110 long, held at 0 0. */
export const oar = ({ colour = red } = {}) => [
  line('M0 -40V36', wood.light, 5),
  lit(box(-9, 32, 18, 34, 7), colour.main, colour.deep, 3),
]

/** A rubber raft seen from its side, about 270 wide; `crew` sits in it, hips at y -46. */
export const raft = ({ colour = yellow, crew = '' } = {}) => [
  lit(
    soft('-118 -44, -90 -64, 0 -66, 90 -64, 118 -44, 90 -30, -90 -30', { tension: 0.7 }),
    colour.deep,
    colour.dark,
    4,
  ),
  crew,
  lit(
    'M-138 -66C-136 -80 -118 -80 -112 -68C-104 -52 -86 -46 -62 -45H62C86 -46 104 -52 112 -68C118 -80 136 -80 138 -66C140 -30 104 2 62 3H-62C-104 2 -140 -30 -138 -66Z',
    colour.main,
    colour.deep,
    7,
  ),
  line('M-112 -38Q-92 -16 -60 -15H60Q92 -16 112 -38', white, 4),
  [-60, 0, 60].map((x) => path(box(x - 6, -21, 12, 12, 3), blue.main)),
]

/** A phinisi, the two-masted ship of Sulawesi, about 330 wide and 280 high, sailing to the right. */
export const phinisi = ({
  hull = wood.main,
  shade = wood.deep,
  trim = white,
  sail = cream,
  sailShade = '#EBD9BC',
  furled = false,
} = {}) => {
  const cloth = (d, back) => lit(d, back ? sailShade : sail, back ? '#DCC6A3' : sailShade, 5)
  return [
    line('M124 -44L190 -74', wood.deep, 5),
    line('M-66 -40V-244', wood.deep, 6),
    line('M46 -40V-264', wood.deep, 6),
    line('M46 -262L188 -74M46 -200L150 -58M-66 -242L-130 -48', '#7B6A5C', 1.4),
    furled
      ? [line('M-62 -62H34M50 -66H116', sail, 11), line('M-62 -58H34M50 -62H116', sailShade, 4)]
      : [
          cloth('M52 -252C92 -206 142 -142 180 -82C138 -84 108 -96 78 -112C74 -160 64 -210 52 -252Z', 1),
          cloth('M54 -214C84 -176 112 -130 138 -72C112 -66 90 -66 64 -64C68 -112 64 -168 54 -214Z'),
          cloth('M40 -226C44 -170 42 -110 36 -62C6 -54 -28 -54 -56 -62C-50 -116 -16 -182 40 -226Z'),
          cloth('M42 -258C44 -250 44 -244 42 -236C12 -214 -8 -190 -22 -166C-18 -200 8 -236 42 -258Z', 1),
          cloth(
            'M-72 -212C-66 -160 -68 -106 -74 -62C-94 -54 -120 -52 -142 -60C-138 -112 -112 -172 -72 -212Z',
          ),
        ],
    path('M-66 -244l22 5l-22 8Z', red.main),
    path(box(-106, -66, 70, 26, 4), cream),
    [-96, -78, -60].map((x) => path(box(x, -58, 10, 9, 2), blue.dark)),
    path(box(-112, -70, 82, 6, 3), brick.main),
    lit('M-146 -56C-110 -38 80 -34 142 -62C134 -24 112 2 78 6H-96C-124 4 -140 -22 -146 -56Z', hull, shade, 6),
    path('M-146 -56C-110 -38 80 -34 142 -62L140 -50C84 -24 -108 -28 -143 -44Z', trim),
  ]
}

/** A river boat with its sun deck, about 330 wide and 130 high, going to the right. */
export const riverBoat = ({ hull = green.deep, shade = green.dark, roof = white, crew = '' } = {}) => [
  path(box(-110, -78, 180, 50), '#5B4636'),
  [-112, -54, 6, 64].map((x) => path(box(x, -118, 6, 90), wood.main)),
  crew,
  lit(box(-126, -128, 208, 13, 5), roof, mist, 3),
  path(box(-118, -56, 192, 6, 2), wood.light),
  lit('M-160 -44C-110 -32 90 -30 168 -58C164 -26 142 0 104 4H-112C-142 2 -156 -18 -160 -44Z', hull, shade, 6),
  path('M-160 -44C-110 -32 90 -30 168 -58L166 -46C92 -18 -108 -20 -157 -32Z', yellow.main),
]

/** A casting net that opens to the right of the hand at 0 0, about 200 wide. */
export const net = ({ colour = white } = {}) => {
  const rim = oval(132, -6, 34, 88)
  return [
    path('M0 0L132 -94A34 88 0 0 1 132 82Z', colour, 0.3),
    path(rim, colour, 0.25),
    times(7, (i) => {
      const a = (i * Math.PI) / 6 + Math.PI / 2
      return line(
        `M0 0L${Math.round(132 + Math.cos(a) * 34)} ${Math.round(-6 + Math.sin(a) * 88)}`,
        colour,
        2,
        0.9,
      )
    }),
    [0.35, 0.6, 0.82].map((t) =>
      line(`M${132 * t} ${-94 * t}A${34 * t} ${88 * t} 0 0 0 ${132 * t} ${82 * t}`, colour, 1.8, 0.9),
    ),
    line(rim, colour, 3.5),
    times(12, (i) => {
      const a = (i * Math.PI) / 6
      return path(oval(Math.round(132 + Math.cos(a) * 34), Math.round(-6 + Math.sin(a) * 88), 4), stone.dark)
    }),
  ]
}
