// Beaches and islands of the stand-in server.

import { at, box, glow, line, lit, oval, path, ridge, soft, times } from '../kit/core.mjs'
import { stiltHut } from '../kit/homes.mjs'
import { knoll } from '../kit/land.mjs'
import { islet, seaTemple } from '../kit/landmarks.mjs'
import * as nature from '../kit/nature.mjs'
import { phinisi, surge } from '../kit/ocean.mjs'
import {
  blue,
  brick,
  cream,
  denim,
  green,
  ink,
  khaki,
  mist,
  red,
  sand,
  stone,
  white,
  wood,
  yellow,
} from '../kit/palette.mjs'
import { person } from '../kit/people.mjs'
import { corners, many, open, photo, row } from '../kit/photos.mjs'
import { jukung, parasol, shadow } from '../kit/places.mjs'
import { coconut, surfboard } from '../kit/things.mjs'

const pale = '#FBE6C2'
const shallows = ['#1C8FD0', '#4FC0DF', '#A5E6E6']

const palmBeach = (w, h) => [
  open(w, 250, 'day', {
    clouds: [
      [210, 110, 1.3],
      [520, 80, 1],
    ],
  }),
  nature.hill('-20 236, 120 196, 260 214, 380 240', 252, '#79AE95'),
  nature.sea(w, 240, 460, { colours: shallows, glints: 30 }),
  at({ x: 210, y: 330, size: 1 }, jukung({ sail: [white, blue.light] })),
  nature.beach('-20 440, 180 420, 420 432, 640 380, 920 330', h, { colour: pale }),
  at({ x: 640, y: 520, size: 1.5 }, shadow(46), nature.palm({ height: 250, lean: -60 })),
  at({ x: 810, y: 548, size: 1.6 }, shadow(46), nature.palm({ height: 240, lean: 30 })),
  path('M616 372Q720 470 826 372Q726 520 616 372Z', red.main),
  path('M640 392Q724 468 806 390Q726 488 640 392Z', red.soft),
  line('M612 366L560 350M828 366L850 340', wood.deep, 4),
  at(
    { x: 300, y: 560, size: 1.05 },
    shadow(40),
    person({
      hat: 'straw',
      hatColours: sand,
      hair: 'long',
      top: yellow,
      bottom: 'skirt',
      below: rosy,
      pose: 'wave',
      mood: 'laugh',
    }),
  ),
  at({ x: 424, y: 560, size: 1.3 }, coconut()),
]
const rosy = { main: red.soft, deep: '#D4705F' }

const sunsetBeach = (w, h) => [
  open(w, 360, 'dusk', { sunAt: [450, 300, 62], colour: '#FFD97A', halo: '#FFEFC0' }),
  nature.hill('-20 340, 120 300, 240 322, 340 350', 364, '#7C5E8C'),
  nature.sea(w, 350, 500, { colours: ['#F4B08E', '#B9708F', '#7C5E96'], glint: '#FFE9BE', glints: 26 }),
  row(6, 366, 470, (y, i) => line(`M${450 - 40 - i * 12} ${y}h${80 + i * 24}`, '#FFE3A0', 5, 0.8)),
  at(
    { x: 690, y: 420, size: 0.9 },
    jukung({ hull: '#4F4A80', trim: '#3B3766', sail: ['#FFCF9A', '#E8907E'] }),
  ),
  nature.beach('-20 486, 240 470, 520 494, 920 462', h, { colour: '#D9A689', foam: '#FFE9D6' }),
  at(
    { x: 380, y: 556, size: 1 },
    shadow(40, 0.3),
    person({
      hair: 'short',
      skin: 'tan',
      top: denim,
      below: khaki,
      arms: ['-44 -110, -60 -92', '44 -120, 62 -112'],
    }),
  ),
  at(
    { x: 470, y: 558, size: 0.94 },
    shadow(40, 0.3),
    person({
      hat: 'hijab',
      hatColours: { main: '#F4D3C4', deep: '#E0B3A2' },
      top: red,
      below: denim,
      bottom: 'skirt',
      mood: 'laugh',
    }),
  ),
  [
    [110, 570, 1.7, 40],
    [40, 590, 1.4, 10],
    [830, 580, 1.8, -44],
  ].map(([x, y, size, lean]) =>
    at(
      { x, y, size },
      nature.palm({
        height: 230,
        lean,
        colour: '#4A4272',
        shade: '#3A3460',
        dark: '#322C55',
        trunk: '#4A3B5E',
        bark: '#3A2F4E',
        nuts: false,
      }),
    ),
  ),
]

