// Moods, themes and city areas: one thing each, clear at the size of a stamp. Kasi shows every mood; the ring of
// moods cuts these pictures to a circle.

import { badge } from '../kit/badge.mjs'
import { at, blend, box, line, lit, oval, path, ridge, soft, times, within } from '../kit/core.mjs'
import { gong } from '../kit/craft.mjs'
import { kasi, kasiHead, paw } from '../kit/kasi.mjs'
import * as nature from '../kit/nature.mjs'
import { fish } from '../kit/ocean.mjs'
import {
  blue,
  dusk,
  green,
  ink,
  ivory,
  mist,
  red,
  sand,
  stone,
  white,
  wood,
  yellow,
} from '../kit/palette.mjs'
import { bust } from '../kit/people.mjs'
import { sign, square } from '../kit/photos.mjs'
import { gate, shadow } from '../kit/places.mjs'
import { laptop } from '../kit/rooms.mjs'
import { clock, coconut, confetti, heart, paper, plate, star } from '../kit/things.mjs'
import places from './sandbox.mjs'

const happy = (w, h) => [
  path(box(0, 0, w, h), yellow.soft),
  times(12, (i) => at({ x: 200, y: 220, turn: i * 30 }, path('M-22 0L-44 -320H44L22 0Z', yellow.pale, 0.7))),
  at({ x: 30, y: 30 }, confetti(340, 320, { n: 22, gap: 0.36 })),
  at({ x: 200, y: 356, size: 1.42 }, shadow(60), kasi({ mood: 'joy', pose: 'cheer' })),
]

const sunglasses = [
  line('M-52 -16L-66 -24M52 -16L66 -24', ink, 6),
  [-1, 1].map((side) => [
    path(
      `M${side * 4} -30H${side * 54}Q${side * 58} 10 ${side * 30} 12Q${side * 6} 10 ${side * 4} -30Z`,
      ink,
    ),
    line(`M${side * 18 - 6} -20L${side * 18 + 6} -20`, white, 5, 0.5),
  ]),
  line('M-8 -26H8', ink, 7),
]

const relaxed = (w, h) => [
  nature.sky(w, 230, 'day'),
  nature.sun(96, 90, 26),
  nature.sea(w, 216, 300, { colours: ['#2FB4D6', '#A5E6E6'], glints: 10 }),
  nature.beach('-20 286, 120 276, 280 290, 420 274', h, { colour: '#FBE6C2' }),
  at({ x: 330, y: 320, size: 1.1 }, nature.palm({ height: 210, lean: -36 })),
  path(oval(200, 352, 130, 16), '#2B3A4A', 0.14),
  path('M84 348L136 190L160 194L128 330H300L312 352H84Z', red.main),
  path('M128 330H300L312 352H96Z', red.deep),
  at(
    { x: 200, y: 338, size: 1.2 },
    kasi({
      mood: 'smile',
      seated: true,
      tail: 'none',
      pose: 'offer',
      wearing: sunglasses,
      holding: at({ x: 10, y: -18, size: 0.95 }, coconut()),
    }),
  ),
]

const explorerHat = [
  lit(oval(0, -48, 76, 15), sand.main, sand.deep, 4),
  lit('M-42 -50C-44 -84 -26 -96 0 -96C26 -96 44 -84 42 -50C16 -42 -16 -42 -42 -50Z', sand.main, sand.deep, 5),
  path('M-42 -62C-16 -54 16 -54 42 -62L42 -49C16 -41 -16 -41 -42 -49Z', red.main),
]

const adventurous = (w, h) => [
  nature.sky(w, h, ['#3FA9E0', '#BFE4F6', '#FFF3D6']),
  at({ x: 92, y: 300, size: 1.1 }, nature.volcano({ colour: '#9DC9DD', shade: '#83B6CF' })),
  at({ x: 60, y: 120, size: 0.8 }, nature.cloud()),
  path(ridge('-20 372, 90 330, 200 318, 310 334, 420 376', h), green.deep),
  path(ridge('-20 392, 200 346, 420 394', h), green.main),
  line('M300 340V120', wood.deep, 8),
  path('M304 122C330 108 346 138 376 124V176C346 190 330 160 304 174Z', red.main),
  at(
    { x: 200, y: 346, size: 1.24 },
    kasi({
      mood: 'happy',
      arms: ['-56 -62, -46 -40', '66 -74, 80 -100'],
      tail: 'left',
      wearing: explorerHat,
    }),
  ),
]

