// Quiet experiences: yoga, meditation, walks with a camera; and lessons at home, on a screen.

import { at, box, glow, line, lit, oval, path, ridge, soft, times, within } from '../kit/core.mjs'
import { batikCloth, canting } from '../kit/craft.mjs'
import { pot } from '../kit/garden.mjs'
import { chillies, cup, dripper, glass, greens, lime, mortar, root, toque, wok } from '../kit/kitchen.mjs'
import { domeChurch } from '../kit/landmarks.mjs'
import * as nature from '../kit/nature.mjs'
import {
  blue,
  brick,
  cream,
  denim,
  green,
  ivory,
  linen,
  mist,
  red,
  rose,
  sand,
  skins,
  stone,
  white,
  wood,
  yellow,
} from '../kit/palette.mjs'
import { bust, person } from '../kit/people.mjs'
import { photo, row } from '../kit/photos.mjs'
import { board, lamp, laptop, live, pupil, room, steam, table, tablet, window } from '../kit/rooms.mjs'
import { camera } from '../kit/things.mjs'

const treePose = {
  arms: ['-38 -178, -6 -226', '38 -178, 6 -226'],
  legs: ['-42 -58, 4 -46', '10 -42, 8 -7'],
  eyes: 'closed',
  mood: 'calm',
}

const riverYoga = (w, h) => [
  nature.sky(w, 330, ['#CFEBDD', '#F1F7E4']),
  glow(180, 60, 260, '#FFF6D0', 0.9),
  row(8, 10, 890, (x, i) =>
    at(
      { x, y: 300, size: 2.4 + (i % 3) * 0.4 },
      nature.tree({ colour: i % 2 ? '#93BC8E' : '#84B083', shade: '#76A277', trunk: '#8A8A6A' }),
    ),
  ),
  row(7, 20, 880, (x, i) =>
    at(
      { x, y: 326, size: 1.7 + (i % 2) * 0.5 },
      nature.bush({ colour: i % 2 ? green.main : green.deep, shade: green.dark }),
    ),
  ),
  nature.sea(w, 316, h, { colours: ['#A5DDDA', '#5FB9C6', '#3E9DB5'], glints: 40 }),
  [
    [90, 430, 1.5],
    [800, 400, 1.2],
    [850, 450, 1.7],
  ].map(([x, y, size]) => at({ x, y, size }, nature.rock({ colour: '#9AAA98', shade: '#7C8C7E' }))),
  path('M190 470H710L800 610H100Z', wood.light),
  times(6, (i) => line(`M${190 - i * 15} ${490 + i * 21}H${710 + i * 15}`, wood.main, 3)),
  path('M330 500H570L600 566H300Z', red.soft),
  at(
    { x: 450, y: 546, size: 1.9 },
    person({ hair: 'bun', skin: 'warm', top: yellow, below: blue, shoes: skins.warm.shade, ...treePose }),
  ),
  at({ x: 30, y: 620, size: 2.3 }, nature.leaves()),
  at({ x: 880, y: 620, size: 2.1 }, nature.leaves({ colours: [green.deep, green.dark, green.night] })),
]