const wave = (x, y, size, colour = '#4FC0DF') =>
  at({ x, y, size }, [
    path(
      'M-240 60C-200 -10 -120 -96 0 -96C84 -96 130 -50 126 -8C96 -44 40 -40 20 4C10 34 40 52 90 60Z',
      colour,
    ),
    path('M-200 60C-150 0 -90 -62 -6 -70C-50 -30 -70 20 -40 60Z', '#8FE0E6', 0.7),
    path('M0 -96C84 -96 130 -50 126 -8C118 -20 108 -28 96 -32C104 -60 60 -84 0 -96Z', white),
    [
      [112, -14, 14],
      [128, 4, 12],
      [96, -34, 15],
      [60, -66, 14],
      [20, -88, 12],
    ].map(([a, b, r]) => path(oval(a, b, r), white)),
  ])

const surfBeach = (w, h) => [
  open(w, 240, 'morning', { sunAt: [740, 100, 34], clouds: [[260, 110, 1.3]] }),
  nature.hill('640 232, 760 180, 920 150', 250, '#6FA58C'),
  nature.sea(w, 230, 470, { colours: ['#0F7ABC', '#2B9CD0', '#7FD6E0'], glints: 24 }),
  wave(430, 372, 1.15),
  at({ x: 392, y: 304, size: 0.62 }, [
    at(
      { x: 4, y: 4, turn: 78, size: 1 },
      surfboard({ colour: yellow.main, stripe: red.main, shade: yellow.deep }),
    ),
    person({
      hair: 'curly',
      skin: 'tan',
      top: blue,
      bottom: 'shorts',
      below: red,
      shoes: '#A96B40',
      arms: ['-44 -120, -76 -124', '44 -124, 78 -138'],
      legs: ['-34 -30, -30 -6', '36 -34, 30 -6'],
      mood: 'laugh',
    }),
  ]),
  surge('-20 430, 120 420, 260 436, 420 420, 600 438, 760 420, 920 432', 500, { colour: '#A5E6E6' }),
  nature.beach('-20 470, 220 456, 480 476, 720 452, 920 466', h, { colour: pale }),
  [
    [150, red.main, white],
    [214, blue.main, yellow.main],
    [278, yellow.main, white],
  ].map(([x, colour, stripe], i) =>
    at(
      { x, y: 500 + (i % 2) * 10, size: 1.25, turn: -6 + i * 6 },
      shadow(16),
      surfboard({ colour, stripe, shade: mist }),
    ),
  ),
  at({ x: 690, y: 560, size: 1.3 }, shadow(56), parasol({ colours: [blue.light, white, blue.main] })),
  corners(w, h, { left: 0, right: 1.7 }),
]

const fishingBeach = (w, h) => [
  open(w, 300, ['#F6A97E', '#FFD6A0', '#FFF0CC'], { sunAt: [620, 200, 44], colour: '#FFC23A' }),
  at({ x: 230, y: 296, size: 2 }, nature.volcano({ colour: '#C79A9A', shade: '#B18590' })),
  nature.sea(w, 286, 450, { colours: ['#F0C3A0', '#8FC3CF', '#5FA9C4'], glint: '#FFF3D6', glints: 26 }),
  at({ x: 600, y: 350, size: 0.8 }, jukung({ sail: [cream, red.soft] })),
  nature.beach('-20 430, 200 412, 480 434, 920 400', h, { colour: '#8C8079', foam: cream }),
  path(ridge('-20 510, 260 500, 560 514, 920 494', h), '#7B706B'),
  [
    [160, 480, 1.25, red.main, white],
    [400, 510, 1.5, blue.main, yellow.main],
    [690, 486, 1.35, green.main, white],
  ].map(([x, y, size, hull, trim]) =>
    at({ x, y, size }, path(oval(0, 10, 70, 7), ink, 0.25), jukung({ sail: false, hull, trim })),
  ),
  at(
    { x: 560, y: 580, size: 1.05 },
    shadow(40),
    person({
      hat: 'caping',
      hatColours: sand,
      skin: 'tan',
      top: { main: cream, deep: sand.pale },
      below: denim,
      pose: 'hips',
      mood: 'laugh',
    }),
  ),
]

