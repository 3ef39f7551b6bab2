import { at, box, line, lit, oval, path, points, ridge, soft, within } from '../kit/core.mjs'
import { pot, wateringCan } from '../kit/garden.mjs'
import * as nature from '../kit/nature.mjs'
import {
  blue,
  brick,
  denim,
  green,
  hair,
  ivory,
  khaki,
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
import { bust, person } from '../kit/people.mjs'
import { meru, shadow } from '../kit/places.mjs'
import { helmet, horse, quadbike } from '../kit/riding.mjs'
import { bubble, camera, heart, pin } from '../kit/things.mjs'

const surfing = (w, h) => {
  const face = 'M-4 104C20 100 34 70 52 48C72 24 108 22 132 40V132H-4Z'
  return [
    nature.sky(w, h, ['#3FA9E0', '#A6DCF5', '#FFE9BF']),
    nature.sun(30, 32, 12),
    path(ridge('-4 82, 132 82', h), blue.light),
    path(face, '#23A0CF'),
    within(face, [
      path('M40 70C60 40 96 40 134 60V84C100 58 66 62 28 100Z', '#5CC3E0', 0.8),
      path('M16 108C50 84 92 76 134 92V104C92 92 52 98 10 122Z', '#8BD9EC', 0.7),
    ]),
    path(
      'M132 20C108 8 70 12 50 40C44 48 38 58 34 68C42 62 48 64 50 58C56 62 60 54 62 50C70 54 72 44 78 42C86 46 92 38 98 38C108 42 118 38 132 46Z',
      white,
    ),
    path('M132 34C112 24 84 24 66 40C82 34 108 32 132 46Z', '#CFEAF5'),
    at({ x: 74, y: 98, turn: -12 }, [
      lit('M-36 -1C-20 -7 18 -8 38 -6C24 3 -14 8 -36 -1Z', yellow.main, yellow.deep, 1.5),
      at(
        { x: 0, y: -2, size: 0.32 },
        person({
          hair: 'curly',
          skin: 'tan',
          arms: ['-46 -134, -76 -126', '46 -140, 76 -152'],
          legs: ['-30 -42, -30 -7', '34 -46, 32 -7'],
          top: red,
          bottom: 'shorts',
          below: denim,
          shoes: 'none',
          mood: 'laugh',
        }),
      ),
    ]),
    path('M-4 112C14 104 26 114 42 110C58 106 70 116 88 112C104 108 118 116 132 110V132H-4Z', blue.main),
    path(
      'M-4 112C14 104 26 114 42 110C58 106 70 116 88 112C104 108 118 116 132 110V114C118 120 104 112 88 116C70 120 58 110 42 114C26 118 14 108 -4 116Z',
      mist,
    ),
  ]
}

const mat = (x, y, r, colour) =>
  path(`M${x - r} ${y - 4}H${x + r}L${x + r + 5} ${y + 5}H${x - r - 5}Z`, colour)

const student = (x, who, colour) => [
  mat(x, 101, 13, colour),
  at({ x, y: 102, size: 0.25 }, person({ ...who, ...treePose })),
]

const treePose = {
  arms: ['-34 -178, -3 -222', '34 -178, 3 -222'],
  legs: ['-46 -56, -4 -46', '9 -42, 8 -7'],
  bottom: 'trousers',
  shoes: 'none',
}

const yoga = (w, h) => [
  nature.sky(w, 84, ['#F49C8A', '#FFC79C', '#FFEBC4']),
  nature.sun(64, 44, 21, { colour: '#FFD264' }),
  at({ x: 20, y: 78, size: 0.42 }, nature.volcano({ colour: '#A9B4CC', shade: '#93A3C0' })),
  nature.hill('-4 70, 30 74, 70 70, 104 70, 132 62', 84, '#8DB59A'),
  nature.sea(w, 74, 96, { colours: ['#F9D6AE', '#8CCBE0'], glints: 8 }),
  path(box(0, 90, w, h - 90), wood.light),
  [97, 106, 117].map((y) => path(box(0, y, w, 1.2), wood.main)),
  student(23, { hat: 'hijab', hatColours: blue, top: ivory, below: denim }, green.main),
  student(105, { hair: 'short', skin: 'tan', top: yellow, below: khaki }, red.main),
  mat(64, 118, 27, blue.main),
  at(
    { x: 64, y: 119, size: 0.44 },
    person({ hair: 'bun', skin: 'light', top: rose, below: denim, ...treePose }),
  ),
]

// Water thrown up to the right of a wheel.
const spray = [
  line('M-2 2Q0 -12 7 -19M4 2Q8 -8 17 -12M8 4Q14 -1 23 -2', white, 4),
  [
    [-6, 3, 6],
    [3, 1, 7],
    [12, 4, 6],
  ].map(([x, y, r]) => path(oval(x, y, r), white)),
  [
    [11, -25, 2],
    [22, -16, 1.6],
  ].map(([x, y, r]) => path(oval(x, y, r), white)),
]

const jungleTour = (w, h) => {
  const fall = 'M20 24C28 19 44 19 52 24L57 92H15Z'
  return [
    nature.sky(w, h, ['#5DB7E4', '#D9F0FB']),
    nature.hill('-4 22, 16 20, 36 26, 58 20, 90 34, 132 28', h, green.deep),
    path(fall, '#A9DDF0'),
    within(
      fall,
      [21, 31, 42].map((x, i) => path(box(x, 10, [5, 7, 4][i], 90, 2), white, [0.8, 1, 0.7][i])),
    ),
    path(soft('-8 28, 10 22, 21 26, 18 50, 22 70, 14 96, -8 96', { tension: 0.7 }), green.dark),
    path(soft('52 24, 70 20, 100 32, 136 30, 136 96, 58 96, 52 74, 56 50', { tension: 0.7 }), green.dark),
    at({ x: 116, y: 86, size: 0.54 }, nature.palm({ height: 118, lean: -12 })),
    [
      [4, 92, 0.46],
      [74, 90, 0.4],
      [112, 94, 0.66],
    ].map(([x, y, size]) => at({ x, y, size }, nature.bush({ colour: green.deep, shade: green.night }))),
    nature.sea(w, 88, h, { colours: ['#8BD9EC', '#23A0CF'], glints: 10 }),
    [14, 24, 36, 48, 57].map((x, i) => path(oval(x, 90, 8, 4 + (i % 2) * 2), white)),
    at(
      { x: 76, y: 117, size: 0.6 },
      quadbike({
        rider: at(
          { size: 0.72 },
          person({
            skin: 'tan',
            mood: 'laugh',
            top: yellow,
            below: denim,
            arms: ['-44 -122, -48 -114', '44 -122, 48 -114'],
            legs: ['-34 -56, -34 -30', '34 -56, 34 -30'],
          }),
          at({ y: -174, size: 0.62 }, helmet({ colour: blue.main, shade: blue.deep })),
        ),
      }),
    ),
    at({ x: 40, y: 117, size: 0.8, flip: true }, spray),
    at({ x: 107, y: 117, size: 0.8 }, spray),
    path(ridge('-4 119, 30 122, 76 118, 108 122, 132 119', h), '#1C8FC4'),
    at({ x: 2, y: 134, size: 0.44, turn: 14 }, nature.leaves()),
  ]
}

const hanging = (colour) => [
  line('M0 -60L-13 0M0 -60L13 0', wood.light, 1.6),
  [-15, -6, 5, 15].map((x, i) => [
    line(`M${x * 0.7} 2Q${x * 1.5} 10 ${x * 1.3} ${24 + (i % 2) * 10}`, green.deep, 2),
    [12, 20, 28].slice(0, 2 + (i % 2)).map((y) => path(oval(x * 1.35, y, 4.4, 3.4), green.main)),
  ]),
  lit('M-15 -2H15Q14 14 0 14Q-14 14 -15 -2Z', colour.main, colour.deep, 2.5),
  [-10, 0, 10].map((x) => path(oval(x, -4, 7, 5), x ? green.main : green.deep)),
]

const careForPlants = (w, h) => [
  path(box(0, 0, w, h), '#CDEAF8'),
  nature.hill('-4 66, 40 56, 90 64, 132 50', h, green.pale),
  nature.hill('-4 84, 50 78, 132 82', h, green.soft),
  [20, 63, 106].map((x) => path(box(x, 0, 3, h), white)),
  path(box(0, 38, w, 3), white),
  at({ x: 42, y: 24, size: 0.62 }, hanging(red)),
  at(
    { x: 90, y: 158, size: 0.6 },
    person({
      hair: 'bun',
      hairColour: hair.grey,
      glasses: true,
      skin: 'warm',
      top: yellow,
      look: -0.6,
      arms: ['-40 -146, -62 -150', '32 -112, 20 -92'],
    }),
  ),
  path(box(0, 106, w, 22), wood.light),
  path(box(0, 106, w, 4), sand.pale),
  at({ x: 33, y: 118, size: 0.52 }, pot()),
  at({ x: 54, y: 71, size: 0.42 }, wateringCan({ tilt: 16 })),
  path(oval(53, 69, 4), skins.warm.main),
  at({ x: 107, y: 121, size: 0.4 }, pot({ plant: 'caladium', clay: blue })),
]

// White words stand over the upper 250 points, so the sky is deep there and everything happens below.
const beachRide = (w, h) => {
  const shore = '-10 372, 90 362, 220 374, 400 356'
  const lower = (lift) => points(shore).map(([x, y]) => [x, y + lift])
  const night = {
    colour: '#3B2F5C',
    shade: '#2E264C',
    dark: '#241E3F',
    trunk: '#3B2F5C',
    bark: '#2E264C',
    nuts: false,
  }
  return [
    nature.sky(w, 316, ['#101B45', '#17224F', '#2A3166', '#4C427B', '#84507F', '#DB7A7C', '#FFB98C']),
    nature.stars(w, 150, 34, 7),
    nature.sun(84, 296, 27, { colour: '#FFD98F', halo: '#FFD9A8' }),
    at({ x: 296, y: 314, size: 0.56 }, nature.volcano({ colour: '#7A4F82', shade: '#694577' })),
    nature.hill('160 316, 230 302, 310 306, 400 290', 318, '#5B3F72'),
    nature.sea(w, 312, 384, { colours: ['#F19A86', '#8A5A83', '#4F4A80'], glint: '#FFE0A8', glints: 22 }),
    [20, 34, 25, 15, 9].map((r, i) => line(`M${84 - r} ${318 + i * 9}h${r * 2}`, '#FFD98F', 3, 0.75)),
    path(ridge(lower(-5), h), '#E9C4C4'),
    path(ridge(shore, h), '#7B5A78'),
    path(ridge(lower(9), h), '#5F4768'),
    at({ x: 372, y: 392, size: 0.8 }, nature.palm({ ...night, height: 200, lean: -22 })),
    at({ x: 206, y: 412, size: 0.86 }, [
      at({ x: 8, y: 2 }, shadow(90, 0.4, '#14204A')),
      horse({
        rider: at(
          { x: 8, y: -42, size: 0.8 },
          person({
            hair: 'long',
            skin: 'tan',
            top: yellow,
            below: denim,
            look: -0.8,
            mood: 'laugh',
            arms: ['-34 -118, -44 -106', '28 -116, -20 -104'],
            legs: ['-24 -50, -18 -24', '-16 -50, -8 -24'],
          }),
        ),
      }),
    ]),
    at({ x: 14, y: 438, size: 0.7, turn: 10 }, nature.leaves({ colours: ['#4A3B66', '#3B2F5C', '#2E264C'] })),
  ]
}

const together = (w, h) => [
  nature.pool(
    w,
    h - 4,
    yellow.pale,
    at({ x: 92, y: 32, size: 0.6 }, nature.bird()),
    at({ x: 106, y: 22, size: 0.45 }, nature.bird()),
    path(ridge('-10 88, 60 78, 130 88, 230 74', h), green.soft),
    path(ridge('-10 108, 90 100, 230 104', h), green.main),
  ),
  at({ x: 32, y: 106, size: 0.46 }, nature.palm({ height: 112, lean: 6 })),
  at({ x: 186, y: 106, size: 0.56 }, meru({ tiers: 4 })),
  at({ x: 110, y: 112 }, shadow(15), at({ size: 1.56 }, pin())),
  at(
    { x: 68, y: 122, size: 0.46 },
    shadow(42),
    person({
      hat: 'udeng',
      hatColours: [brick.main, brick.dark],
      skin: 'tan',
      mood: 'laugh',
      top: linen,
      bottom: 'sarong',
      below: blue,
      pose: 'hips',
      look: 0.5,
    }),
  ),
  at(
    { x: 150, y: 122, size: 0.46 },
    shadow(42),
    person({
      hair: 'long',
      skin: 'light',
      top: green,
      bottom: 'shorts',
      below: khaki,
      look: -0.7,
      pose: 'hold',
      holding: at({ y: -4, size: 0.56 }, camera()),
    }),
  ),
]

const videoCall = (w, h) => {
  const screen = box(58, 18, 104, 70, 4)
  return [
    nature.pool(w, h - 4, blue.pale, path(ridge('-10 104, 110 98, 230 104', h), blue.soft)),
    path(box(52, 12, 116, 84, 8), denim.deep),
    path(screen, yellow.soft),
    within(screen, [
      path(oval(104, 66, 46), yellow.pale),
      at({ x: 100, y: 50, size: 0.42 }, bust({ hair: 'bob', skin: 'warm', top: red, mood: 'laugh' })),
      path(box(134, 60, 24, 24, 4), white),
      within(box(135.5, 61.5, 21, 21, 3), [
        path(box(130, 60, 30, 30), green.soft),
        at({ x: 146, y: 73, size: 0.15 }, bust({ hair: 'curly', skin: 'deep', top: blue })),
      ]),
    ]),
    lit('M46 96H174L182 107Q183 112 178 112H42Q37 112 38 107Z', mist, blue.soft, 2),
    path(box(94, 96, 32, 4, 2), blue.soft),
    at({ x: 28, y: 118, size: 0.56 }, pot({ plant: 'lidah', clay: brick })),
    at(
      { x: 178, y: 36, size: 0.62 },
      bubble({ colour: blue.main, dots: '' }),
      at({ y: -3, size: 0.9 }, heart({ colour: white, shade: mist })),
    ),
  ]
}

export default {
  'surfing.png': [128, 128, surfing],
  'yoga.png': [128, 128, yoga],
  'quadbike.png': [128, 128, jungleTour],
  'caring_plants.png': [128, 128, careForPlants],
  'on_the_spot.png': [220, 130, together],
  'online_virtual.png': [220, 130, videoCall],
  'horse_riding.png': [390, 430, beachRide],
}
