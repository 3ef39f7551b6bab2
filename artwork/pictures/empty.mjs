import { at, box, line, lit, oval, path, ridge, times, within } from '../kit/core.mjs'
import { book, chick, megaphone, openCase, pencil } from '../kit/gear.mjs'
import { curl, kasi, kasiHead, paw, sole } from '../kit/kasi.mjs'
import * as nature from '../kit/nature.mjs'
import { blue, cream, red, sand, white, wood, yellow } from '../kit/palette.mjs'
import { shadow } from '../kit/places.mjs'
import { star } from '../kit/things.mjs'

const blankStars = times(5, (i) =>
  at({ x: 5 + i * 13, y: 12 }, star({ size: 6, colour: sand.pale, shade: sand.pale })),
)

/** A guest book in which nobody has written yet. */
const noReviews = (w, h) => [
  nature.pool(w, h - 6, yellow.mist, path(ridge('-10 140, 90 126, 200 138, 310 122', h), yellow.pale)),
  at(
    { x: 150, y: 167, size: 0.72 },
    kasi({
      mood: 'smile',
      arms: ['-66 -104, -73 -86', '78 -70, 94 -100'],
      look: [0.5, 0.3],
      tail: 'none',
      holding: at({ x: -4, y: 34, turn: 14, size: 0.9 }, pencil()),
    }),
  ),
  at(
    { x: 150, y: 174 },
    shadow(92),
    book({ page: [blankStars, [26, 37].map((y) => path(box(0, y, 56, 4, 2), sand.pale))] }),
  ),
  at({ x: 97, y: 103, size: 0.74 }, paw([0, 0])),
]

const cloth = 'M92 184C120 226 268 226 296 184C296 252 250 268 194 268C138 268 92 252 92 184Z'
const hammock = [
  line('M46 172L96 188M340 168L292 188', wood.dark, 2.5),
  at({ x: 206, y: 246, turn: 90, size: 0.56 }, curl),
  at({ x: 134, y: 190, turn: -22, size: 0.56 }, kasiHead({ mood: 'sleep' })),
  at({ x: 250, y: 196, turn: 10, size: 0.6 }, sole()),
  at({ x: 268, y: 192, turn: 24, size: 0.6 }, sole()),
  lit(cloth, red.soft, red.main, 5),
  within(cloth, [
    line('M84 196C120 254 268 254 304 196', cream, 7),
    line('M84 214C120 270 268 270 304 214', yellow.soft, 5),
  ]),
]

/** Kasi sleeps on a beach beside an empty suitcase: all recommendations have been seen. */
const restingPlace = (w, h) => {
  const edge = `M0 0H${w}V${h - 26}C${w * 0.74} ${h + 6} ${w * 0.3} ${h - 34} 0 ${h - 6}Z`
  return within(edge, [
    nature.sky(w, 190, ['#5FB8E4', '#BFE4F3', '#FFECC6', '#FFD9A6']),
    nature.sun(216, 146, 26),
    at({ x: 120, y: 62, size: 0.8, fade: 0.9 }, nature.cloud()),
    at({ x: 262, y: 92, size: 0.5, fade: 0.9 }, nature.cloud()),
    nature.sea(w, 180, h, { colours: ['#9BD6EE', blue.light], glints: 16 }),
    nature.beach('-10 262, 100 250, 220 264, 400 248', h),
    at({ x: 52, y: 290, size: 1.05 }, shadow(40), nature.palm({ height: 230, lean: -14 })),
    at({ x: 334, y: 284, size: 1.05 }, shadow(40), nature.palm({ height: 210, lean: 20 })),
    at({ y: -12 }, hammock),
    at({ x: 112, y: 310, size: 0.33 }, shadow(140), openCase()),
  ])
}

/** A bird sits on Kasi's megaphone: nothing has been announced yet. */
const noBroadcasts = (w, h) => [
  nature.pool(w, h - 6, blue.mist, path(ridge('-10 170, 90 156, 180 168, 280 152', h), blue.pale)),
  at(
    { x: 92, y: 196, size: 0.8 },
    shadow(60),
    kasi({
      mood: 'smile',
      arms: ['-56 -62, -50 -34', '70 -62, 94 -78'],
      look: [0.8, -0.5],
      tail: 'left',
      holding: at({ y: -16, turn: -8, size: 1.2 }, [
        megaphone({ colour: yellow.main, shade: yellow.deep }),
        at({ x: 52, y: -58, turn: 8 }, chick()),
      ]),
    }),
  ),
]