const pinkBeach = (w, h) => [
  open(w, 220, 'day', {
    clouds: [
      [250, 96, 1.2],
      [660, 120, 1],
    ],
  }),
  [
    [140, 236, 220, 120],
    [760, 240, 260, 150],
    [520, 238, 180, 84],
  ].map(([x, y, half, high]) => at({ x, y }, knoll(half, high, { colour: '#A9B565', shade: '#879A4E' }))),
  nature.sea(w, 228, h, { colours: ['#1C8FD0', '#35B9D6', '#9FEBE2'], glints: 28 }),
  nature.beach('-20 350, 120 380, 300 450, 520 500, 720 520, 920 500', h, { colour: '#F7C3B4' }),
  path(ridge('-20 420, 120 450, 300 520, 520 560, 920 560', h), '#F2AFA2'),
  at({ x: 640, y: 400, size: 1.05 }, phinisi({ furled: true, hull: white, shade: mist, trim: blue.main })),
  at(
    { x: 250, y: 540, size: 1.05 },
    shadow(38),
    person({
      hair: 'bun',
      skin: 'light',
      top: blue,
      bottom: 'shorts',
      below: { main: cream, deep: sand.pale },
      pose: 'cheer',
      mood: 'laugh',
    }),
  ),
  times(9, (i) => path(oval(90 + i * 88, 574 - (i % 3) * 8, 5, 3.4), i % 2 ? red.soft : white)),
]

const cliffBay = (w, h) => [
  open(w, 210, 'day', { sunAt: [770, 90, 32], clouds: [[180, 100, 1.2]] }),
  nature.sea(w, 196, h, { colours: ['#0F7ABC', '#1C8FD0', '#4FC9DA'], glints: 34 }),
  path(soft('250 470, 360 400, 520 420, 600 500, 520 590, 330 590'), '#A5EDE4', 0.8),
  // The cape looks like a sleeping giant.
  lit(
    'M920 210C800 214 760 236 700 236C640 236 610 214 566 224C520 234 500 276 452 290C420 300 396 318 410 332C450 344 520 330 566 342C620 358 640 430 700 470C760 510 850 520 920 520Z',
    '#C9B79A',
    '#A8957B',
    14,
  ),
  lit(
    'M920 196C800 200 760 222 700 222C640 222 612 198 566 208C520 218 500 258 452 272C430 280 424 292 440 298C480 304 540 292 590 306C650 324 676 390 730 420C790 452 860 456 920 456Z',
    green.main,
    green.deep,
    12,
  ),
  path(
    'M566 208C612 198 640 222 700 222C760 222 800 200 920 196V250C820 256 760 270 700 262C640 254 610 232 566 208Z',
    green.soft,
  ),
  path(
    'M478 336C520 330 550 334 574 344C624 362 642 430 702 470C740 494 770 504 820 516C730 548 640 520 590 460C556 416 520 372 478 336Z',
    pale,
  ),
  line('M474 338C516 374 550 416 584 462C636 526 730 552 824 520', white, 6, 0.9),
  nature.hill('-40 400, 60 408, 150 470, 230 560, 290 640', h, '#A8957B'),
  nature.hill('-40 380, 50 388, 136 452, 206 540, 262 640', h, green.deep),
  at(
    { x: 110, y: 480, size: 1 },
    shadow(36),
    person({
      hair: 'short',
      skin: 'warm',
      top: yellow,
      below: denim,
      pack: red,
      pose: 'point',
      mood: 'wonder',
    }),
  ),
  corners(w, h, { left: 1.6, right: 1.8 }),
]

