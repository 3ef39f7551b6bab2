// Experiences with food: cooking, drinks, markets and gardens.

import { at, box, glow, line, lit, oval, path, ridge, soft, times } from '../kit/core.mjs'
import { flask } from '../kit/craft.mjs'
import { bulbs } from '../kit/festive.mjs'
import {
  apron,
  beans,
  chillies,
  cup,
  dripper,
  glass,
  greens,
  grill,
  kettle,
  lime,
  mortar,
  root,
} from '../kit/kitchen.mjs'
import * as nature from '../kit/nature.mjs'
import {
  blue,
  brick,
  cream,
  denim,
  green,
  ink,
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
import { shadow, stall, towers } from '../kit/places.mjs'
import { board, lamp, room, steam, table, window } from '../kit/rooms.mjs'
import { plate } from '../kit/things.mjs'
import { bee } from '../kit/wild.mjs'

/** A kitchen open to the rice fields. */
const cooking = (w, _h) => [
  nature.sky(w, 240, ['#8CCFF2', '#E4F4FB']),
  at({ x: 640, y: 230, size: 1.1 }, nature.volcano({ colour: '#A5CBD3', shade: '#8FBAC6' })),
  nature.terraces(w, 210, 480, { steps: 5, sway: 10 }),
  [20, 846].map((x) => lit(box(x, -10, 34, 480), wood.main, wood.deep, 7)),
  path('M-10 -10H910V54Q450 96 -10 54Z', wood.deep),
  row(19, 0, 900, (x) => path(`M${x - 24} 40h48l-8 44h-32Z`, sand.deep)),
  row(18, 24, 876, (x) => path(`M${x - 24} 40h48l-8 36h-32Z`, sand.main)),
  at(
    { x: 300, y: 640, size: 2.05 },
    person({
      hat: 'udeng',
      hatColours: [red.main, red.dark],
      skin: 'tan',
      top: linen,
      arms: ['-40 -114, -14 -96', '44 -116, 48 -92'],
      mood: 'laugh',
      look: 0.5,
    }),
    apron({ colour: yellow.main, shade: yellow.deep }),
  ),
  at(
    { x: 600, y: 640, size: 2.05 },
    person({
      hair: 'long',
      skin: 'light',
      top: blue,
      arms: ['-40 -112, -30 -90', '40 -112, 22 -94'],
      look: -0.5,
    }),
    apron(),
  ),
  table(-10, 910, 470, 600),
  at({ x: 320, y: 512, size: 1.3 }, mortar()),
  at({ x: 500, y: 520, size: 1.5 }, plate({ dish: 'tumpeng', colour: green.main, shade: green.deep })),
  at({ x: 680, y: 512, size: 1.2 }, chillies()),
  at({ x: 150, y: 518, size: 1.2 }, root({ colour: yellow.main, shade: yellow.deep })),
  at({ x: 792, y: 518, size: 1.4 }, lime()),
  at({ x: 60, y: 520, size: 1.3 }, greens()),
  at({ x: 850, y: 522, size: 1.3 }, lime()),
]

const coffee = (w, h) => [
  room(w, h, { wall: ['#E7D3BF', '#CDB096'], floor: 600 }),
  at(
    { x: 60, y: 60 },
    window(240, 190, {
      frame: wood.deep,
      view: [
        nature.sky(240, 190, ['#F7B98C', '#FFE9BE']),
        at({ x: 140, y: 160, size: 1 }, nature.volcano({ colour: '#B58C8A', shade: '#A27A7C' })),
        path(ridge('-10 156, 100 144, 260 158', 190), green.deep),
      ],
    }),
  ),
  at({ x: 640, y: 140 }, board(220, wood.deep, wood.dark)),
  [0, 1, 2].map((i) =>
    at({ x: 674 + i * 74, y: 140 }, [
      lit(
        box(-24, -64, 48, 64, 5),
        [brick.main, green.deep, blue.dark][i],
        [brick.deep, green.dark, blue.night][i],
        5,
      ),
      path(box(-15, -44, 30, 22, 3), cream),
      path(oval(0, -33, 6, 8), '#7A4A2C'),
    ]),
  ),
  table(-10, 910, 450, 600, { colour: wood.main, shade: wood.deep, edge: wood.light }),
  at({ x: 420, y: 512, size: 1.95 }, dripper()),
  line('M428 196Q424 216 424 230', '#7A4A2C', 7),
  at({ x: 430, y: 188, size: 1.42 }, kettle()),
  at({ x: 670, y: 530, size: 1.5 }, cup({ foam: cream }), at({ y: -64 }, steam())),
  at({ x: 190, y: 530, size: 1.5 }, cup({ colour: blue.light, shade: blue.main })),
  at({ x: 196, y: 434, size: 1.1 }, steam()),
  at({ x: 820, y: 560, size: 1 }, beans()),
  at({ x: 60, y: 580, size: 0.9 }, beans()),
]

const jug = () => [
  line('M-40 -70Q-76 -66 -70 -30Q-64 -14 -40 -18', stone.main, 10),
  lit('M-44 0L-38 -84L-42 -100H30L50 -108L38 -78L44 0Z', stone.light, stone.main, 9),
]

/** A cup seen from above, so that the leaf drawn in the milk shows. */
const latte = (colour, shade) => [
  path(oval(0, 8, 92, 40), shade),
  path(oval(0, 2, 92, 40), colour),
  line('M54 -6Q106 -16 98 10Q88 26 52 14', shade, 11),
  path(oval(0, -6, 62, 28), shade),
  path(oval(0, -9, 60, 27), white),
  path(oval(0, -8, 53, 22), '#A8683C'),
  [0, 1, 2].map((i) =>
    path(
      soft(`0 ${-22 + i * 7}, ${18 + i * 8} ${-19 + i * 8}, 0 ${-14 + i * 8}, ${-18 - i * 8} ${-19 + i * 8}`),
      cream,
    ),
  ),
  line('M0 -26V11', '#A8683C', 3),
]

/** Two at the counter, each with a jug of milk. */
const latteArt = (w, h) => [
  room(w, h, { wall: ['#CFE0E4', '#A9C4CC'], floor: 600 }),
  at(
    { x: 345, y: 50 },
    window(210, 180, {
      view: [
        nature.sky(210, 180, ['#8CCFF2', '#F4FAFD']),
        row(4, 0, 210, (x, i) => at({ x, y: 190, size: 1.4 + (i % 2) * 0.5 }, nature.leaves())),
      ],
    }),
  ),
  [60, 840].map((x) => at({ x }, lamp({ drop: 90, colour: red.main, shade: red.deep }))),
  at(
    { x: 270, y: 660, size: 2.15 },
    person({
      hat: 'hijab',
      hatColours: rose,
      skin: 'light',
      top: denim,
      arms: ['-42 -114, -38 -90', '44 -120, 50 -112'],
      look: 0.5,
    }),
    apron({ colour: yellow.main, shade: yellow.deep }),
  ),
  at(
    { x: 640, y: 660, size: 2.15 },
    person({
      hair: 'curly',
      skin: 'deep',
      top: green,
      arms: ['-44 -120, -50 -112', '42 -114, 38 -90'],
      mood: 'laugh',
      look: -0.5,
    }),
    apron(),
  ),
  table(-10, 910, 450, 600, { colour: wood.main, shade: wood.deep, edge: wood.light }),
  at({ x: 392, y: 420, size: 0.62, turn: 24 }, jug()),
  at({ x: 518, y: 420, size: 0.62, turn: -24, flip: true }, jug()),
  at({ x: 290, y: 530, size: 1.25 }, latte(blue.light, blue.main)),
  at({ x: 610, y: 530, size: 1.25 }, latte(white, mist)),
  at({ x: 60, y: 570, size: 1 }, beans()),
  at({ x: 850, y: 570, size: 1 }, beans()),
]

/** The keeper behind the counter of a stall. */
const keeper = (who) => at({ y: -24, size: 0.28 }, bust({ mood: 'laugh', ...who }))

const nightMarket = (w, _h) => [
  nature.sky(w, 420, ['#14204A', '#2B2F6E', '#5A4684']),
  nature.stars(w, 130, 34, 3),
  at(
    { x: 0, y: 420 },
    towers(900, { colour: '#3C4A8E', shade: '#343F80', heights: [120, 180, 90, 150, 210, 130, 170, 100] }),
  ),
  at({ x: -10, y: 60 }, bulbs(460, { sag: 46, size: 1.7, n: 13 })),
  at({ x: 450, y: 60 }, bulbs(460, { sag: 46, size: 1.7, n: 13 })),
  path(box(0, 420, w, 180), '#3A2F5E'),
  glow(450, 360, 420, '#FFB347', 0.35),
  at({ x: 160, y: 500, size: 1.9 }, [
    shadow(66, 0.3),
    stall({
      stripes: [green.main, cream],
      goods: [
        keeper({ hat: 'hijab', hatColours: yellow, top: rose }),
        at({ x: -34, y: -8, size: 0.44 }, plate()),
        at({ x: 34, y: -8, size: 0.44 }, plate({ dish: 'tumpeng' })),
      ],
    }),
  ]),
  at({ x: 746, y: 500, size: 1.9 }, [
    shadow(66, 0.3),
    stall({
      stripes: [blue.main, cream],
      goods: [
        keeper({ hat: 'cap', hatColours: red, skin: 'deep', top: yellow }),
        [
          [-42, yellow.main, yellow.deep],
          [-24, red.soft, red.main],
          [30, green.soft, green.main],
        ].map(([x, drink, shade]) => at({ x, size: 0.3 }, glass({ drink, shade }))),
      ],
    }),
  ]),
  at(
    { x: 450, y: 590, size: 1.7 },
    person({
      hat: 'peci',
      hatColours: [ink, ink],
      skin: 'tan',
      top: red,
      arms: ['-44 -112, -54 -92', '46 -118, 56 -106'],
      mood: 'laugh',
    }),
    apron(),
  ),
  at({ x: 450, y: 590, size: 1.6 }, grill()),
  at({ x: 300, y: 420, size: 1.5, fade: 0.7 }, steam()),
  at({ x: 606, y: 426, size: 1.4, fade: 0.7 }, steam()),
]

const jamu = (w, h) => [
  room(w, h, { wall: ['#DCE8C4', '#BDD09A'], floor: 600 }),
  at(
    { x: 640, y: 70 },
    window(200, 190, {
      view: [
        nature.sky(200, 190, ['#8CCFF2', '#F4FAFD']),
        row(4, 0, 200, (x, i) => at({ x, y: 200, size: 1.5 + (i % 2) * 0.5 }, nature.leaves())),
      ],
    }),
  ),
  at({ x: 70, y: 190 }, board(220)),
  [0, 1, 2, 3].map((i) =>
    at(
      { x: 102 + i * 54, y: 190, size: 0.86 },
      flask({
        liquid: [yellow.main, brick.main, green.main, red.soft][i],
        shade: [yellow.deep, brick.deep, green.deep, red.main][i],
      }),
    ),
  ),
  at(
    { x: 450, y: 660, size: 2.2 },
    person({
      hair: 'bun',
      skin: 'warm',
      top: green,
      pattern: green.pale,
      arms: ['-42 -114, -46 -90', '44 -122, 62 -128'],
      mood: 'laugh',
      sleeves: 0.9,
    }),
  ),
  table(-10, 910, 450, 600),
  [
    [150, yellow.main, yellow.deep],
    [262, '#E8873C', '#C86A28'],
  ].map(([x, liquid, shade]) => at({ x, y: 520, size: 1.9 }, flask({ liquid, shade, tall: 96 }))),
  at({ x: 586, y: 382, size: 0.86, turn: 6 }, glass({ drink: yellow.main, shade: yellow.deep })),
  at({ x: 424, y: 540, size: 1.5 }, root({ colour: '#F0A03C', shade: '#CF7F28', cut: '#FFC23A' })),
  at({ x: 590, y: 536, size: 1.25 }, root()),
  at({ x: 730, y: 520, size: 1.35 }, mortar()),
  at({ x: 846, y: 540, size: 1.4 }, lime()),
]

const honey = (w, h) => [
  nature.sky(w, 380, ['#5AB4E4', '#D9F0FB', '#FFF3D6']),
  nature.sun(140, 96, 34),
  at({ x: 420, y: 100, size: 1.2 }, nature.cloud()),
  nature.hill('-20 350, 200 310, 460 350, 700 306, 920 340', h, green.soft),
  row(5, 60, 860, (x, i) => at({ x, y: 376, size: 1.5 + (i % 2) * 0.4 }, nature.tree())),
  nature.hill('-20 430, 260 410, 560 434, 920 410', h, green.main),
  [
    [170, 520, 1.5, yellow],
    [760, 500, 1.3, blue],
  ].map(([x, y, size, paint]) =>
    at({ x, y, size }, [
      shadow(70),
      [-38, 30].map((dx) => path(box(dx, -14, 9, 16), wood.deep)),
      [0, 1].map((i) => [
        lit(box(-54, -58 - i * 46, 108, 44, 4), paint.main, paint.deep, 6),
        path(box(-16, -44 - i * 46, 32, 9, 4), ink),
      ]),
      lit(box(-62, -116, 124, 15, 5), white, mist, 4),
    ]),
  ),
  at({ x: 450, y: 574, size: 2.1 }, [
    shadow(44),
    person({
      hair: 'bald',
      hat: 'straw',
      hatColours: sand,
      skin: 'tan',
      top: linen,
      below: linen,
      sleeves: 0.95,
      arms: ['-44 -116, -34 -112', '44 -116, 34 -112'],
      mood: 'laugh',
    }),
    path('M-36 -190H36L30 -142Q0 -130 -30 -142Z', white, 0.35),
    at({ y: -104 }, [
      lit(box(-44, -28, 88, 58, 4), wood.light, wood.main, 4),
      path(box(-37, -21, 74, 44, 2), yellow.main),
      times(4, (r) =>
        times(7, (i) => path(oval(-32 + i * 10.6 + (r % 2) * 5, -15 + r * 10.6, 4.2), yellow.deep)),
      ),
      path(soft('-12 22, 0 24, 4 40, 0 50, -5 40'), yellow.main),
      [-1, 1].map((side) => path(oval(side * 44, 2, 8), side < 0 ? skins.tan.main : skins.tan.shade)),
    ]),
  ]),
  [
    [300, 190, 1.5, 0],
    [640, 240, 1.7, -20],
    [590, 120, 1.2, 16],
    [250, 340, 1.2, 20],
    [700, 360, 1.3, -10],
  ].map(([x, y, size, turn], i) => at({ x, y, size, turn, flip: i % 2 === 1 }, bee())),
  row(8, 40, 870, (x, i) =>
    at({ x, y: 566 + (i % 3) * 12, size: 1.5 }, nature.flower({ colour: i % 2 ? white : '#F9B9B0' })),
  ),
]

/** Vegetable beds on a roof between the towers of a city. */
const roofGarden = (w, _h) => [
  nature.sky(w, 420, 'morning'),
  nature.sun(130, 110, 36),
  at({ x: 620, y: 100, size: 1.2 }, nature.cloud()),
  at(
    { x: -20, y: 440 },
    towers(940, {
      colour: '#9DC3DB',
      shade: '#8DB6D1',
      window: '#D9ECF6',
      heights: [190, 260, 150, 230, 300, 180, 250, 140, 280, 200],
    }),
  ),
  path(box(0, 400, w, 200), '#D6C6B6'),
  path(box(0, 392, w, 18), stone.light),
  path(box(0, 410, w, 8), stone.main),
  [
    [80, 480, 0.9],
    [640, 480, 0.9],
  ].map(([x, y, size]) =>
    at({ x, y, size }, [
      row(5, 20, 240, (dx, i) =>
        at(
          { x: dx, y: -54, size: 0.8 + (i % 2) * 0.2 },
          i % 2 ? greens() : nature.leaves({ n: 4, spread: 90 }),
        ),
      ),
      lit(box(0, -58, 260, 58, 5), wood.light, wood.main, 6),
    ]),
  ),
  at({ x: 450, y: 568, size: 1.9 }, [
    shadow(44),
    person({
      hat: 'straw',
      hatColours: sand,
      hair: 'long',
      skin: 'warm',
      top: red,
      below: denim,
      arms: ['-40 -112, -20 -96', '40 -112, 20 -96'],
      mood: 'laugh',
    }),
    at({ y: -98 }, [
      greens(),
      row(4, -24, 24, (x, i) =>
        lit(
          oval(x, -6 - (i % 2) * 9, 10),
          i % 2 ? yellow.main : red.soft,
          i % 2 ? yellow.deep : red.main,
          2.5,
        ),
      ),
      lit('M-42 -2H42L34 28H-34Z', wood.light, wood.main, 4),
    ]),
  ]),
  [
    [150, 590, 1.25],
    [750, 590, 1.25],
  ].map(([x, y, size], k) =>
    at({ x, y, size }, [
      times(4, (i) => [
        line(`M${-60 + i * 42} -40V-100`, green.deep, 5),
        path(oval(-60 + i * 42 - 10, -78, 9), k ? yellow.main : red.main),
        path(oval(-60 + i * 42 + 10, -62, 9), k ? yellow.main : red.main),
        at({ x: -60 + i * 42, y: -92, size: 0.32 }, nature.leaves({ n: 4, spread: 150 })),
      ]),
      lit(box(-90, -46, 190, 46, 5), blue.main, blue.deep, 6),
    ]),
  ),
]

export default {
  'experiences/balinese-cooking.webp': photo(cooking),
  'experiences/coffee-tasting.webp': photo(coffee),
  'experiences/latte-art.webp': photo(latteArt),
  'experiences/night-market-food.webp': photo(nightMarket),
  'experiences/jamu-class.webp': photo(jamu),
  'experiences/honey-farm.webp': photo(honey),
  'experiences/urban-farming.webp': photo(roofGarden),
}