const quiet = { ground: '#E4EDF3', near: '#B4C8D6', far: '#CBDAE4', light: '#F4F8FB', deep: '#9FB6C6' }

const nobody = (w, h) => [
  path(box(0, 0, w, h), quiet.ground),
  path(oval(w / 2, h * 0.4, w * 0.19), quiet.near),
  path(
    `M${w * 0.14} ${h}C${w * 0.14} ${h * 0.72} ${w * 0.3} ${h * 0.66} ${w / 2} ${h * 0.66}C${w * 0.7} ${h * 0.66} ${w * 0.86} ${h * 0.72} ${w * 0.86} ${h}Z`,
    quiet.near,
  ),
]

/** A place without a photograph: land in a haze. */
const somewhere = (w, h) => [
  nature.sky(w, h, [quiet.ground, quiet.light]),
  path(oval(104, 88, 24), white),
  at({ x: 128, y: 112, size: 0.9 }, nature.cloud({ colour: quiet.ground, shade: quiet.far })),
  at({ x: 316, y: 66, size: 0.7 }, nature.cloud({ colour: white, shade: quiet.light })),
  at({ x: 226, y: 204, size: 1.3 }, nature.volcano({ colour: quiet.far, shade: '#BED0DC' })),
  path(ridge('-10 190, 90 172, 216 200, 370 178', h), quiet.near),
  path(ridge('-10 226, 120 236, 250 214, 370 228', h), quiet.deep),
]

/** Sun, hill, wave and leaf: a bit of everything. */
const otherTheme = (w, h) => [
  path(box(0, 0, w, h), quiet.ground),
  at({ x: 31, y: 31 }, path(oval(0, 0, 13), quiet.near)),
  at({ x: 65, y: 31 }, path('M-15 13Q-8 8 -3.5 -9Q0 -17 3.5 -9Q8 8 15 13Z', quiet.near)),
  at(
    { x: 31, y: 66 },
    [-9, 0, 9].map((y) => line(`M-12 ${y}q6 -8 12 0t12 0`, quiet.near, 4.5)),
  ),
  at({ x: 65, y: 65 }, path('M-13 13C-16 -6 -6 -14 14 -14C15 6 6 16 -13 13Z', quiet.near)),
]

/** A picture that did not arrive; views cut it to any shape, so the torn photograph keeps to the middle. */
const missing = (w, h) => {
  const tear = 'L4 -14L-6 -2L6 12L-4 26L2 44'
  const photo = [
    path(box(-50, -40, 100, 80, 9), white),
    within(box(-42, -32, 84, 64, 4), [
      path(box(-42, -32, 84, 64), quiet.far),
      path(oval(-20, -12, 8), white),
      path('M-46 36L-14 4L4 20L22 -6L50 36Z', quiet.near),
    ]),
  ]
  return [
    path(box(0, 0, w, h), quiet.ground),
    at({ x: w / 2 - 6, y: h / 2, turn: -6, size: 1.25 }, within(`M-70 -60H-2V-44${tear}V60H-70Z`, photo)),
    at({ x: w / 2 + 6, y: h / 2, turn: 5, size: 1.25 }, within(`M70 -60H-2V-44${tear}V60H70Z`, photo)),
  ]
}

/** The app shows this picture inside a ring 117 wide, so the corners stay empty. */
const noMood = (w, h) => [
  path(oval(w / 2, h / 2, w / 2), blue.mist),
  path(oval(61, 29, 11), yellow.main),
  at({ x: 78, y: 37, size: 0.4 }, nature.cloud({ shade: blue.pale })),
  at({ x: w / 2, y: 84, size: 0.56 }, kasiHead({ mood: 'smile', look: [0, -0.6] })),
]

export default {
  'bg_empty_review.png': [300, 179, noReviews],
  'background-retry.png': [390, 338, restingPlace],
  'empty_broadcast.png': [270, 204, noBroadcasts],
  'no_profile_pict.png': [96, 96, nobody],
  'detail_image.png': [360, 270, somewhere],
  'others.png': [96, 96, otherTheme],
  'Default.png': [140, 140, noMood],
  'ic-default-3x.png': [200, 200, missing],
}
