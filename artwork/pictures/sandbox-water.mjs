// Experiences on, in and under the water.

import { at, glow, line, oval, path, ridge, soft } from '../kit/core.mjs'
import * as nature from '../kit/nature.mjs'
import {
  bubbles,
  coral,
  fish,
  manta,
  net,
  oar,
  phinisi,
  raft,
  rays,
  riverBoat,
  spray,
  surge,
  swimmer,
  turtle,
} from '../kit/ocean.mjs'
import {
  blue,
  denim,
  green,
  ivory,
  linen,
  mist,
  red,
  rose,
  sand,
  skins,
  white,
  wood,
  yellow,
} from '../kit/palette.mjs'
import { person } from '../kit/people.mjs'
import { photo, row } from '../kit/photos.mjs'
import { jukung, shadow } from '../kit/places.mjs'
import { helmet } from '../kit/riding.mjs'
import { surfboard } from '../kit/things.mjs'
import { orangutan } from '../kit/wild.mjs'

/** The first surf lesson is on the sand, where the pupil finds her balance. */
const surfLesson = (w, h) => [
  nature.sky(w, 230, 'day'),
  nature.sun(120, 90, 34),
  at({ x: 470, y: 96, size: 1.3 }, nature.cloud()),
  nature.sea(w, 200, 420, { colours: ['#1C8FD0', '#2FB4D6'], glints: 18 }),
  surge('-20 268, 120 256, 300 270, 520 244, 720 262, 920 250', 440, { colour: '#4FC0DF', thick: 9 }),
  surge('-20 330, 160 338, 380 318, 600 336, 920 316', 440, { colour: '#A5E6E6', thick: 9 }),
  nature.beach('-20 396, 200 374, 460 394, 700 366, 920 380', h, { colour: '#FBE6C2' }),
  at({ x: 228, y: 338, size: 2.2 }, surfboard({ stripe: blue.main })),
  at(
    { x: 300, y: 540, size: 1.9 },
    shadow(44),
    person({
      skin: 'tan',
      hair: 'swept',
      top: yellow,
      bottom: 'shorts',
      below: blue,
      pose: 'offer',
      look: 0.7,
      mood: 'laugh',
      shoes: skins.tan.shade,
    }),
  ),
  path(oval(610, 548, 190, 18), '#2B3A4A', 0.16),
  path(soft('430 536, 500 518, 640 516, 780 528, 800 538, 740 552, 560 556, 470 550'), mist),
  path(soft('430 534, 500 516, 640 514, 780 526, 796 534, 740 544, 560 548, 470 544'), white),
  path('M560 515l24 -1l-6 33l-24 0ZM596 514l12 0l-6 33h-12Z', red.main),
  at(
    { x: 612, y: 538, size: 1.8 },
    person({
      hair: 'bun',
      skin: 'light',
      top: red,
      bottom: 'shorts',
      below: denim,
      arms: ['-48 -132, -78 -134', '48 -132, 78 -142'],
      legs: ['-34 -44, -36 -7', '34 -48, 34 -7'],
      mood: 'laugh',
      shoes: skins.light.shade,
    }),
  ),
  at({ x: 860, y: 620, size: 2 }, nature.leaves()),
]

const deepSky = (w, h, colours = ['#4FC0DF', '#1C8FD0', blue.deep, blue.dark]) => [
  nature.sky(w, h, colours),
  rays(w, h),
]

const garden = (y, plants) =>
  plants.map(([x, size, kind, colour, shade, lift = 0]) =>
    at({ x, y: y - lift, size }, coral({ kind, colour, shade })),
  )

const reef = (w, h) => [
  deepSky(w, h, ['#A5E6E6', '#4FC0DF', '#1C8FD0', blue.main]),
  path(ridge('-20 470, 160 430, 360 480, 560 500, 760 450, 920 410', h), '#1573AE'),
  garden(510, [
    [260, 1.3, 'leafy', '#2E8CBF', '#2480B2'],
    [640, 1.4, 'fan', '#2E8CBF', '#2480B2'],
  ]),
  path(ridge('-20 540, 200 510, 450 560, 700 548, 920 500', h), '#0F5F94'),
  garden(590, [
    [70, 2.5, 'fan', red.soft, red.main, 20],
    [200, 1.6, 'brain', yellow.soft, yellow.main],
    [330, 1.4, 'tubes', rose.main, rose.deep],
    [560, 1.2, 'leafy', green.soft, green.main],
    [700, 1.7, 'brain', red.soft, red.main],
    [840, 2.3, 'tubes', yellow.main, yellow.deep, 10],
  ]),
  at({ x: 400, y: 236, size: 1.8, turn: 10 }, swimmer()),
  at({ x: 660, y: 410, size: 1.3, turn: -12 }, turtle()),
  [
    [150, 330, 1.2],
    [220, 380, 0.9],
    [120, 396, 0.8],
    [500, 480, 0.9],
  ].map(([x, y, size], i) =>
    at({ x, y, size }, fish(i % 2 ? { colour: white, shade: mist, stripe: blue.dark } : {})),
  ),
  at({ x: 590, y: 178, size: 1.4 }, bubbles({ n: 8 })),
]