const romantic = (w, h) => [
  nature.sky(w, h, [dusk.plum, dusk.rose, dusk.light]),
  [
    [76, 118, 1.5, -14],
    [324, 106, 1.9, 12],
    [342, 214, 1.1, 20],
    [62, 220, 1, -20],
  ].map(([x, y, size, turn]) => at({ x, y, size, turn }, heart({ colour: '#F9B9B0', shade: '#EF9A92' }))),
  path(ridge('-20 340, 200 322, 420 340', h), '#A85A72'),
  at(
    { x: 200, y: 360, size: 1.4 },
    shadow(60),
    kasi({
      mood: 'joy',
      pose: 'hold',
      tail: 'none',
      holding: at({ y: 0, size: 2.5 }, heart()),
      wearing: at({ x: 44, y: -52, size: 1.9 }, nature.flower()),
    }),
  ),
]

const butterfly = () => [
  [-1, 1].map((side) => [
    lit(
      soft([
        [0, 0],
        [side * 10, -26],
        [side * 34, -32],
        [side * 36, -10],
        [side * 14, 2],
      ]),
      blue.light,
      blue.main,
      3,
    ),
    path(
      soft([
        [0, 2],
        [side * 20, 4],
        [side * 28, 18],
        [side * 12, 24],
      ]),
      yellow.main,
    ),
    path(oval(side * 24, -20, 5), white),
  ]),
  path(box(-2.5, -12, 5, 32, 2.5), ink),
  line('M-1 -12L-8 -24M1 -12L8 -24', ink, 2),
]

const curious = (w, h) => [
  path(box(0, 0, w, h), blend(['#D9F0E4', '#A9D3B8'])),
  at({ x: 40, y: 400, size: 2.4 }, nature.leaves()),
  at({ x: 372, y: 404, size: 2.3 }, nature.leaves({ colours: [green.deep, green.dark, green.night] })),
  path(ridge('-20 352, 200 340, 420 354', h), green.main),
  at(
    { x: 192, y: 366, size: 1.42 },
    shadow(60),
    kasi({
      mood: 'smile',
      look: [0.7, -0.8],
      tilt: 7,
      tail: 'left',
      arms: ['-56 -62, -50 -34', '72 -82, 86 -120'],
    }),
  ),
  at({ x: 328, y: 142, size: 1.5, turn: 14 }, butterfly()),
]

const cutlery = {
  spoon: () => [line('M0 0V-40', stone.light, 7), path(oval(0, -56, 13, 18), stone.light)],
  fork: () => [
    line('M0 0V-44', stone.light, 7),
    line('M-10 -70V-52Q-10 -44 0 -44Q10 -44 10 -52V-70M0 -70V-46', stone.light, 5),
  ],
}

const hungry = (w, h) => [
  path(box(0, 0, w, h), '#F8B08A'),
  path(oval(200, 190, 170), '#FCC9A2'),
  at({ x: 200, y: 384, size: 1.44 }, [
    kasi({ mood: 'busy', look: [0, 0.8], tail: 'none', arms: ['-74 -70, -84 -84', '74 -70, 84 -84'] }),
    at({ x: -86, y: -88, turn: -6 }, cutlery.fork()),
    at({ x: 86, y: -88, turn: 6 }, cutlery.spoon()),
    [-1, 1].map((side) => paw([side * 86, -84], side * -90)),
  ]),
  path(box(0, 318, w, 90), red.main),
  times(9, (i) => path(box(i * 50 - 10, 318, 25, 90), red.deep, 0.6)),
  at({ x: 200, y: 330, size: 2 }, plate()),
]

const tired = (w, h) => [
  nature.sky(w, h, ['#14204A', '#2E3F80', '#5A6AAE']),
  nature.stars(w, 200, 34, 3),
  nature.moon(300, 96, 30),
  path(ridge('-20 330, 200 320, 420 330', h), '#24356E'),
  lit(box(40, 210, 320, 90, 40), white, mist, 8),
  at({ x: 196, y: 232, size: 1.34, turn: -8 }, kasiHead({ mood: 'sleep' })),
  lit(soft('30 400, 40 300, 120 270, 200 286, 290 268, 362 300, 374 400'), blue.main, blue.deep, 10),
  within(
    soft('30 400, 40 300, 120 270, 200 286, 290 268, 362 300, 374 400'),
    times(3, (r) =>
      times(8, (i) =>
        at(
          { x: 40 + i * 48 + (r % 2) * 24, y: 316 + r * 36, size: 1.1 },
          nature.flower({ colour: blue.soft, heart: yellow.soft }),
        ),
      ),
    ),
  ),
  path(soft('40 306, 120 272, 200 288, 290 270, 364 304, 356 322, 290 290, 200 310, 120 292, 48 324'), white),
  [-1, 1].map((side) => at({ x: 200 + side * 52, y: 296, size: 1.3 }, paw([0, 0]))),
]