/** An open pavilion above a valley full of mist. */
const stillness = (w, h) => [
  nature.sky(w, h, ['#8C86C4', '#D9A5B8', '#FFD9B0', '#FFF1D6']),
  nature.sun(450, 226, 92, { colour: '#FFD98A', halo: '#FFF6DF' }),
  at({ x: 170, y: 400, size: 1.5 }, nature.volcano({ colour: '#B79ABF', shade: '#A589B0' })),
  nature.hill('-20 390, 160 350, 360 396, 560 360, 760 396, 920 350', h, '#C9AEBB'),
  [
    [80, 430, 3],
    [330, 450, 2.6],
    [620, 440, 3],
    [840, 430, 2.6],
  ].map(([x, y, size]) =>
    at({ x, y, size, fade: 0.85 }, nature.cloud({ colour: '#FFF6EA', shade: '#FBE3D2' })),
  ),
  nature.hill('-20 470, 200 450, 460 474, 700 446, 920 470', h, '#8C9A78'),
  [120, 742].map((x) => lit(box(x, 96, 38, 420), wood.main, wood.deep, 8)),
  path('M20 110L150 10H750L880 110Z', wood.deep),
  path('M20 110L150 10H300L220 110Z', wood.main),
  path(box(20, 104, 860, 16, 6), wood.dark),
  path('M60 506H840L900 620H0Z', wood.light),
  times(5, (i) => line(`M${60 - i * 11} ${526 + i * 20}H${840 + i * 11}`, wood.main, 3)),
  path(oval(450, 556, 150, 24), blue.deep),
  path(oval(450, 550, 150, 24), blue.main),
  at(
    { x: 450, y: 552, size: 2.25 },
    person({
      hair: 'long',
      skin: 'light',
      shoes: skins.light.shade,
      stance: 'ground',
      top: linen,
      below: linen,
      arms: ['-46 -112, -50 -72', '46 -112, 50 -72'],
      eyes: 'closed',
      mood: 'calm',
    }),
  ),
  at(
    { x: 214, y: 556, size: 1.5 },
    pot({ plant: 'monstera', clay: { main: stone.main, deep: stone.deep, light: stone.light } }),
  ),
  at({ x: 690, y: 560 }, [
    path(box(-18, -34, 36, 34, 6), red.main),
    glow(0, -50, 50, '#FFC766', 0.7),
    path(soft('0 -62, 7 -46, 0 -36, -7 -46'), yellow.main),
  ]),
]

const cameraWalk = (w, h) => [
  nature.sky(w, 490, ['#F2B98F', '#FFE0B0', '#FFF3D6']),
  nature.sun(520, 110, 38),
  [
    [-40, 250, 330, '#E9C9A6', '#D9B28A', green.main],
    [690, 250, 300, '#D6E2DD', '#BACBC5', red.main],
  ].map(([x, wide, high, wall, shade, shutter]) => [
    path(
      `M${x - 12} ${470 - high}L${x + 24} ${410 - high}H${x + wide - 24}L${x + wide + 12} ${470 - high}Z`,
      brick.main,
    ),
    lit(box(x, 466 - high, wide, high + 24), wall, shade, 9),
    [0, 1].map((level) =>
      row(3, x + 48, x + wide - 48, (mid) => [
        path(box(mid - 17, 500 - high + level * 130, 34, 80, 17), '#5D4A44'),
        [-1, 1].map((side) => path(box(mid + side * 21 - 9, 506 - high + level * 130, 18, 74, 3), shutter)),
      ]),
    ),
  ]),
  at({ x: 566, y: 486, size: 1.16 }, domeChurch({ dome: '#B5705A', domeShade: '#96584A' })),
  path(ridge('-20 480, 450 474, 920 480', h), '#CBB8A4'),
  times(5, (i) => line(`M${-10} ${502 + i * 24}H910`, '#BBA690', 2.5)),
  at(
    { x: 340, y: 690, size: 2.6 },
    person({
      hat: 'cap',
      hatColours: red,
      skin: 'tan',
      top: yellow,
      below: denim,
      arms: ['-54 -130, -24 -170', '54 -130, 24 -170'],
      mood: 'laugh',
      wearing: at({ y: -10, size: 0.8 }, camera({ colour: '#48606F', shade: '#33485A' })),
    }),
  ),
  [-1, 1].map((side) => path(oval(340 + side * 56, 244, 17), side < 0 ? skins.tan.main : skins.tan.shade)),
]

const desk =
  (wall, surface, ...more) =>
  (w, h) => [room(w, h, { wall, floor: 600 }), more[0], table(-10, 910, 410, 600, surface), more.slice(1)]

const teacher = (ground, who, ...before) => [
  path(box(-142, -86, 284, 172), ground),
  before,
  at({ x: 0, y: 8, size: 0.8 }, bust(who)),
]

const screenAt = { x: 450, y: 520, size: 1.95 }