const boulder = (x, y, size, flip = false) =>
  at({ x, y, size, flip }, [
    lit(
      soft('-70 4, -78 -40, -50 -86, -6 -104, 44 -88, 74 -46, 70 4', { tension: 0.9 }),
      '#CFC6BE',
      '#A79C94',
      12,
    ),
    path(soft('-52 -48, -36 -76, -4 -90, 10 -84, -20 -64'), white, 0.4),
  ])

const boulderBeach = (w, h) => [
  open(w, 240, 'day', {
    clouds: [
      [640, 90, 1.2],
      [300, 120, 0.9],
    ],
  }),
  nature.hill('560 236, 700 200, 920 190', 250, '#79AE95'),
  nature.sea(w, 230, h, { colours: ['#1C8FD0', '#45C4DA', '#B4F0E6'], glints: 30 }),
  many(
    [
      [720, 330, 1.5],
      [600, 320, 0.9],
      [840, 350, 1.9, true],
    ],
    () => boulder(0, 0, 1),
  ),
  nature.beach('-20 470, 180 486, 420 520, 660 500, 920 470', h, { colour: '#FFF0D6' }),
  many(
    [
      [150, 480, 2.2],
      [330, 520, 1.3, true],
      [560, 500, 0.8],
      [760, 560, 1.7],
    ],
    () => boulder(0, 0, 1),
  ),
  at(
    { x: 160, y: 252, size: 0.78 },
    person({
      hair: 'swept',
      skin: 'tan',
      top: red,
      bottom: 'shorts',
      below: denim,
      pose: 'cheer',
      mood: 'laugh',
    }),
  ),
  at(
    { x: 470, y: 570, size: 1 },
    shadow(36),
    person({ hair: 'bob', skin: 'warm', top: yellow, below: khaki, pose: 'wave', look: -0.6 }),
  ),
]

const dunes = (w, h) => [
  open(w, 330, ['#5AB4E4', '#BFE4F6', '#FFF3D6'], { sunAt: [170, 110, 38], clouds: [[620, 100, 1.1]] }),
  path(ridge('-20 320, 160 270, 330 300, 520 240, 720 290, 920 250', h), '#EBC58E'),
  path(ridge('-20 400, 180 380, 360 330, 620 420, 920 380', h), sand.main),
  path(
    'M360 330C470 370 560 410 620 420C520 440 400 420 330 470C260 520 200 560 160 620H-20V400C120 396 260 360 360 330Z',
    sand.deep,
    0.6,
  ),
  path(ridge('-20 560, 240 470, 470 500, 700 540, 920 470', h), '#F7DCA8'),
  times(6, (i) => line(`M${420 + i * 74} ${520 + i * 10}q30 -10 60 0`, sand.deep, 3, 0.6)),
  at({ x: 470, y: 442, size: 1.1, turn: 16 }, [
    path('M-56 6C-40 14 44 14 66 2L60 -4H-54Z', red.main),
    person({
      stance: 'bench',
      hair: 'bob',
      skin: 'warm',
      top: blue,
      below: khaki,
      pose: 'cheer',
      mood: 'laugh',
    }),
  ]),
  [
    [386, 420],
    [360, 408],
    [338, 398],
  ].map(([x, y], i) => path(oval(x, y, 12 - i * 2, 6), '#FFF3D6', 0.8)),
  at({ x: 760, y: 560, size: 1.5 }, nature.grass('#A59A5A')),
  at({ x: 130, y: 590, size: 1.8 }, nature.grass('#A59A5A')),
]