const stressed = (w, h) => [
  path(box(0, 0, w, h), '#C9C4D6'),
  path(oval(200, 190, 176), '#DAD6E4'),
  [
    [70, 130, -18, 0.9],
    [336, 116, 14, 0.95],
    [46, 250, 12, 0.8],
  ].map(([x, y, turn, size]) => at({ x, y, turn, size }, paper({ head: red.main }))),
  at({ x: 346, y: 244, size: 1.3, turn: 12 }, clock({ colour: red.main, shade: red.deep })),
  at(
    { x: 200, y: 374, size: 1.3 },
    shadow(60),
    kasi({ mood: 'sad', tail: 'none', arms: ['-78 -108, -62 -150', '78 -108, 62 -150'] }),
  ),
  at(
    { x: 200, y: 62 },
    line('M-46 16C-60 -20 0 -34 16 -8C28 14 -26 20 -18 -4C-8 -30 56 -24 46 8C36 30 -10 26 4 6', '#5A4B66', 7),
  ),
]

const family = [
  [-92, 20, 0.94, { hat: 'hijab', hatColours: red, top: ivory }],
  [92, 10, 0.98, { hair: 'swept', skin: 'tan', top: blue, mood: 'laugh' }],
  [0, 92, 0.74, { hair: 'bob', skin: 'warm', top: yellow, mood: 'laugh' }],
]

/** A part of a place's photograph: the square of `side` whose upper left corner is x y. */
const crop = (name, x, y, side) => {
  const scene = places[`places/${name}.webp`][2]
  const size = 400 / side
  return square(() => at({ x: -x * size, y: -y * size, size }, scene(900, 600)))
}

const medal = ({ main, deep }, stars) => [
  32,
  32,
  () =>
    badge(
      stars.map((x) => at({ x }, star({ size: stars.length > 2 ? 12 : 26 - 6 * stars.length }))),
      { colour: main, shade: deep, size: 0.5 },
    ),
  { folder: 'sandbox/files' },
]