const onlineCooking = desk(
  ['#F8E0C0', '#F2CE97'],
  { colour: white, shade: mist, edge: '#F4FAFD' },
  [
    at({ x: 20, y: 150 }, board(110)),
    [0, 1, 2].map((i) =>
      at(
        { x: 40 + i * 36, y: 150 },
        lit(
          box(-14, -44, 28, 44, 5),
          [red.main, yellow.main, green.main][i],
          [red.deep, yellow.deep, green.deep][i],
          4,
        ),
      ),
    ),
    at({ x: 810, y: 0 }, lamp({ drop: 70, colour: red.main, shade: red.deep })),
  ],
  at(
    screenAt,
    laptop({
      screen: [
        teacher(
          yellow.pale,
          { skin: 'tan', top: linen, mood: 'laugh', wearing: toque() },
          path(box(-142, 20, 284, 70), sand.main),
        ),
        at({ x: -74, y: 84, size: 0.62 }, wok({ food: at({ y: -62 }, greens()) })),
        live(),
        pupil(108, -56, bust({ hair: 'long', skin: 'light', top: blue, mood: 'laugh' }), green.pale),
      ],
    }),
  ),
  at({ x: 100, y: 556, size: 1.2 }, mortar()),
  at({ x: 830, y: 530, size: 1.2 }, chillies()),
  at({ x: 800, y: 580, size: 1.4 }, lime()),
)

const onlineBatik = desk(
  ['#CBDDE8', '#A9C6D8'],
  undefined,
  [
    at({ x: 10, y: 40 }, [
      path(box(0, 0, 120, 190), red.main),
      within(
        box(0, 0, 120, 190),
        row(5, 10, 180, (y, j) =>
          row(4, 0, 120, (dx) =>
            at({ x: dx + (j % 2) * 18, y, size: 1.2 }, nature.flower({ colour: sand.pale })),
          ),
        ),
      ),
    ]),
  ],
  at(
    screenAt,
    laptop({
      screen: [
        path(box(-142, -86, 284, 172), cream),
        at({ x: 66, y: 84 }, batikCloth(130, 132, { done: 0.5 })),
        at({ x: -66, y: 6, size: 0.72 }, bust({ hat: 'hijab', hatColours: rose, top: ivory, mood: 'laugh' })),
        live(),
      ],
    }),
  ),
  path('M-20 530L190 516L250 620H-20Z', blue.dark),
  within(
    'M-20 530L190 516L250 620H-20Z',
    row(3, 540, 590, (y, j) =>
      row(7, 0, 240, (x) => at({ x: x + (j % 2) * 18, y, size: 1.1 }, nature.flower({ colour: sand.pale }))),
    ),
  ),
  at({ x: 800, y: 540, size: 1.5 }, canting()),
  at({ x: 812, y: 574, size: 0.9 }, [
    lit(box(-46, -34, 92, 34, 8), brick.main, brick.deep, 5),
    path(oval(0, -36, 46, 10), '#D98A45'),
  ]),
)

const onlineCoffee = desk(
  ['#D8C4B4', '#BFA491'],
  { colour: wood.main, shade: wood.deep, edge: wood.light },
  at({ x: 90, y: 0 }, lamp({ drop: 90, colour: green.deep, shade: green.dark })),
  at(
    { x: 370, y: 520, size: 1.75 },
    laptop({
      screen: [
        teacher(
          '#8FA9A0',
          { hair: 'curly', skin: 'deep', beard: true, top: denim, mood: 'smile' },
          row(3, -110, 110, (x) => path(box(x - 20, -70, 40, 6), wood.light)),
        ),
        at({ x: 92, y: 78, size: 0.72 }, cup({ foam: cream })),
        live(),
      ],
    }),
  ),
  at({ x: 774, y: 540, size: 1.5 }, dripper()),
  at({ x: 84, y: 574, size: 1.15 }, cup({ colour: yellow.main, shade: yellow.deep })),
  at({ x: 90, y: 504 }, steam()),
)

