// Experiences of ceremony, music, dance and shadow play.

import { at, box, glow, line, lit, oval, path, ridge, soft, within } from '../kit/core.mjs'
import { crown, fan, gong, gunungan, mallet, offering, penjor, puppet, saron } from '../kit/craft.mjs'
import * as nature from '../kit/nature.mjs'
import {
  blue,
  brick,
  green,
  linen,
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
import { gate, meru, shadow } from '../kit/places.mjs'

const bearer = (top, below, skin = 'tan') =>
  person({
    hair: 'bun',
    skin,
    top,
    bottom: 'sarong',
    below,
    arms: ['-31 -112, -28 -84', '46 -152, 26 -206'],
    wearing: at({ y: -52, size: 1.05 }, offering()),
  })

const ceremony = (w, h) => [
  nature.sky(w, 420, ['#3FA9E0', '#BFE4F6', '#FFF3D6']),
  nature.sun(290, 84, 32),
  at({ x: 760, y: 110, size: 1.2 }, nature.cloud()),
  at({ x: 450, y: 410, size: 1.5 }, nature.volcano({ colour: '#9DC9DD', shade: '#83B6CF' })),
  row(5, 60, 840, (x, i) => (i === 2 ? '' : at({ x, y: 430, size: 2 }, nature.tree()))),
  path(box(-10, 360, 920, 90), brick.main),
  path(box(-10, 352, 920, 12), stone.light),
  path(box(340, 350, 220, 110), '#BFE4F6'),
  path(ridge('330 424, 450 414, 570 424', 460), green.main),
  at({ x: 450, y: 436, size: 0.86 }, meru({ tiers: 5 })),
  at({ x: 450, y: 462, size: 2.7 }, gate({ gap: 30 })),
  path(ridge('-20 452, 450 446, 920 452', h), sand.main),
  path('M370 450H530L660 610H240Z', sand.pale),
  at({ x: 96, y: 500, size: 1.15 }, penjor()),
  at({ x: 804, y: 500, size: 1.15, flip: true }, penjor()),
  [
    [286, 548, 1.34, white, yellow],
    [450, 580, 1.5, yellow, red],
    [618, 548, 1.34, rose, blue],
  ].map(([x, y, size, top, below]) =>
    at({ x, y, size }, shadow(40), bearer(top === white ? linen : top, below)),
  ),
]

const gamelan = (w, h) => [
  path(box(0, 0, w, h), '#7E2C33'),
  path(box(0, 0, w, 470), '#93393A'),
  row(7, 60, 840, (x) =>
    path(
      soft([
        [x, 60],
        [x + 44, 150],
        [x, 240],
        [x - 44, 150],
      ]),
      '#A3473F',
    ),
  ),
  row(6, 125, 775, (x) =>
    path(
      soft([
        [x, 220],
        [x + 44, 310],
        [x, 400],
        [x - 44, 310],
      ]),
      '#A3473F',
    ),
  ),
  glow(330, 240, 330, '#FFC766', 0.4),
  path(box(0, 470, w, 130), wood.main),
  path(box(0, 470, w, 10), wood.deep),
  at({ x: 660, y: 500, size: 1.62 }, gong()),
  at(
    { x: 300, y: 566, size: 2.2 },
    shadow(60),
    person({
      hat: 'udeng',
      hatColours: [yellow.main, yellow.deep],
      skin: 'tan',
      stance: 'ground',
      top: linen,
      bottom: 'sarong',
      below: blue,
      arms: ['-46 -116, -40 -86', '48 -120, 52 -92'],
      mood: 'laugh',
    }),
  ),
  at({ x: 300, y: 586, size: 1.7 }, saron({ body: green })),
  at({ x: 222, y: 480, size: 1.2, flip: true }, mallet()),
  at({ x: 388, y: 476, size: 1.2 }, mallet()),
  [222, 388].map((x, i) => path(oval(x + (i ? 34 : -34), 412, 15), i ? skins.tan.shade : skins.tan.main)),
]

const flame = (x, y) => [
  line(`M${x} ${y}V${y + 130}`, wood.deep, 13),
  glow(x, y - 20, 100, '#FFB347', 0.6),
  path(
    soft([
      [x, y - 64],
      [x + 22, y - 24],
      [x + 14, y + 4],
      [x - 14, y + 4],
      [x - 22, y - 24],
    ]),
    '#F08A3C',
  ),
  path(
    soft([
      [x, y - 36],
      [x + 10, y - 14],
      [x, y],
      [x - 10, y - 14],
    ]),
    yellow.main,
  ),
]

const dance = (w, h) => [
  nature.sky(w, 480, ['#1B1F55', '#4F4A80', '#A9688A']),
  nature.stars(w, 240, 50, 6),
  at({ x: 450, y: 470, size: 2.9 }, gate({ gap: 44, colour: '#9A5348', shade: '#7E3F40', trim: '#B98A7A' })),
  path(ridge('-20 466, 450 452, 920 466', h), '#6E4A58'),
  path(oval(450, 556, 330, 40), '#8A5A60'),
  flame(110, 400),
  flame(790, 400),
  at({ x: 450, y: 570, size: 2.25 }, [
    shadow(48),
    path(
      'M-24 -130C-58 -96 -70 -50 -64 -10H-46L-20 -80ZM24 -130C58 -96 70 -50 64 -10H46L20 -80Z',
      yellow.main,
    ),
    person({
      hair: 'long',
      skin: 'light',
      top: yellow,
      pattern: red.main,
      bottom: 'sarong',
      below: green,
      sleeves: 0.9,
      arms: ['-54 -138, -74 -172', '54 -120, 78 -142'],
      mood: 'smile',
      tilt: -7,
      wearing: crown(),
    }),
    path(box(-24, -98, 48, 13, 4), red.main),
    path('M-6 -90H6L11 -24H-11Z', red.main),
    row(4, -76, -36, (y) => path(oval(0, y, 3), yellow.main)),
    at({ x: -76, y: -172, turn: -22, size: 0.76 }, fan()),
    at({ x: 80, y: -142, turn: 28, size: 0.76 }, fan()),
  ]),
]

/** The screen is the stage: light behind it, puppets before it, the carver's work table below. */
const shadowPlay = (w, h) => [
  path(box(0, 0, w, h), '#4A2A30'),
  path(box(70, 40, 760, 390, 10), red.deep),
  path(box(92, 62, 716, 346, 4), '#FFE9BE'),
  within(box(92, 62, 716, 346, 4), glow(450, 200, 360, '#FFFBE8', 1)),
  [-1, 1].map((side) => at({ x: 450 + side * 330, y: 404, size: 1.16 }, gunungan())),
  at({ x: 330, y: 400, size: 1.14, flip: true }, puppet()),
  at({ x: 560, y: 400, size: 1.14 }, puppet({ cloth: blue.main })),
  row(5, 130, 770, (x, i) => (i % 2 ? '' : path(`M${x - 60} 40Q${x} 96 ${x + 60} 40Z`, yellow.main))),
  path(box(0, 430, w, 170), wood.main),
  path(box(0, 430, w, 14), wood.light),
  at(
    { x: 230, y: 524, turn: 84, size: 0.66 },
    gunungan({ colour: sand.pale, gold: sand.deep, leaf: sand.main }),
  ),
  at({ x: 470, y: 540, turn: -18 }, [
    line('M-74 0H-6', wood.dark, 17),
    path('M-6 -7H60L72 0L60 7H-6Z', stone.light),
  ]),
  at({ x: 640, y: 520 }, [
    [0, 62, 124].map((x, i) => [
      lit(box(x - 24, -24, 48, 44, 7), white, '#DCE8F0', 4),
      path(oval(x, -24, 24, 7), [red.main, yellow.main, blue.main][i]),
    ]),
    line('M30 40L150 60', wood.light, 7),
    path(oval(156, 61, 12, 6), red.main),
  ]),
]

export default {
  'experiences/temple-ceremony.webp': photo(ceremony),
  'experiences/gamelan-lesson.webp': photo(gamelan),
  'experiences/traditional-dance.webp': photo(dance),
  'experiences/wayang-carving.webp': photo(shadowPlay),
}