const sandbar = (w, h) => [
  open(w, 200, 'day', {
    clouds: [
      [200, 100, 1.2],
      [700, 80, 1.1],
    ],
  }),
  [
    [130, 0.9],
    [330, 0.6],
    [780, 1],
  ].map(([x, size]) => at({ x, y: 206, size }, islet())),
  nature.sea(w, 190, h, { colours: ['#1C8FD0', '#31BBD4', '#86E6DC'], glints: 26 }),
  path(soft('60 420, 260 300, 560 320, 820 300, 900 400, 700 540, 360 560, 120 520'), '#B4F2E6', 0.8),
  path(
    soft('170 450, 300 392, 460 400, 600 370, 760 352, 700 410, 560 440, 470 470, 320 500, 220 500'),
    white,
  ),
  path(
    soft('184 452, 304 400, 462 408, 604 380, 740 362, 690 406, 552 432, 462 460, 318 490, 226 490'),
    '#FFE9C4',
  ),
  at(
    { x: 690, y: 470, size: 1.3 },
    path(oval(0, 9, 72, 8), '#0B6F94', 0.25),
    jukung({ hull: white, trim: red.main }),
  ),
  at(
    { x: 320, y: 462, size: 0.85 },
    shadow(34),
    person({
      hair: 'long',
      skin: 'light',
      top: red,
      bottom: 'skirt',
      below: { main: cream, deep: sand.pale },
      pose: 'cheer',
      mood: 'laugh',
    }),
  ),
  at({ x: 430, y: 446, size: 0.9 }, shadow(40), parasol({ colours: [yellow.main, white, yellow.deep] })),
]

const jetty = (x, y, far, near) => [
  path(`M${x - far} ${y}H${x + far}L${x + near} 600H${x - near}Z`, wood.light),
  times(9, (i) => {
    const t = (i / 9) ** 1.6
    const half = far + (near - far) * t
    return path(box(x - half, y + (600 - y) * t, half * 2, 2 + t * 5), wood.main)
  }),
]

const jettyIsle = (w, h) => [
  open(w, 250, 'morning', { sunAt: [690, 96, 34], clouds: [[260, 110, 1.2]] }),
  nature.sea(w, 236, h, { colours: ['#2FA3D8', '#4FC9DA', '#A9F0E4'], glints: 30 }),
  nature.hill('220 292, 340 262, 470 252, 600 264, 710 292', 296, '#FBE6C2'),
  row(9, 270, 660, (x, i) =>
    at(
      { x, y: 280 - Math.sin((i * Math.PI) / 8) * 18, size: 0.62 + (i % 3) * 0.1 },
      nature.palm({ height: 130, lean: i % 2 ? 18 : -16 }),
    ),
  ),
  many(
    [
      [400, 282, 0.42],
      [540, 282, 0.42],
    ],
    () => stiltHut({ deep: 10 }),
  ),
  many(
    [
      [170, 390, 1.05],
      [760, 396, 1.15],
    ],
    () => stiltHut({ deep: 44 }),
  ),
  jetty(470, 288, 7, 92),
  at(
    { x: 452, y: 470, size: 0.82 },
    shadow(30),
    person({
      hair: 'curly',
      skin: 'deep',
      top: yellow,
      bottom: 'shorts',
      below: red,
      pose: 'wave',
      mood: 'laugh',
    }),
  ),
  [
    [250, 500],
    [290, 520],
    [640, 510],
    [676, 490],
  ].map(([x, y]) =>
    path(
      soft([
        [x - 18, y],
        [x, y - 6],
        [x + 18, y],
        [x, y + 6],
      ]),
      '#0B6F94',
      0.35,
    ),
  ),
]

const lighthouse = () => [
  lit('M-26 0L-17 -190H17L26 0Z', white, mist, 7),
  [-150, -96, -42].map((y, i) =>
    path(`M${-18 - i * 3} ${y}h${36 + i * 6}l1.5 18h${-39 - i * 6}Z`, red.main, 0),
  ),
  path(box(-24, -198, 48, 9, 3), stone.dark),
  path(box(-13, -222, 26, 26, 3), '#FFE9A8'),
  path('M-19 -220L0 -244L19 -220Z', red.main),
  [-140, -90, -40].map((y) => path(box(-5, y, 10, 16, 4), '#6F8FA6')),
]

