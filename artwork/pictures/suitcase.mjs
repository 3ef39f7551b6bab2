// Pictures for the steps to a packed suitcase: mood, location and swiping; two for events, one for a card.

import { at, blend, box, line, lit, oval, path, ridge, soft, times, within } from '../kit/core.mjs'
import { kite, lantern } from '../kit/festive.mjs'
import { kasi } from '../kit/kasi.mjs'
import { candi } from '../kit/landmarks.mjs'
import * as nature from '../kit/nature.mjs'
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
  yellow,
} from '../kit/palette.mjs'
import { person } from '../kit/people.mjs'
import { jukung, shadow } from '../kit/places.mjs'
import { cross, heart, pin } from '../kit/things.mjs'

const bay = (w, h) => [
  nature.sky(w, 112, 'morning'),
  nature.sun(108, 58, 14),
  at({ x: 152, y: 106, size: 0.62 }, nature.volcano()),
  nature.hill('-10 96, 60 88, 130 100, 200 104, 310 90', 116, '#7DB0A0'),
  nature.sea(w, 104, h, { colours: ['#7CD0E4', blue.light, blue.main], glints: 10 }),
  at({ x: 106, y: 126, size: 0.46 }, jukung()),
  nature.beach('-10 152, 80 142, 180 152, 310 134', h),
  at({ x: 214, y: 148, size: 0.56 }, nature.palm({ height: 128, lean: -22 })),
  at({ x: 20, y: 182, size: 0.8 }, nature.leaves()),
]

/** A hand that holds a phone at its left edge, the thumb on the glass. */
const grip = ({ main, shade }) => [
  line('M-22 92Q-18 50 4 20', shade, 34),
  line('M-26 88Q-22 48 0 18', main, 30),
  [0, 14, 28].map((y) => line(`M2 ${y}h10`, shade, 13)),
]
const thumb = ({ main, shade }) => [line('M-6 22Q14 14 26 2', shade, 15), line('M-8 20Q12 12 25 0', main, 13)]

const focus = (x, y, w, h) =>
  line(
    `M${x} ${y + 12}V${y}H${x + 12}M${x + w - 12} ${y}H${x + w}V${y + 12}M${x + w} ${y + h - 12}V${y + h}H${x + w - 12}M${x + 12} ${y + h}H${x}V${y + h - 12}`,
    white,
    3,
  )

/** The landscape is pale, but a phone held up before it shows its colours. */
const lens = (w, h) => {
  const glass = box(58, 31, 180, 108, 6)
  const hands = (part) => [
    at({ x: 48, y: 92 }, part(skins.warm)),
    at({ x: 247, y: 92, flip: true }, part(skins.warm)),
  ]
  return [
    bay(w, h),
    path(box(0, 0, w, h), blue.pale, 0.8),
    hands(grip),
    lit(box(46, 23, 203, 124, 14), '#2F4A66', '#22384F', 3),
    within(glass, bay(w, h)),
    focus(68, 41, 160, 88),
    hands(thumb),
  ]
}

/** A pin on an island, with rings around its foot. */
const location = (w, h) => [
  nature.pool(
    w,
    h - 4,
    blue.pale,
    path(ridge('-10 120, 90 112, 180 120, 290 110', h), blue.soft),
    at({ x: 178, y: 44, size: 0.6 }, nature.cloud()),
    times(5, (i) => line(`M${30 + i * 48} ${140 + ((i * 37) % 60)}h18`, white, 2.4, 0.7)),
  ),
  path(soft('26 186, 60 158, 130 148, 204 154, 246 182, 214 208, 130 216, 56 210'), sand.main),
  path(soft('40 182, 72 160, 130 153, 196 158, 230 180, 204 198, 130 205, 66 200'), green.soft),
  [
    [52, 15, 0.45],
    [34, 10, 0.7],
    [17, 5, 1],
  ].map(([rx, ry, fade]) => path(oval(104, 180, rx, ry), white, fade)),
  at({ x: 104, y: 180, size: 2.5 }, pin()),
  at(
    { x: 186, y: 192, size: 0.6 },
    shadow(60),
    kasi({ mood: 'happy', arms: ['-72 -84, -98 -108', '56 -62, 50 -34'], look: [-0.8, -0.3] }),
  ),
  at({ x: 40, y: 176, size: 0.42 }, nature.palm({ height: 130, lean: -14 })),
]