export default {
  'moods/happy.webp': square(happy),
  'moods/relaxed.webp': square(relaxed),
  'moods/adventurous.webp': square(adventurous),
  'moods/romantic.webp': square(romantic),
  'moods/curious.webp': square(curious),
  'moods/hungry.webp': square(hungry),
  'moods/tired.webp': square(tired),
  'moods/stressed.webp': square(stressed),

  'themes/food.webp': sign(
    line('M232 190L316 40M262 190L356 62', wood.deep, 13),
    at({ x: 200, y: 210, size: 3.6 }, plate()),
    lit('M40 196H360C356 300 290 350 200 350S44 300 40 196Z', red.main, red.deep, 14),
  ),
  'themes/art-craft.webp': sign(
    at({ x: 190, y: 208, turn: -10 }, [
      lit(
        soft('-130 10, -110 -70, -20 -110, 90 -90, 136 -10, 90 40, 40 40, 30 86, -40 100, -110 70'),
        wood.light,
        wood.main,
        9,
      ),
      path(oval(58, 4, 18), yellow.soft),
      [
        [-78, 26, red.main],
        [-74, -34, blue.main],
        [-18, -66, green.main],
        [50, -56, white],
        [-30, 62, blue.night],
      ].map(([x, y, colour]) => path(oval(x, y, 22), colour)),
    ]),
    at({ x: 296, y: 260, turn: 34 }, [
      path(box(-9, -160, 18, 150, 8), blue.main),
      path(box(-12, -18, 24, 28, 3), stone.light),
      path('M-13 8H13L8 44Q0 66 -6 44Z', red.main),
    ]),
  ),
  'themes/nature.webp': sign(
    within(
      oval(200, 200, 180),
      at({ x: 214, y: 292, size: 1.5 }, nature.volcano({ colour: blue.light, shade: blue.main })),
      path(ridge('-20 290, 200 266, 390 292, 420 300', 400), green.deep),
    ),
    at({ x: 120, y: 330, size: 1.5 }, nature.palm({ height: 150 })),
  ),
  'themes/water.webp': sign(
    at({ x: 196, y: 160, size: 4.2, turn: -8 }, fish()),
    within(
      oval(200, 200, 180),
      path('M-10 250Q50 210 110 250T230 250T350 250T470 250V410H-10Z', blue.light),
      path('M-50 300Q10 262 70 300T190 300T310 300T430 300V410H-50Z', blue.deep),
    ),
  ),
  'themes/sport.webp': sign(
    at({ x: 160, y: 168, turn: -38 }, [
      line('M0 92V214', wood.deep, 17),
      line('M0 70V110', stone.light, 10),
      path(oval(0, 0, 66, 84), white, 0.25),
      times(5, (i) =>
        line(
          `M${-44 + i * 22} ${-Math.sqrt(1 - ((i - 2) / 3) ** 2) * 82}V${Math.sqrt(1 - ((i - 2) / 3) ** 2) * 82}M${-Math.sqrt(1 - ((i - 2) / 3) ** 2) * 64} ${(i - 2) * 28}H${Math.sqrt(1 - ((i - 2) / 3) ** 2) * 64}`,
          white,
          4,
        ),
      ),
      line(oval(0, 0, 66, 84), red.main, 14),
    ]),
    at({ x: 300, y: 130, turn: 30 }, [
      path('M-18 0L-46 -86Q0 -104 46 -86L18 0Z', white),
      [-20, 0, 20].map((x) => line(`M${x * 0.4} 0L${x * 1.5} -90`, mist, 6)),
      lit('M-22 -4H22V6a22 22 0 0 1 -44 0Z', red.main, red.deep, 4),
    ]),
  ),
  'themes/wellness.webp': sign(
    [
      [0, 320, 128, 40],
      [-6, 262, 96, 34],
      [4, 212, 66, 28],
    ].map(([x, y, rx, ry], i) =>
      lit(
        oval(200 + x, y, rx, ry),
        [stone.deep, stone.main, stone.light][i],
        [stone.dark, stone.deep, stone.main][i],
        8,
      ),
    ),
    at({ x: 204, y: 132, size: 5.4 }, nature.flower({ colour: white })),
  ),
  'themes/culture.webp': sign(
    path(oval(200, 170, 62), yellow.main),
    at({ x: 200, y: 330, size: 1.95 }, gate({ gap: 18 })),
  ),
  'themes/music.webp': sign(
    at({ x: 200, y: 334, size: 1.12 }, gong({ frame: { main: '#7E2C33', deep: '#5F1F28' } })),
  ),
  'themes/online-class.webp': sign(
    at(
      { x: 200, y: 314, size: 1.05 },
      laptop({
        screen: [
          path(box(-150, -100, 300, 200), white),
          path(oval(0, 0, 60), red.main),
          path('M-20 -32L36 0L-20 32Z', white),
        ],
      }),
    ),
  ),
  'themes/family.webp': sign(
    within(
      oval(200, 192, 168),
      family.map(([x, y, size, who]) => at({ x: 200 + x * 0.9, y: 176 + y, size: size * 1.22 }, bust(who))),
    ),
    at({ x: 200, y: 62, size: 2.2 }, heart()),
  ),

  // These are shown beside names, 20 wide: the more stars, the higher the level.
  'badges/1.webp': medal(green, [0]),
  'badges/2.webp': medal(blue, [-11, 11]),
  'badges/3.webp': medal(red, [-20, 0, 20]),

  'areas/bali.webp': crop('lake-temple', 372, 124, 410),
  'areas/jakarta.webp': crop('jakarta-night', 200, 30, 500),
  'areas/bandung.webp': crop('bandung-tea-hills', 450, 100, 450),
  'areas/yogyakarta.webp': crop('borobudur', 190, 40, 520),
  'areas/malang.webp': crop('malang-volcano', 180, 20, 560),
  'areas/lombok.webp': crop('lombok-bay', 250, 160, 440),
  'areas/labuan-bajo.webp': crop('labuan-bajo-harbour', 102, 24, 488),
  'areas/raja-ampat.webp': crop('raja-ampat', 345, 100, 412),
  'areas/medan.webp': crop('toba-lake', 436, 140, 436),
  'areas/semarang.webp': crop('semarang-old-town', 230, 64, 440),
  'areas/surabaya.webp': crop('surabaya-bridge', 66, 28, 362),
  'areas/makassar.webp': crop('makassar-sunset', 344, 50, 494),
}