const lighthouseIsle = (w, h) => [
  open(w, 280, 'day', {
    sunAt: [160, 100, 34],
    clouds: [
      [690, 110, 1.3],
      [330, 80, 0.9],
    ],
  }),
  nature.sea(w, 266, h, { colours: ['#1C8FD0', '#3DBFD8', '#A9EEE2'], glints: 32 }),
  path(soft('170 420, 320 380, 600 380, 760 420, 600 470, 320 470'), '#B4F2E6', 0.8),
  nature.hill('230 414, 330 384, 470 372, 600 384, 700 414', 420, '#FFF0D6'),
  at({ x: 470, y: 392, size: 1.32 }, lighthouse()),
  many(
    [
      [380, 396, 1],
      [560, 398, 1.1],
      [620, 404, 0.8],
      [330, 404, 0.8],
    ],
    (i) => (i % 2 ? nature.tree() : nature.palm({ height: 110, lean: -16 })),
  ),
  many(
    [
      [270, 430, 0.8],
      [660, 436, 1],
      [730, 440, 0.6, true],
    ],
    () => boulder(0, 0, 1),
  ),
  many(
    [
      [110, 590, 2],
      [280, 610, 1.2, true],
      [830, 600, 2.1, true],
    ],
    () => boulder(0, 0, 1),
  ),
  at({ x: 560, y: 530, size: 1 }, jukung({ sail: [white, red.main] })),
]

const islandVolcano = (w, h) => [
  open(w, 330, ['#4C6FB0', '#9DB4DA', '#FFD9B0'], {
    sunAt: [720, 240, 40],
    colour: '#FFD264',
    clouds: [[160, 110, 1.1]],
  }),
  nature.hill('-20 318, 90 286, 190 304, 260 322', 330, '#8A95BE'),
  nature.sea(w, 316, h, { colours: ['#E6C6B8', '#6FA3C8', '#2F6FA8'], glints: 34 }),
  glow(450, 176, 130, '#FF9A5A', 0.55),
  [
    [450, 130, 40, 28],
    [480, 92, 54, 36],
    [530, 54, 68, 40],
    [600, 22, 84, 40],
  ].map(([x, y, rx, ry], i) => path(oval(x, y, rx, ry), '#F3E4DF', 0.95 - i * 0.16)),
  at({ x: 450, y: 396, size: 2.05 }, nature.volcano({ colour: '#6C5A64', shade: '#544652' })),
  line('M440 176C436 210 452 230 444 270', '#FF8A4A', 7),
  line('M458 178C470 214 462 240 476 290', '#FFB45E', 5),
  nature.hill('200 396, 300 382, 470 392, 640 380, 720 396', 404, '#4A4650'),
  at({ x: 240, y: 520, size: 0.85 }, phinisi({ hull: wood.deep, shade: wood.dark })),
]

const bats = (spots) =>
  spots.map(([x, y, size, turn]) =>
    at(
      { x, y, size, turn },
      path(
        'M0 0C-6 -10 -22 -16 -34 -6C-28 -6 -26 0 -24 4C-18 -2 -12 0 -9 6C-6 2 -3 2 0 10C3 2 6 2 9 6C12 0 18 -2 24 4C26 0 28 -6 34 -6C22 -16 6 -10 0 0Z',
        '#2A2350',
      ),
    ),
  )