const verdicts = {
  '-1': { sky: blue.soft, hill: {}, words: blue.pale, badge: blue.night, mark: at({ size: 0.46 }, cross()) },
  1: {
    sky: yellow.soft,
    hill: { colour: red.soft, shade: red.main },
    words: red.pale,
    badge: red.main,
    mark: at({ size: 0.42 }, heart({ colour: white, shade: mist })),
  },
}

/** An upright forefinger, its tip at 0 0. */
const finger = ({ main, shade }) => [
  line('M4 24Q14 26 13 40', shade, 13),
  lit('M-5 5a5 5 0 0 1 10 0V24H9a8 8 0 0 1 8 8V46H-9C-14 40 -18 32 -15 29Q-11 26 -5 32Z', main, shade, 2),
  line('M5 25V31M11 26V32', shade, 1.6),
  path(box(-11, 44, 30, 14, 3), white),
]

/** A card that a finger pushes away: to the left with a cross, to the right with a heart. */
const swipe = (side) => (w) => {
  const { sky, hill, words, badge, mark } = verdicts[side]
  return [
    at({ x: w / 2 + side * 3, y: 29, turn: side * 12, size: 0.9 }, [
      path(box(-19, -25, 38, 50, 6), white),
      within(box(-15.5, -21.5, 31, 31, 4), [
        path(box(-16, -22, 32, 32), sky),
        at({ x: 0, y: 10, size: 0.2 }, nature.volcano(hill)),
      ]),
      path(box(-13, 14, 18, 4, 2), words),
      at({ x: side * 14, y: -17 }, path(oval(0, 0, 9.5), badge), mark),
    ]),
    at({ x: w / 2 + side * 4, y: 41, turn: side * 10, size: 0.72 }, finger(skins.warm)),
  ]
}

/** Kites of the wind season over a beach full of friends. */
const kites = (w, h) => [
  nature.sky(w, 560, ['#0A78BC', '#2E9ED8', '#8CCFF2', '#E4F4FB']),
  nature.sun(66, 210, 30),
  at({ x: 320, y: 120, size: 1 }, nature.cloud()),
  at({ x: 110, y: 350, size: 0.8 }, nature.cloud()),
  at({ x: 330, y: 430, size: 0.7 }, nature.cloud()),
  line('M212 196Q190 390 154 542', white, 1.2, 0.9),
  line('M322 352Q322 450 302 536', white, 1.2, 0.9),
  at({ x: 214, y: 196, size: 1.18, turn: -8 }, kite()),
  at({ x: 322, y: 352, size: 0.6, turn: 10 }, kite({ colours: [yellow.main, blue.main, blue.night] })),
  at(
    { x: 70, y: 424, size: 0.6, turn: -14 },
    kite({ kind: 'layangan', colours: [green.main, yellow.soft, red.main] }),
  ),
  nature.hill('-10 548, 70 530, 150 548, 260 540, 400 516', 580, '#79AE95'),
  nature.sea(w, 552, 680, { colours: ['#4FC0DF', '#A5E6E6'], glints: 18 }),
  nature.beach('-10 640, 110 622, 240 640, 400 616', h, { colour: '#FBE6C2' }),
  at(
    { x: 112, y: 732 },
    shadow(42),
    person({
      hair: 'swept',
      skin: 'tan',
      arms: ['-31 -112, -28 -84', '42 -148, 42 -190'],
      top: red,
      bottom: 'shorts',
      below: denim,
      mood: 'laugh',
      tilt: -8,
    }),
  ),
  at(
    { x: 258, y: 726 },
    shadow(42),
    person({
      hat: 'udeng',
      hatColours: [yellow.main, yellow.dark],
      skin: 'deep',
      arms: ['-31 -112, -28 -84', '42 -146, 43 -188'],
      top: linen,
      bottom: 'sarong',
      below: blue,
    }),
  ),
  at(
    { x: 332, y: 752, size: 0.7 },
    shadow(42),
    person({
      hair: 'bun',
      skin: 'light',
      pose: 'cheer',
      top: yellow,
      bottom: 'skirt',
      below: rose,
      mood: 'laugh',
    }),
  ),
  at({ x: 10, y: 800, size: 1.4 }, nature.leaves()),
]