/** A lesson before going to bed: the moon in the window, the ginger on the desk. */
const onlineJamu = desk(
  ['#3F4C7E', '#2E3866'],
  { colour: wood.main, shade: wood.deep, edge: wood.light },
  [
    at(
      { x: 640, y: 40 },
      window(210, 210, {
        frame: wood.deep,
        view: [
          nature.sky(210, 210, ['#14204A', '#2B2F6E', '#5A4684']),
          nature.stars(210, 120, 16, 5),
          nature.moon(130, 70, 24),
          path(ridge('-10 170, 70 140, 150 166, 220 150', 210), '#2A3A5E'),
        ],
      }),
    ),
    at({ x: 70, y: 0 }, lamp({ drop: 70, woven: true })),
  ],
  at(
    screenAt,
    laptop({
      screen: [
        teacher(
          '#DCE8C4',
          { hair: 'bun', skin: 'warm', top: green, mood: 'laugh' },
          at({ x: 104, y: -50, size: 0.5 }, nature.leaves()),
        ),
        at({ x: 92, y: 78, size: 0.66 }, glass({ drink: yellow.main, shade: yellow.deep })),
        live(),
      ],
    }),
  ),
  at({ x: 84, y: 574, size: 1.3 }, cup({ colour: rose.main, shade: rose.deep, drink: yellow.main })),
  at({ x: 88, y: 494 }, steam()),
  at({ x: 800, y: 566, size: 1.3 }, root()),
)

const pencilStroke = (x, y, turn, colour, shade) =>
  at({ x, y, turn }, [
    path(box(-7, -100, 7, 84), colour),
    path(box(0, -100, 7, 84), shade),
    path('M-7 -16H7L0 4Z', sand.pale),
    path('M-3 -6H3L0 4Z', colour),
  ])

const onlineDrawing = desk(
  ['#D9E8C6', '#BCD49C'],
  { colour: sand.pale, shade: sand.main, edge: cream },
  [at({ x: 800, y: 412, size: 1.9 }, pot({ plant: 'caladium' }))],
  at(
    { x: 330, y: 500, size: 1.8 },
    tablet({
      screen: [
        path(box(-142, -86, 284, 172), blue.pale),
        path(box(-10, -74, 136, 142, 4), white),
        at({ x: 58, y: 46, size: 0.5 }, nature.volcano({ smoke: true })),
        path(ridge('-10 44, 50 36, 126 46', 68), green.main),
        path(oval(20, -44, 10), yellow.main),
        at(
          { x: -76, y: 8, size: 0.66 },
          bust({ hair: 'bob', skin: 'light', glasses: true, top: red, mood: 'laugh' }),
        ),
        live(),
      ],
    }),
  ),
  at({ x: 690, y: 516, turn: -7 }, [
    lit(box(-100, -70, 200, 130, 5), white, mist, 5),
    row(9, -84, 84, (x) => path(oval(x, -66, 4), stone.main)),
    at({ x: 10, y: 40, size: 0.5 }, nature.volcano({ colour: blue.soft, shade: blue.light })),
    path(oval(-54, -26, 13), yellow.soft),
    line('M-84 42H84', green.main, 5),
  ]),
  pencilStroke(776, 524, 32, red.main, red.deep),
  [blue.main, green.main, yellow.main].map((colour, i) =>
    pencilStroke(96 + i * 30, 584, -30 + i * 8, colour, [blue.deep, green.deep, yellow.deep][i]),
  ),
)

export default {
  'experiences/river-yoga.webp': photo(riverYoga),
  'experiences/meditation.webp': photo(stillness),
  'experiences/old-town-photography.webp': photo(cameraWalk),
  'experiences/online-cooking.webp': photo(onlineCooking),
  'experiences/online-batik.webp': photo(onlineBatik),
  'experiences/online-coffee.webp': photo(onlineCoffee),
  'experiences/online-jamu.webp': photo(onlineJamu),
  'experiences/online-drawing.webp': photo(onlineDrawing),
}