const batIsland = (w, h) => [
  open(w, 380, ['#3B3A78', '#8A5A83', '#F19A86', '#FFD596'], {
    sunAt: [640, 330, 52],
    colour: '#FFDF7E',
    halo: '#FFEFC0',
  }),
  nature.sea(w, 366, h, { colours: ['#F4A984', '#A9688A', '#4A4078'], glint: '#FFE3B0', glints: 30 }),
  nature.hill('60 380, 140 330, 260 316, 400 326, 500 352, 560 380', 392, '#3A3460'),
  row(9, 100, 520, (x, i) =>
    at({ x, y: 384, size: 1 + (i % 3) * 0.2 }, nature.bush({ colour: '#3A3460', shade: '#2F2A52' })),
  ),
  bats([
    [300, 250, 1.2, -8],
    [380, 200, 1.5, 6],
    [470, 240, 1.1, 0],
    [540, 160, 1.8, -10],
    [660, 120, 2.2, 8],
    [780, 190, 1.6, 0],
    [450, 100, 1.3, 10],
    [610, 226, 1, -6],
    [350, 130, 1, 0],
    [720, 60, 1.4, 4],
    [230, 190, 0.9, 0],
  ]),
  at(
    { x: 560, y: 500, size: 1.02 },
    phinisi({
      hull: '#5C4262',
      shade: '#45335A',
      trim: '#FFD596',
      sail: '#FFE6C8',
      sailShade: '#E9B9A2',
      furled: true,
    }),
  ),
]

const stiltVillage = (w, h) => [
  open(w, 250, 'morning', { sunAt: [150, 100, 34], clouds: [[560, 100, 1.2]] }),
  nature.hill('-20 240, 160 150, 330 200, 520 130, 720 190, 920 140', 264, '#7BA98F'),
  nature.hill('-20 250, 200 210, 420 238, 680 204, 920 236', 270, green.deep),
  nature.sea(w, 256, h, { colours: ['#5CC0DC', '#63D2DA', '#A9F0E4'], glints: 30 }),
  many(
    [
      [120, 330, 0.8],
      [270, 322, 0.8],
      [420, 330, 0.8],
      [580, 322, 0.8],
      [740, 332, 0.8],
    ],
    (i) => stiltHut({ deep: 34, roof: i % 2 ? brick : undefined }),
  ),
  path(box(40, 330, 780, 9, 2), wood.main),
  many(
    [
      [200, 470, 1.5],
      [690, 480, 1.6],
    ],
    (i) => stiltHut({ deep: 44, roof: i ? undefined : { main: '#9C8562', deep: '#7B674A' } }),
  ),
  at(
    { x: 440, y: 520, size: 1.25 },
    path(oval(0, 9, 72, 8), '#0B6F94', 0.25),
    jukung({ sail: false, hull: wood.light, trim: red.main }),
  ),
  at(
    { x: 430, y: 514, size: 0.52 },
    person({ stance: 'bench', hair: 'curly', skin: 'deep', top: yellow, pose: 'cheer', mood: 'laugh' }),
  ),
  corners(w, h, { left: 0, right: 1.6 }),
]

const karstRiver = (w, h) => [
  open(w, 340, ['#5AB4E4', '#BFE4F6', '#E8F6EA'], { clouds: [[450, 90, 1.2]] }),
  many(
    [
      [90, 330, 2.4],
      [260, 320, 1.7, true],
      [430, 306, 1.1],
      [610, 318, 1.6],
      [800, 334, 2.6, true],
    ],
    () => islet({ colour: '#7FA47C', shade: '#658C69', cliff: '#C9BFAF' }),
  ),
  path(ridge('-20 330, 240 316, 470 312, 700 320, 920 330', h), green.main),
  path(
    'M430 314C470 330 350 380 380 430C420 480 560 500 520 620H60C120 540 240 500 230 430C226 380 340 340 430 314Z',
    '#8FD3EE',
  ),
  path(
    'M430 314C462 336 350 384 372 430C408 486 530 510 480 620H250C330 550 350 500 316 440C294 392 380 340 430 314Z',
    '#B9E6F5',
    0.7,
  ),
  many(
    [
      [640, 400, 0.8],
      [760, 440, 1],
      [150, 380, 0.7],
    ],
    () => stiltHut({ deep: 14 }),
  ),
  row(6, 560, 880, (x, i) => at({ x, y: 540 + (i % 2) * 26, size: 1 }, nature.leaves({ n: 4 }))),
  at(
    { x: 330, y: 520, size: 1.35 },
    path(oval(0, 9, 72, 8), '#0B6F94', 0.25),
    jukung({ sail: false, hull: green.deep, trim: yellow.main }),
  ),
  at(
    { x: 318, y: 514, size: 0.56 },
    person({ stance: 'bench', hat: 'caping', hatColours: sand, skin: 'tan', top: red, pose: 'rest' }),
  ),
  corners(w, h, { left: 2 }),
]