/** Lanterns rise over an old temple at full moon. */
const lanterns = (w, h) => [
  nature.sky(w, h, ['#101A48', '#232F6B', '#4C4A8C', '#8A5A83', '#E39A7E']),
  nature.stars(w, 330, 60, 5),
  nature.moon(310, 118, 30),
  [
    [70, 150, 0.42],
    [128, 214, 0.6],
    [214, 168, 0.46],
    [250, 262, 0.72],
    [44, 300, 0.8],
    [166, 322, 0.5],
    [336, 232, 0.5],
    [342, 356, 0.94],
    [110, 396, 0.66],
    [226, 404, 0.42],
    [286, 456, 0.5],
  ].map(([x, y, size], i) => at({ x, y, size, turn: (i % 3) * 5 - 5 }, lantern())),
  nature.hill('-10 560, 90 532, 200 548, 300 528, 400 552', h, '#3D3C78'),
  at(
    { x: 195, y: 628, size: 0.88 },
    candi({ colour: '#7A5C86', shade: '#57437A', light: '#9A7796', dark: '#3F3468' }),
  ),
  path(ridge('-10 628, 120 618, 270 620, 400 628', h), '#2A2A5E'),
  path(ridge('-10 690, 120 676, 270 680, 400 694', h), '#1D1F4B'),
  at(
    { x: 124, y: 742, size: 0.9 },
    person({
      hat: 'hijab',
      hatColours: rose,
      top: ivory,
      bottom: 'skirt',
      below: blue,
      arms: ['-46 -152, -25 -212', '46 -152, 25 -212'],
      mood: 'laugh',
    }),
  ),
  at({ x: 124, y: 526, size: 1.3 }, lantern()),
  at(
    { x: 266, y: 748, size: 0.9 },
    person({ hair: 'curly', skin: 'deep', top: yellow, below: denim, pose: 'stand', look: -0.7 }),
  ),
]

const ringPart = (i, inner, outer) => {
  const [from, to] = [i, i + 1].map((n) => (n * Math.PI) / 4 - Math.PI / 2 + (n > i ? -0.03 : 0.03))
  const spot = (r, a) => `${Math.round(Math.cos(a) * r * 10) / 10} ${Math.round(Math.sin(a) * r * 10) / 10}`
  return `M${spot(inner, from)}L${spot(outer, from)}A${outer} ${outer} 0 0 1 ${spot(outer, to)}L${spot(inner, to)}A${inner} ${inner} 0 0 0 ${spot(inner, from)}Z`
}

/** The ring of moods, faint enough for the white buttons on it, with signs of some moods in the corners. */
const changeMood = (w, h) => [
  path(box(0, 0, w, h), blend(['#1C8FD0', blue.main, blue.deep])),
  at(
    { x: w / 2, y: h / 2, turn: 10 },
    times(8, (i) => path(ringPart(i, 62, 150), i % 2 ? '#0A77BB' : '#1486C9', 0.75)),
  ),
  at({ x: 24, y: 28 }, nature.sun(0, 0, 10)),
  at({ x: 156, y: 30, size: 0.95, turn: 14 }, heart({ colour: red.soft, shade: red.main })),
  at({ x: 24, y: 196, size: 1.3, turn: -12 }, nature.flower()),
  at({ x: 156, y: 202, size: 0.36 }, nature.cloud({ shade: blue.pale })),
]

export default {
  'change_mood.png': [182, 224, changeMood],
  'Event1.png': [390, 780, kites, { scale: 2 }],
  'Event2.png': [390, 780, lanterns, { scale: 2 }],
  'active-location.png': [270, 230, location],
  'swipeleft.png': [60, 78, swipe(-1)],
  'swiperight.png': [60, 78, swipe(1)],
  'kelvarolense.png': [295, 180, lens],
}