const mantas = (w, h) => [
  deepSky(w, h, ['#2FA3D8', blue.main, blue.dark, blue.night]),
  at(
    { x: 760, y: 130, size: 0.8, turn: -74, fade: 0.55 },
    manta({ colour: '#0A5C93', belly: '#3C8FC2', shade: '#3284B8' }),
  ),
  at({ x: 440, y: 226, size: 1.6, turn: -66 }, manta()),
  row(9, 90, 300, (x, i) =>
    at(
      { x, y: 430 + Math.sin(i * 1.7) * 34, size: 0.7 },
      fish({ colour: '#8CCBF0', shade: '#4FAEE0', stripe: '#C8E8FF' }),
    ),
  ),
  path(ridge('-20 560, 220 530, 480 576, 740 552, 920 520', h), '#08305A'),
  garden(590, [
    [90, 1.7, 'fan', '#B4607A', '#8A4B6E'],
    [780, 1.9, 'tubes', '#B4607A', '#8A4B6E'],
  ]),
  at(
    { x: 560, y: 458, size: 1.35, turn: -12 },
    swimmer({ tank: true, suit: { main: red.main, deep: red.deep } }),
  ),
  at({ x: 700, y: 400, size: 1.5 }, bubbles({ n: 9 })),
]

const paddlers = [
  [-72, 'deep', { top: yellow, mood: 'laugh', wearing: helmet({ colour: red.main, shade: red.deep }) }],
  [
    0,
    'light',
    { hair: 'bob', top: green, mood: 'laugh', wearing: helmet({ colour: yellow.main, shade: yellow.deep }) },
  ],
  [72, 'tan', { top: ivory, look: 0.4, wearing: helmet({ colour: red.main, shade: red.deep }) }],
]

const rafting = (w, h) => [
  nature.sky(w, 240, ['#8CCFF2', '#E4F4FB']),
  path(ridge('-20 40, 160 70, 300 150, 380 250', 400), green.deep),
  path(ridge('520 250, 600 130, 740 60, 920 30', 400), green.deep),
  path(ridge('180 260, 330 118, 450 108, 570 116, 720 260', 400), '#86A36A'),
  path('M396 116H504L540 330H360Z', '#DFF3FB'),
  [408, 438, 470].map((x) => line(`M${x} 128L${x - 14 + (x - 438) * 0.5} 320`, white, 9)),
  path(ridge('-20 150, 120 170, 260 250, 380 330', 420), green.dark),
  path(ridge('520 330, 660 230, 780 170, 920 150', 420), green.dark),
  [
    [70, 1.7],
    [800, 1.9],
    [200, 1.2],
    [690, 1.1],
  ].map(([x, size], i) => at({ x, y: 330 - (i > 1 ? 0 : 30), size }, nature.tree())),
  surge('-20 318, 140 330, 300 312, 450 326, 620 310, 780 328, 920 312', h, { colour: '#7CCBEA', thick: 10 }),
  surge('-20 400, 100 380, 240 408, 420 386, 600 410, 760 384, 920 404', h, { thick: 12 }),
  at({ x: 450, y: 520, size: 2.05, turn: 5 }, [
    raft({
      colour: blue,
      crew: paddlers.map(([x, skin, who]) =>
        at(
          { x, y: -2, size: 0.82 },
          person({ stance: 'bench', skin, arms: ['-34 -112, -4 -104', '38 -116, 9 -126'], ...who }),
        ),
      ),
    }),
    paddlers.map(([x, skin]) =>
      at({ x, y: -2, size: 0.82 }, [
        at({ x: -3, y: -66, turn: 14, size: 1.12 }, oar({ colour: yellow })),
        [
          [9, -100],
          [-4, -78],
        ].map(([a, b]) => path(oval(a, b, 7), skins[skin].main)),
      ]),
    ),
  ]),
  surge('-20 530, 80 552, 220 516, 360 560, 520 530, 680 566, 800 516, 920 548', h, {
    colour: blue.light,
    thick: 14,
  }),
  at({ x: 176, y: 500 }, spray({ n: 26, wide: 120, high: 120 })),
  at({ x: 740, y: 516 }, spray({ n: 20, wide: 110, high: 90, seed: 9 })),
]

const underSail = (w, h) => [
  nature.sky(w, 440, ['#2B93D1', '#8CCFF2', '#FFEBC4']),
  nature.sun(180, 150, 44),
  at({ x: 760, y: 150, size: 1.4 }, nature.cloud()),
  at({ x: 90, y: 320, size: 1 }, nature.cloud()),
  nature.hill('-20 420, 90 380, 200 412, 300 430', 440, '#8DBFA8'),
  nature.hill('640 430, 760 372, 860 400, 920 380', 440, '#8DBFA8'),
  nature.sea(w, 424, h, { colours: ['#4FC0DF', '#1C8FD0', blue.main], glints: 24 }),
  at({ x: 440, y: 506, size: 1.75 }, phinisi()),
  surge('-20 506, 160 520, 320 504, 500 522, 700 502, 920 520', h, { colour: '#1C8FD0', thick: 8 }),
  [
    [610, 110, 1.4],
    [660, 140, 1],
    [720, 260, 1.2],
  ].map(([x, y, size]) => at({ x, y, size }, nature.bird())),
]