const shipHarbour = (w, h) => [
  open(w, 330, ['#5AB4E4', '#BFE4F6', '#FFEBC8'], { sunAt: [140, 100, 34], clouds: [[640, 90, 1.1]] }),
  row(6, 460, 900, (x, i) => path(box(x, 250 - (i % 3) * 34, 56, 100 + (i % 3) * 34, 2), '#A9CBDD')),
  nature.sea(w, 320, h, { colours: ['#8FD3EE', '#4FAEE0', '#2B93C6'], glints: 28 }),
  many(
    [
      [730, 404, 0.95],
      [480, 440, 1.15],
      [190, 486, 1.45],
    ],
    (i) =>
      phinisi({
        furled: true,
        hull: [white, blue.main, red.main][i],
        shade: [mist, blue.deep, red.deep][i],
        trim: [red.main, white, yellow.main][i],
      }),
  ),
  path(box(0, 540, w, 60), stone.main),
  path(box(0, 540, w, 10), stone.light),
  [
    [520, 540],
    [566, 540],
    [543, 506],
  ].map(([x, y]) => lit(box(x, y - 34, 42, 34, 6), '#E9D3AE', sand.deep, 4)),
  at(
    { x: 690, y: 572, size: 1.05 },
    shadow(36),
    person({
      hat: 'cap',
      hatColours: red,
      skin: 'tan',
      top: blue,
      below: khaki,
      pose: 'hold',
      holding: lit(box(-30, -22, 60, 40, 6), '#E9D3AE', sand.deep, 4),
      mood: 'laugh',
    }),
  ),
]

const templeInSurf = (w, h) => [
  open(w, 340, ['#F29C74', '#FFC98F', '#FFE9BE'], { sunAt: [250, 250, 50], colour: '#FFC23A' }),
  nature.sea(w, 326, h, { colours: ['#F0C3A0', '#7DB6CC', '#3A8FBF'], glint: '#FFF3D6', glints: 30 }),
  at({ x: 500, y: 430, size: 2.35 }, seaTemple()),
  surge('-20 432, 120 420, 260 436, 400 424, 560 440, 720 424, 920 436', h, { colour: '#5FA9C4' }),
  surge('-20 500, 160 486, 330 506, 520 490, 720 508, 920 492', h, { colour: '#4795BA', shade: '#A9D6E6' }),
  nature.hill('-40 560, 140 556, 300 590, 380 640', h, '#6E5E52'),
  at(
    { x: 120, y: 566, size: 0.95 },
    person({
      hat: 'udeng',
      hatColours: { main: white, deep: mist },
      skin: 'tan',
      top: { main: white, deep: mist },
      bottom: 'sarong',
      below: yellow,
      pose: 'wave',
      mood: 'laugh',
    }),
  ),
  corners(w, h, { left: 0, right: 2 }),
]

export default {
  'places/palm-beach.webp': photo(palmBeach),
  'places/sunset-beach.webp': photo(sunsetBeach),
  'places/surf-beach.webp': photo(surfBeach),
  'places/fishing-beach.webp': photo(fishingBeach),
  'places/pink-beach.webp': photo(pinkBeach),
  'places/cliff-bay.webp': photo(cliffBay),
  'places/boulder-beach.webp': photo(boulderBeach),
  'places/dunes.webp': photo(dunes),
  'places/sandbar-isle.webp': photo(sandbar),
  'places/jetty-isle.webp': photo(jettyIsle),
  'places/lighthouse-isle.webp': photo(lighthouseIsle),
  'places/island-volcano.webp': photo(islandVolcano),
  'places/bat-island.webp': photo(batIsland),
  'places/stilt-village.webp': photo(stiltVillage),
  'places/karst-river.webp': photo(karstRiver),
  'places/ship-harbour.webp': photo(shipHarbour),
  'places/sea-temple.webp': photo(templeInSurf),
}
