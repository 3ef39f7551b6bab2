// Experiences in which people make something by hand.

import { at, box, line, lit, oval, path, ridge, soft, times, within } from '../kit/core.mjs'
import { batikCloth, canting, flask, perfume, potterWheel, pottery, ring, woven } from '../kit/craft.mjs'
import { kite } from '../kit/festive.mjs'
import * as nature from '../kit/nature.mjs'
import {
  blue,
  brick,
  cream,
  denim,
  green,
  ink,
  ivory,
  khaki,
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
import { person } from '../kit/people.mjs'
import { photo, row } from '../kit/photos.mjs'
import { jukung, shadow } from '../kit/places.mjs'
import { board, lamp, room, table, window } from '../kit/rooms.mjs'
import { spark } from '../kit/things.mjs'

/** What lies outside a workshop's window, w by h: palms, a volcano, the sea or a hedge in flower. */
const outside = {
  palms: (w, h) => [
    nature.sky(w, h, ['#8CCFF2', '#E4F4FB']),
    path(
      ridge(
        [
          [-10, h * 0.6],
          [w * 0.3, h * 0.5],
          [w * 0.7, h * 0.62],
          [w + 10, h * 0.5],
        ],
        h,
      ),
      green.soft,
    ),
    at({ x: w * 0.76, y: h * 0.92, size: h / 190 }, nature.palm({ height: 130, lean: -16 })),
    path(
      ridge(
        [
          [-10, h * 0.86],
          [w * 0.5, h * 0.8],
          [w + 10, h * 0.88],
        ],
        h,
      ),
      green.main,
    ),
  ],
  volcano: (w, h) => [
    nature.sky(w, h, ['#F7B98C', '#FFE9BE']),
    nature.sun(w * 0.26, h * 0.4, 16),
    at({ x: w * 0.6, y: h * 0.86, size: 0.9 }, nature.volcano({ smoke: true })),
    path(
      ridge(
        [
          [-10, h * 0.84],
          [w * 0.5, h * 0.78],
          [w + 10, h * 0.86],
        ],
        h,
      ),
      green.main,
    ),
  ],
  bay: (w, h) => [
    nature.sky(w, h * 0.56, ['#5AB4E4', '#D9F0FB']),
    nature.sea(w, h * 0.54, h, { colours: [blue.light, blue.main], glints: 6 }),
    at({ x: w * 0.3, y: h * 0.76, size: 0.66 }, jukung()),
  ],
  hedge: (w, h) => [
    nature.sky(w, h, ['#BFE4F6', '#F4FAFD']),
    row(4, 0, w, (x, i) =>
      at(
        { x, y: h + 6, size: 1.6 + (i % 2) * 0.5 },
        nature.bush({ colour: i % 2 ? green.main : green.soft, shade: green.deep }),
      ),
    ),
    row(6, 14, w - 14, (x, i) =>
      at({ x, y: h - 18 - (i % 3) * 16 }, nature.flower({ colour: i % 2 ? white : '#F28FA0' })),
    ),
  ],
}

const batikWorkshop = (w, h) => [
  room(w, h, { wall: ['#FBE3BE', '#F2CE97'], floor: 470 }),
  at({ x: 70, y: 70 }, window(190, 170, { view: outside.palms(190, 170) })),
  [690, 790].map((x, i) => [
    path(box(x, 96, 84, 190), [red.main, green.main][i]),
    within(
      box(x, 96, 84, 190),
      row(5, 0, 160, (y, j) =>
        row(3, 0, 80, (dx) =>
          at(
            { x: x + dx + (j % 2) * 20, y: 110 + y, size: 1.3 },
            nature.flower({ colour: sand.pale, heart: yellow.main }),
          ),
        ),
      ),
    ),
  ]),
  line('M660 92H910', wood.main, 12),
  at({ x: 590, y: 540 }, batikCloth(330, 300)),
  at(
    { x: 300, y: 566, size: 2 },
    shadow(60),
    person({
      hair: 'bun',
      skin: 'tan',
      stance: 'ground',
      top: red,
      bottom: 'sarong',
      below: blue,
      arms: ['-38 -112, -20 -84', '42 -120, 68 -130'],
      look: 0.8,
    }),
  ),
  at({ x: 438, y: 430, size: 1.2 }, canting()),
  at({ x: 120, y: 566, size: 1.1 }, [
    lit(box(-46, -34, 92, 34, 8), brick.main, brick.deep, 5),
    path(oval(0, -42, 50, 12), ink),
    path(oval(0, -44, 42, 8), '#D98A45'),
  ]),
]

const silver = (w, h) => [
  room(w, h, { wall: ['#C8DDE6', '#A9C4D2'], floor: 600 }),
  at({ x: 640, y: 60 }, window(200, 170, { frame: wood.deep, view: outside.bay(200, 170) })),
  at({ x: 50, y: 190 }, board(210)),
  [86, 150, 214].map((x, i) =>
    at(
      { x, y: 190, size: 0.62 },
      ring({
        metal: i === 1 ? yellow.soft : undefined,
        shade: i === 1 ? yellow.main : undefined,
        gem: [red.soft, green.soft, blue.soft][i],
        gemShade: [red.main, green.main, blue.light][i],
      }),
    ),
  ),
  at(
    { x: 320, y: 640, size: 2.15 },
    person({
      hat: 'udeng',
      hatColours: [blue.main, blue.dark],
      skin: 'tan',
      glasses: true,
      top: linen,
      arms: ['-40 -112, -16 -94', '40 -112, 30 -96'],
      look: 0.3,
    }),
  ),
  table(-10, 910, 444, 600),
  at({ x: 620, y: 480, size: 2 }, path(oval(0, 2, 56, 8), '#3B2A2A', 0.2), ring()),
  [
    [700, 190, 22],
    [520, 250, 15],
    [728, 330, 13],
  ].map(([x, y, r]) => at({ x, y }, spark(r, white))),
  at({ x: 190, y: 500, turn: -8 }, [
    line('M-70 0H30', wood.main, 17),
    lit(box(30, -30, 34, 60, 6), stone.main, stone.deep, 5),
  ]),
  at(
    { x: 410, y: 500, turn: 20 },
    line('M-50 -10L50 14M-50 14L50 -12', stone.dark, 9),
    line('M-60 -14L-20 -4M-60 18L-20 5', red.main, 13),
  ),
]

const potting = (w, h) => [
  room(w, h, { wall: ['#EFD9CB', '#DFBFAC'], floor: 480, ground: ['#C9A48C', '#B08A72'] }),
  at({ x: 60, y: 160 }, board(250)),
  ['jar', 'bowl', 'vase'].map((shape, i) =>
    at(
      { x: 110 + i * 78, y: 160, size: 0.86 },
      pottery({
        shape,
        colour: [blue.light, yellow.main, brick.main][i],
        shade: [blue.main, yellow.deep, brick.deep][i],
      }),
    ),
  ),
  at({ x: 60, y: 320 }, board(250)),
  ['vase', 'jar', 'bowl'].map((shape, i) =>
    at(
      { x: 106 + i * 80, y: 320, size: 0.86 },
      pottery({
        shape,
        colour: [red.soft, cream, green.main][i],
        shade: [red.main, sand.pale, green.deep][i],
        band: i === 1 ? blue.main : white,
      }),
    ),
  ),
  at({ x: 650, y: 70 }, window(190, 180, { view: outside.volcano(190, 180) })),
  at(
    { x: 480, y: 560, size: 2.3 },
    person({
      hair: 'bob',
      skin: 'light',
      stance: 'bench',
      top: blue,
      below: khaki,
      arms: ['-30 -120, -12 -112', '30 -120, 12 -112'],
    }),
  ),
  at({ x: 480, y: 590, size: 1.62 }, potterWheel()),
  [-1, 1].map((side) => [
    line(
      `M${480 + side * 62} 330Q${480 + side * 146} 390 ${480 + side * 84} 414`,
      side < 0 ? blue.main : blue.deep,
      34,
    ),
    line(
      `M${480 + side * 112} 398Q${480 + side * 100} 414 ${480 + side * 72} 410`,
      side < 0 ? skins.light.main : skins.light.shade,
      26,
    ),
    path(oval(480 + side * 64, 408, 15, 20), side < 0 ? skins.light.main : skins.light.shade),
  ]),
]

const kiteMaking = (w, h) => [
  nature.sky(w, 420, 'day'),
  at({ x: 130, y: 100, size: 1.2 }, nature.cloud()),
  at({ x: 790, y: 150, size: 1.3 }, nature.cloud()),
  at(
    { x: 720, y: 90, size: 0.5, turn: 14 },
    kite({ kind: 'layangan', colours: [yellow.main, red.soft, green.main] }),
  ),
  nature.hill('-20 400, 200 370, 460 404, 700 366, 920 396', h, green.soft),
  nature.hill('-20 470, 240 450, 560 474, 920 452', h, green.main),
  at(
    { x: 200, y: 566, size: 1.85 },
    shadow(44),
    person({
      hat: 'udeng',
      hatColours: [red.main, red.dark],
      skin: 'tan',
      top: linen,
      bottom: 'sarong',
      below: blue,
      arms: ['-31 -112, -28 -84', '44 -124, 74 -118'],
      look: 0.7,
      mood: 'laugh',
    }),
  ),
  at(
    { x: 706, y: 570, size: 1.45 },
    shadow(44),
    person({
      hair: 'swept',
      skin: 'warm',
      top: yellow,
      bottom: 'shorts',
      below: denim,
      arms: ['-46 -142, -84 -164', '31 -112, 28 -84'],
      look: -0.7,
      mood: 'laugh',
    }),
  ),
  at({ x: 458, y: 330, size: 2.1 }, kite({ colours: [red.main, white, blue.dark] })),
  [
    [400, 588, 7],
    [470, 578, -5],
  ].map(([x, y, turn]) =>
    at({ x, y, turn }, line('M-90 0H90', sand.main, 9), line('M-30 0v0M30 0v0', sand.dark, 9)),
  ),
]

const weaving = (w, h) => [
  room(w, h, { wall: ['#E3E9CF', '#CBD7AC'], floor: 470, ground: [sand.main, sand.deep] }),
  row(8, 60, 860, (x) => line(`M${x} 0V470`, '#C3D19F', 9)),
  at({ x: 130, y: 0 }, lamp({ drop: 70, woven: true, size: 1.3, colour: sand.main, shade: sand.deep })),
  at({ x: 300, y: 0 }, lamp({ drop: 130, woven: true, colour: sand.pale, shade: sand.deep })),
  at({ x: 770, y: 0 }, lamp({ drop: 90, woven: true, size: 1.5, colour: sand.main, shade: sand.deep })),
  at({ x: 130, y: 520, size: 1.7 }, woven({ tall: 96 })),
  at({ x: 760, y: 500, size: 1.6 }, woven({ tall: 70, colour: wood.light, shade: wood.main })),
  at({ x: 840, y: 560, size: 1.4 }, woven({ tall: 50 })),
  at(
    { x: 460, y: 570, size: 2.3 },
    shadow(60),
    person({
      hat: 'hijab',
      hatColours: green,
      stance: 'ground',
      top: yellow,
      bottom: 'trousers',
      below: khaki,
      arms: ['-44 -108, -38 -74', '44 -108, 38 -74'],
      look: 0.1,
    }),
  ),
  at({ x: 460, y: 556, size: 1.9 }, woven({ tall: 56 })),
  [-46, -22, 4, 30, 52].map((x, i) =>
    line(
      `M${460 + x} 440Q${460 + x * 1.5} ${428 - (i % 2) * 8} ${460 + x * 2.1} ${424 - (i % 2) * 12}`,
      sand.deep,
      7,
    ),
  ),
  [-1, 1].map((side) => path(oval(460 + side * 88, 452, 17), skins.warm.main)),
]

const scents = (w, h) => [
  room(w, h, { wall: ['#F8D9DB', '#EFBFC6'], floor: 600 }),
  at({ x: 80, y: 130 }, board(300, white, mist)),
  [0, 1, 2, 3, 4].map((i) =>
    at(
      { x: 112 + i * 59, y: 130, size: 0.9 },
      flask({
        liquid: [yellow.soft, red.soft, green.soft, blue.soft, brick.light][i],
        shade: [yellow.main, red.main, green.main, blue.light, brick.main][i],
      }),
    ),
  ),
  at({ x: 620, y: 60 }, window(210, 190, { frame: white, view: outside.hedge(210, 190) })),
  table(-10, 910, 440, 600, { colour: white, shade: mist, edge: '#F4FAFD' }),
  at({ x: 450, y: 500, size: 2.9 }, path(oval(4, 0, 44, 6), '#3B2A2A', 0.12), perfume()),
  at({ x: 236, y: 510, size: 1.5 }, perfume({ liquid: yellow.pale, shade: yellow.main })),
  at({ x: 690, y: 500, size: 1.5 }, flask({ liquid: green.soft, shade: green.main, tall: 100 })),
  [
    [120, 530, 2.6, white],
    [330, 560, 2, '#F9B9B0'],
    [590, 556, 2.4, white],
    [800, 540, 3, '#F9B9B0'],
    [60, 570, 1.8, '#F9B9B0'],
  ].map(([x, y, size, colour]) => [
    at({ x: x + 16, y: y + 6, turn: 70, size: size * 0.36 }, nature.leaf()),
    at({ x, y, size }, nature.flower({ colour })),
  ]),
  at({ x: 548, y: 178, turn: 28 }, [
    path(box(-6, 40, 12, 76, 5), '#EAF5FA'),
    path(box(-4, 76, 8, 38, 4), red.soft),
    path('M-5 114H5L0 136Z', '#EAF5FA'),
    lit(soft('0 -12, 15 8, 11 42, -11 42, -15 8'), red.main, red.deep, 4),
  ]),
  path('M484 312q-10 17 0 21q10 -4 0 -21Z', red.soft),
]

const townWall = (w, h) => [
  path(box(0, 0, w, h), '#E9E2D6'),
  within(box(0, 0, w, 470), [
    path(box(0, 0, w, 470), blue.main),
    path(oval(200, 150, 190), yellow.main),
    path(oval(200, 150, 130), yellow.soft),
    path(soft('-60 470, 0 330, 150 270, 320 330, 420 470, 300 520, 0 520'), red.main),
    path(soft('330 520, 400 340, 560 260, 760 330, 940 260, 980 520'), green.main),
    path(soft('480 520, 600 400, 760 420, 960 360, 980 520'), yellow.main),
    at({ x: 560, y: 236, size: 2.2 }, [
      path(soft('-84 -10, -60 -60, 0 -78, 60 -60, 84 -10, 60 44, 0 64, -60 44'), red.deep),
      [-1, 1].map((side) => [
        path(oval(side * 34, -18, 23), white),
        path(oval(side * 34, -18, 12), ink),
        path(
          `M${side * 12} -48Q${side * 40} -66 ${side * 66} -36Q${side * 40} -46 ${side * 12} -48Z`,
          yellow.main,
        ),
      ]),
      path(soft('-16 4, 0 -6, 16 4, 0 18'), yellow.main),
      path('M-46 24Q0 38 46 24L40 48Q0 62 -40 48Z', white),
      line('M-26 30V52M-8 33V56M10 33V56M28 30V52', red.deep, 3),
      [-1, 1].map((side) => path(`M${side * 38} 26L${side * 50} 0L${side * 54} 28Z`, white)),
    ]),
  ]),
  path(box(0, 462, w, 16), stone.main),
  path(box(0, 478, w, 130), '#C9BDB4'),
  path(box(180, 150, 10, 400), wood.light),
  path(box(270, 150, 10, 400), wood.light),
  times(9, (i) => path(box(180, 176 + i * 42, 100, 8), wood.main)),
  at(
    { x: 230, y: 430, size: 1.4 },
    person({
      hat: 'cap',
      hatColours: red,
      skin: 'deep',
      top: ivory,
      below: denim,
      arms: ['-31 -112, -28 -84', '44 -132, 66 -152'],
      look: 0.7,
    }),
  ),
  at({ x: 326, y: 214 }, [line('M0 6L30 -18', wood.deep, 9), path(oval(36, -24, 15, 10), red.main)]),
  at(
    { x: 690, y: 566, size: 1.35 },
    shadow(44),
    person({
      hair: 'long',
      skin: 'light',
      top: rose,
      below: denim,
      pose: 'point',
      pack: yellow,
      look: -0.4,
      mood: 'wonder',
    }),
  ),
  at(
    { x: 826, y: 572, size: 1.35 },
    shadow(44),
    person({
      hair: 'swept',
      skin: 'tan',
      top: green,
      bottom: 'shorts',
      below: khaki,
      pose: 'hips',
      look: -0.7,
      mood: 'laugh',
    }),
  ),
]

export default {
  'experiences/batik-workshop.webp': photo(batikWorkshop),
  'experiences/silver-jewellery.webp': photo(silver),
  'experiences/pottery.webp': photo(potting),
  'experiences/kite-making.webp': photo(kiteMaking),
  'experiences/bamboo-craft.webp': photo(weaving),
  'experiences/perfume-making.webp': photo(scents),
  'experiences/street-art-tour.webp': photo(townWall),
}