const castingNet = (w, h) => [
  nature.sky(w, 400, ['#7A5A96', '#E8907E', '#FFC68C', '#FFE9BE']),
  glow(640, 370, 260, '#FFF0C0', 0.8),
  nature.sun(640, 340, 52, { colour: '#FFCF5C', halo: '#FFF3CF' }),
  nature.hill('-20 372, 140 330, 320 366, 520 380, 700 360, 920 330', 400, '#9A6F8E'),
  nature.sea(w, 380, h, { colours: ['#F7B58F', '#C07C96', '#6D5590'], glint: '#FFE9BE', glints: 30 }),
  row(6, 396, 540, (y, i) => line(`M${580 - (i % 3) * 20} ${y}h${120 + (i % 3) * 40}`, '#FFE3A0', 6, 0.7)),
  at({ x: 330, y: 500, size: 3 }, [
    path(oval(0, 9, 74, 7), '#3F3468', 0.35),
    jukung({ sail: false, hull: '#F9EBD6', trim: red.main }),
  ]),
  at(
    { x: 300, y: 472, size: 1.55 },
    person({
      hat: 'caping',
      hatColours: sand,
      skin: 'deep',
      top: blue,
      bottom: 'shorts',
      below: denim,
      arms: ['4 -118, 44 -124', '46 -138, 74 -150'],
      legs: ['-20 -44, -28 -7', '18 -46, 18 -7'],
      shoes: skins.deep.shade,
      look: 0.8,
    }),
  ),
  at({ x: 414, y: 240, size: 1.55, turn: 8 }, net()),
]

const riverForest = (w, h) => [
  nature.sky(w, 320, ['#BFE6D8', '#EAF6E4']),
  row(11, 20, 880, (x, i) =>
    at(
      { x, y: 300, size: 2 + (i % 3) * 0.3 },
      nature.tree({ colour: i % 2 ? '#86A878' : '#769A6C', shade: '#6A8C62', trunk: '#7A7A5C' }),
    ),
  ),
  path(ridge('-20 290, 300 276, 620 292, 920 280', 340), green.deep),
  row(8, 40, 860, (x, i) =>
    at(
      { x, y: 312, size: 1.3 + (i % 2) * 0.3 },
      nature.bush({ colour: i % 2 ? green.main : green.deep, shade: green.dark }),
    ),
  ),
  nature.sea(w, 306, h, { colours: ['#9DB48A', '#7F9A6E', '#5E7F5C'], glint: '#DCE8B8', glints: 30 }),
  at(
    { x: 330, y: 444, size: 1.65 },
    riverBoat({
      crew: [
        at(
          { x: -78, y: -8, size: 0.52 },
          person({
            hat: 'straw',
            hatColours: sand,
            hair: 'long',
            top: rose,
            stance: 'bench',
            pose: 'wave',
            mood: 'laugh',
          }),
        ),
        at(
          { x: -20, y: -8, size: 0.52 },
          person({ skin: 'deep', hair: 'curly', top: yellow, stance: 'bench', pose: 'point' }),
        ),
        at(
          { x: 38, y: -8, size: 0.52 },
          person({ hat: 'cap', hatColours: blue, skin: 'tan', top: linen, stance: 'bench', pose: 'rest' }),
        ),
      ],
    }),
  ),
  surge('-20 452, 200 446, 420 456, 640 448, 920 456', h, {
    colour: '#6B8C62',
    foam: '#DCE8B8',
    shade: '#A9C08E',
    thick: 4,
  }),
  line('M930 190C820 176 760 206 640 186', wood.deep, 30),
  line('M930 184C820 170 760 200 644 180', wood.main, 18),
  line('M930 560C820 540 760 566 590 548', wood.deep, 44),
  line('M930 552C820 532 760 558 596 540', wood.main, 28),
  at({ x: 704, y: 540, size: 1.42 }, orangutan()),
  [
    [880, 120, 150, 1.6],
    [650, 190, 200, 0.8],
    [870, 560, -30, 1.5],
    [610, 560, -50, 0.7],
  ].map(([x, y, turn, size]) => at({ x, y, turn, size }, nature.leaves({ n: 4, spread: 90 }))),
]

export default {
  'experiences/surf-lesson.webp': photo(surfLesson),
  'experiences/snorkelling-reef.webp': photo(reef),
  'experiences/manta-diving.webp': photo(mantas),
  'experiences/rafting.webp': photo(rafting),
  'experiences/phinisi-sailing.webp': photo(underSail),
  'experiences/fishing-with-locals.webp': photo(castingNet),
  'experiences/orangutan-boat.webp': photo(riverForest),
}
