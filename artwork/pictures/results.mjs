import { at, box, line, lit, oval, path, ridge, times, within } from '../kit/core.mjs'
import {
  basket,
  bulb,
  key,
  leafRoof,
  magnifier,
  openCase,
  padlock,
  paperPlane,
  postbox,
  scooter,
  waves,
} from '../kit/gear.mjs'
import { kasi, kasiHead, paw } from '../kit/kasi.mjs'
import * as nature from '../kit/nature.mjs'
import { blue, cream, green, mist, red, sand, stone, white, wood, yellow } from '../kit/palette.mjs'
import { meru, shadow } from '../kit/places.mjs'
import {
  camera,
  card,
  check,
  clock,
  coconut,
  confetti,
  cross,
  envelope,
  heart,
  hourglass,
  paper,
  phone,
  pin,
  plate,
  spark,
  star,
  suitcase,
  surfboard,
} from '../kit/things.mjs'

const seal = (colour, mark) => [
  path(oval(0, 0, 17), white),
  path(oval(0, 0, 14), colour),
  at({ size: 0.72 }, mark),
]

/** A result around a payment: 208 by 154 with Kasi in the middle. */
const payment =
  (tint, hills, ...shapes) =>
  (w, h) => [
    nature.pool(
      w,
      h - 6,
      tint,
      at({ x: 168, y: 50, size: 0.36 }, nature.cloud({ shade: white })),
      at({ x: 36, y: 82, size: 0.28 }, nature.cloud({ shade: white })),
      path(ridge('-10 128, 60 112, 140 122, 218 108', h), hills),
    ),
    shapes,
  ]

const journeyReady = (w, h) => [
  nature.pool(
    w,
    h - 8,
    blue.mist,
    nature.sun(92, 74, 17),
    at({ x: 236, y: 60, size: 0.62 }, nature.cloud({ shade: blue.pale })),
    at({ x: 214, y: 188, size: 1 }, nature.volcano({ colour: '#A9D3EA', shade: '#8FC3E0' })),
    path(ridge('-10 190, 80 168, 180 184, 330 164', h), green.soft),
    path(ridge('-10 216, 120 196, 240 204, 330 192', h), green.main),
  ),
  at({ x: 274, y: 214, size: 0.72 }, nature.palm({ height: 150, lean: -18 })),
  at({ x: 10, y: 12 }, confetti(w - 20, h * 0.75, { n: 26, gap: 0.36 })),
  at(
    { x: 84, y: 206, size: 0.92 },
    at({ y: 34 }, shadow(38)),
    suitcase({ colour: red.soft, shade: red.main, strap: cream }),
  ),
  at({ x: 164, y: 232, size: 0.98 }, shadow(60), kasi({ mood: 'joy', pose: 'cheer' })),
]

const paid = payment(
  green.mist,
  green.pale,
  at({ x: 10, y: 14 }, confetti(188, 112, { n: 15, gap: 0.42, seed: 8 })),
  at(
    { x: 96, y: 146, size: 0.64 },
    shadow(58),
    kasi({
      mood: 'joy',
      pose: 'offer',
      holding: at(
        { x: 8, y: -22, size: 0.95 },
        phone({ glass: white }),
        at({ x: 8, y: -38, size: 1 }, path(oval(0, 0, 15), green.main), at({ size: 0.75 }, check())),
      ),
    }),
  ),
)

const waiting = payment(
  yellow.mist,
  yellow.pale,
  at(
    { x: 104, y: 146, size: 0.64 },
    shadow(58),
    kasi({ mood: 'busy', pose: 'hold', holding: at({ y: -4, size: 0.92 }, hourglass()) }),
  ),
  at({ x: 172, y: 112, turn: 10, size: 0.62 }, card()),
  at({ x: 36, y: 98 }, spark(7)),
  at({ x: 164, y: 34 }, spark(5)),
)

const refused = payment(
  red.mist,
  '#F9D3D2',
  at({ x: 92, y: 146, size: 0.64 }, shadow(58), kasi({ mood: 'sad', pose: 'worry' })),
  at(
    { x: 164, y: 108, turn: -10, size: 0.85 },
    card(),
    at({ x: 32, y: -22, turn: 10 }, seal(red.main, cross())),
  ),
)

const sadFace = (w) => [
  at({ x: w / 2, y: 84, size: 0.64 }, kasiHead({ mood: 'sad' })),
  [-17, 0, 17].map((x, i) =>
    at({ x: w / 2 + x - 2, y: 39 + (i % 2) * 4, turn: 14 }, line('M0 0V5', blue.light, 3)),
  ),
  at({ x: w / 2 + 1, y: 32, size: 0.66 }, nature.cloud({ colour: blue.soft, shade: blue.light })),
]

const passwordReset = (w, h) => [
  nature.pool(
    w,
    h - 8,
    green.mist,
    at({ x: 172, y: 44, size: 0.56 }, nature.cloud({ shade: green.mist })),
    path(ridge('-10 214, 90 196, 210 208, 330 190', h), green.pale),
  ),
  at({ x: 100, y: 232, size: 1.36 }, shadow(50), padlock({ mark: at({ size: 1.5 }, check(white, 6)) })),
  at(
    { x: 204, y: 236, size: 0.8 },
    shadow(60),
    kasi({
      mood: 'joy',
      arms: ['-64 -66, -74 -88', '68 -62, 84 -78'],
      tilt: 4,
      tail: 'none',
      holding: at({ x: 5, y: -14, turn: 10, size: 1.36 }, key()),
    }),
  ),
  at({ x: 36, y: 106 }, spark(8)),
  at({ x: 290, y: 76 }, spark(8)),
  at({ x: 298, y: 170 }, spark(6)),
]

/** Kasi and all that belongs to a journey jump out of the suitcase. */
const suitcaseReady = (w, h) => [
  nature.pool(
    w,
    h - 14,
    blue.mist,
    times(10, (i) => at({ x: 188, y: 330, turn: i * 36 }, path('M0 0L-40 -420H40Z', white, 0.6))),
    path(ridge('-10 420, 120 396, 260 410, 390 390', h), green.soft),
  ),
  [
    [150, 128, 8],
    [236, 142, 10],
    [120, 186, 6],
    [252, 196, 7],
    [238, 36, 7],
    [340, 142, 7],
  ].map(([x, y, r]) => at({ x, y }, spark(r))),
  at({ x: 190, y: 146, turn: 20, size: 1.2 }, nature.flower({ colour: yellow.soft, heart: red.soft })),
  at({ x: 288, y: 164, turn: 50, size: 0.9 }, nature.flower({ colour: red.pale })),
  at({ x: 112, y: 146, turn: 10, size: 0.9 }, nature.flower({ colour: red.pale })),
  at({ x: 62, y: 206, turn: -14, size: 0.82 }, meru({ tiers: 4 })),
  at({ x: 102, y: 92, turn: -14, size: 1.1 }, camera()),
  at({ x: 190, y: 70, size: 1.1 }, plate({ dish: 'tumpeng' })),
  at({ x: 284, y: 106, turn: 12, size: 1.2 }, coconut()),
  at({ x: 324, y: 190, turn: 20, size: 0.86 }, surfboard({ colour: blue.light, shade: blue.main })),
  at(
    { x: 188, y: 456, size: 1.1 },
    shadow(132),
    openCase({
      inside: [
        at({ x: -78, y: -50, size: 0.78 }, nature.palm({ height: 150, lean: -14 })),
        at({ x: 80, y: -50, size: 0.78 }, nature.palm({ height: 120, lean: 18 })),
        at({ x: 0, y: -36 }, kasi({ mood: 'joy', pose: 'cheer', tail: 'none' })),
      ],
    }),
  ),
]

const flag = () => [
  line('M0 0V-58', wood.main, 4),
  path('M2 -58C14 -64 22 -52 40 -58V-32C22 -26 14 -38 2 -32Z', red.main),
]

/** Wide and low: a paper plane flies over the hills to a flag. */
const reportSent = (w, h) => [
  nature.pool(
    w,
    h - 4,
    blue.mist,
    at({ x: 150, y: 30, size: 0.42 }, nature.cloud({ shade: blue.pale })),
    path(ridge('-10 104, 90 98, 200 102, 334 80', h), blue.pale),
  ),
  line(
    'M112 66C130 104 184 104 182 70C180 44 144 50 152 76C162 104 206 84 222 54',
    blue.light,
    3.2,
    1,
    '0 8.5',
  ),
  at({ x: 252, y: 24, size: 0.74 }, paperPlane({ shade: blue.soft, under: blue.light })),
  at({ x: 264, y: 108, size: 0.84 }, flag()),
  at({ x: 66, y: 122, size: 0.54 }, shadow(60), kasi({ mood: 'happy', pose: 'wave', look: [0.8, -0.3] })),
]

/** Kasi sends a question by phone to a place across the sea. */
const momentRequested = (w, h) => [
  nature.pool(
    w,
    h - 4,
    blue.mist,
    at({ x: 178, y: 44, size: 0.5 }, nature.cloud({ shade: blue.pale })),
    at({ x: 238, y: 112, size: 0.5 }, nature.volcano({ colour: '#A9D3EA', shade: '#8FC3E0' })),
    nature.sea(w, 108, h, { colours: [blue.soft, blue.light], glints: 10 }),
    path(oval(78, 184, 74, 22), sand.main),
    path(oval(238, 150, 38, 9), sand.main),
  ),
  at({ x: 250, y: 148, size: 0.42 }, nature.palm({ height: 110, lean: 16 })),
  at({ x: 224, y: 148, size: 0.98 }, pin()),
  at({ x: 150, y: 82, turn: 6, size: 1 }, waves()),
  at(
    { x: 76, y: 184, size: 0.66 },
    shadow(60, 0.2),
    kasi({
      mood: 'happy',
      arms: ['-56 -62, -50 -34', '76 -78, 92 -112'],
      look: [0.8, -0.2],
      holding: at({ y: -14, turn: 10, size: 0.66 }, phone()),
    }),
  ),
]

/** Kasi steps out of a phone that is filming. */
const momentSent = (w, h) => {
  const glass = box(-98, -62, 196, 124, 8)
  return [
    nature.pool(w, h - 6, yellow.mist),
    at({ x: 146, y: 184 }, shadow(92)),
    at({ x: 142, y: 112, turn: -4 }, [
      path(box(-110, -70, 220, 140, 16), '#2F4A66'),
      within(glass, [
        at({ x: -98, y: -62 }, nature.sky(196, 110, ['#3FA9E0', '#A6DCF5', '#FFE9BF'])),
        at({ x: 60, y: 42, size: 0.9 }, nature.volcano({ colour: '#8FBFDB', shade: '#74A9CB' })),
        path(ridge('-98 32, -40 24, 30 34, 98 26', 62), green.soft),
        at({ x: -58, y: 46, size: 0.58 }, meru()),
        path(ridge('-98 48, 0 42, 98 50', 62), green.main),
      ]),
      within(
        `${glass}M-98 -140H98V0H-98Z`,
        at({ x: 16, y: 74, size: 0.8 }, kasi({ mood: 'joy', pose: 'wave', tail: 'none' })),
      ),
      path(oval(-83, -47, 6), red.main),
      path(box(-73, -50, 20, 6, 3), white),
    ]),
    at({ x: 268, y: 92, turn: 10, size: 1.1 }, heart()),
    at({ x: 256, y: 54, turn: -10, size: 0.8 }, heart({ colour: red.soft, shade: red.main })),
    at({ x: 274, y: 28, turn: 8, size: 0.55 }, heart({ colour: red.pale, shade: red.soft })),
  ]
}

/** Five stars in the air. */
const reviewSent = (w, h) => {
  const onArc = (place) => {
    const a = ((place - 2) * 37 * Math.PI) / 180
    return [150 + Math.sin(a) * 112, 134 - Math.cos(a) * 110]
  }
  return [
    nature.pool(w, h - 6, green.mist, path(ridge('-10 176, 90 160, 200 172, 310 156', h), green.pale)),
    at({ x: 150, y: 200, size: 0.64 }, shadow(60), kasi({ mood: 'joy', pose: 'cheer' })),
    times(5, (i) => {
      const [x, y] = onArc(i)
      return at({ x, y, turn: (i - 2) * 22 }, star({ size: 20 }))
    }),
    times(4, (i) => [0.38, 0.5, 0.62].map((t) => path(oval(...onArc(i + t), 1.7), yellow.main))),
  ]
}

const thanks = (w, h) => [
  nature.pool(
    w,
    h - 8,
    yellow.mist,
    at({ x: 128, y: 48, size: 0.5 }, nature.cloud({ shade: yellow.pale })),
    path(ridge('-10 196, 80 182, 180 192, 280 178', h), green.soft),
  ),
  at({ x: 198, y: 220, size: 1.16 }, shadow(44), postbox()),
  within(box(150, 117, 100, 80), at({ x: 196, y: 124, turn: -6, size: 0.72 }, envelope())),
  at(
    { x: 92, y: 224, size: 0.78 },
    shadow(60),
    kasi({
      mood: 'happy',
      arms: ['-56 -62, -50 -34', '84 -70, 118 -98'],
      look: [0.7, 0.1],
      tail: 'left',
    }),
  ),
  at({ x: 196, y: 31, turn: -6 }, heart()),
  at({ x: 226, y: 40, turn: 14, size: 0.6 }, heart({ colour: red.soft, shade: red.main })),
]

/** Kasi flies with a light bulb for a balloon: the tip is an idea. */
const tipAdded = (w, h) => [
  nature.pool(
    w,
    h - 6,
    blue.mist,
    at({ x: 62, y: 104, size: 0.6 }, nature.cloud({ shade: blue.pale })),
    at({ x: 234, y: 74, size: 0.5 }, nature.cloud({ shade: blue.pale })),
    at({ x: 226, y: 226, size: 0.66 }, nature.volcano({ colour: '#A9D3EA', shade: '#8FC3E0' })),
    path(ridge('-10 222, 70 206, 180 226, 310 212', h), green.soft),
  ),
  at({ x: 146, y: 50, size: 0.92 }, bulb()),
  at(
    { x: 146, y: 226, size: 1 },
    basket({
      height: 70,
      inside: at(
        { y: 10, size: 0.58 },
        kasi({ arms: ['-40 -62, -28 -40', '70 -78, 88 -112'], tail: 'none' }),
      ),
    }),
  ),
]

const helmet = [
  lit('M-63 -24C-66 -62 -36 -78 0 -78C36 -78 66 -62 63 -24C40 -42 -40 -42 -63 -24Z', blue.main, blue.dark, 5),
  path('M-9 -78H9L8 -37H-8Z', white),
]

/** Kasi takes the complaint away on a scooter. */
const complaintSent = (w, h) => [
  nature.pool(
    w,
    h - 10,
    blue.mist,
    at({ x: 232, y: 62, size: 0.54 }, nature.cloud({ shade: blue.pale })),
    path(ridge('-10 156, 90 136, 200 152, 310 132', h), green.soft),
    path(box(0, 180, w, 40), stone.light),
  ),
  [
    [30, 96, 34],
    [18, 118, 26],
    [34, 140, 22],
  ].map(([x, y, long]) => line(`M${x} ${y}h${long}`, blue.soft, 4)),
  at(
    { x: 160, y: 198, size: 1.04 },
    shadow(88),
    scooter({
      rider: [
        at({ x: -78, y: -80, turn: -8, size: 0.56 }, paper()),
        lit(box(-98, -80, 40, 34, 4), yellow.main, yellow.deep, 3),
        at(
          { x: -20, y: -50, size: 0.6 },
          kasi({ arms: ['0 -50, 96 -68', '80 -60, 104 -78'], tail: 'none', wearing: helmet }),
        ),
      ],
    }),
  ),
]

const statusPaper = (colour) => paper({ head: colour })

/** Kasi waits behind the complaint, with a clock beside it. */
const complaintFiled = (w, h) => [
  nature.pool(w, h - 8, yellow.mist, path(ridge('-10 172, 80 156, 160 168, 250 152', h), yellow.pale)),
  at({ x: 120, y: 190 }, shadow(56)),
  at({ x: 120, y: 62, size: 0.72 }, kasiHead({ look: [0, 0.5] })),
  at({ x: 120, y: 134, size: 1.5 }, statusPaper(yellow.main)),
  [-1, 1].map((side) => at({ x: 120 + side * 24, y: 82, size: 0.72 }, paw([0, 0]))),
  at({ x: 172, y: 156, size: 0.96 }, clock()),
]

/** Kasi holds up the approved complaint. */
const complaintApproved = (w, h) => [
  nature.pool(w, h - 8, green.mist, path(ridge('-10 172, 80 156, 160 168, 250 152', h), green.pale)),
  at({ x: 8, y: 20 }, confetti(w - 16, 150, { n: 12, gap: 0.4, seed: 9 })),
  at(
    { x: 120, y: 192, size: 0.56 },
    shadow(60),
    kasi({ mood: 'joy', arms: ['-92 -130, -78 -212', '92 -130, 78 -212'] }),
  ),
  at({ x: 120, y: 46 }, [
    lit(box(-62, -34, 124, 68, 8), white, mist, 3),
    [-48, 24].map((x) => [-14, 0, 14].map((y) => path(box(x, y - 2, 24, 4, 2), green.soft))),
    at({ size: 1.3 }, seal(green.main, check())),
  ]),
  [-1, 1].map((side) => at({ x: 120 + side * 44, y: 78, size: 0.56, turn: 180 }, paw([0, 0]))),
]

const drops = [
  [32, 70],
  [20, 108],
  [36, 140],
  [62, 32],
  [98, 9],
  [172, 9],
  [216, 52],
  [200, 82],
  [224, 92],
  [178, 102],
]

/** Kasi sits in the rain under a leaf, beside the rejected complaint. */
const complaintRejected = (w, h) => [
  nature.pool(
    w,
    h - 8,
    red.mist,
    drops.map(([x, y]) => at({ x, y, turn: 14 }, line('M0 0V9', blue.soft, 3))),
    path(ridge('-10 172, 80 156, 160 168, 250 152', h), '#F9D3D2'),
  ),
  at(
    { x: 92, y: 186, size: 0.6 },
    shadow(66),
    kasi({
      mood: 'sad',
      seated: true,
      tail: 'none',
      arms: ['-56 -62, -50 -34', '76 -66, 92 -86'],
      holding: at({ y: 20, size: 1.4, turn: -14 }, leafRoof({ stalk: 128 })),
    }),
  ),
  at(
    { x: 190, y: 156, size: 0.86, turn: 14 },
    statusPaper(red.soft),
    at({ x: 16, y: 20 }, seal(red.main, cross())),
  ),
]

const complaintReviewed = (w, h) => [
  nature.pool(w, h - 6, blue.mist, path(ridge('-10 162, 80 148, 160 158, 250 144', h), blue.pale)),
  at({ x: 52, y: 122, turn: -10, size: 1.1 }, statusPaper(blue.main)),
  at(
    { x: 124, y: 184, size: 0.82 },
    shadow(60),
    kasi({
      mood: 'smile',
      arms: ['-62 -62, -76 -64', '72 -66, 84 -96'],
      look: [-0.5, 0.4],
      wearing: [
        at(
          { x: 34, y: -12, size: 1.05 },
          magnifier({
            turn: -48,
            seen: [
              path(oval(0, 0, 33), yellow.main),
              path(oval(-4, 3, 26), '#3A2522'),
              path(oval(-12, -8, 9), white),
              path(oval(8, 12, 4), white, 0.85),
            ],
          }),
        ),
        paw([92, 40], 0),
      ],
    }),
  ),
]

const happyFace = (w) => [
  at({ x: w / 2, y: 40 }, [
    path(oval(0, 0, 17), yellow.main),
    times(5, (i) => at({ turn: (i - 2) * 30 }, line('M0 -24V-31', yellow.main, 4.5))),
  ]),
  at({ x: w / 2, y: 84, size: 0.64 }, kasiHead({ mood: 'joy' })),
]

const sorryFace = (w) => {
  const disc = oval(w / 2, w / 2, w / 2)
  return [
    path(disc, blue.pale),
    within(disc, at({ x: w / 2, y: 117, size: 0.48 }, kasi({ mood: 'sad', tail: 'none' }))),
  ]
}

export default {
  'regis_success.png': [320, 253, journeyReady],
  'reset_password_success.png': [320, 253, passwordReset],
  'success_suit.png': [375, 480, suitcaseReady],
  'SuccessReport.png': [324, 130, reportSent],
  'sent_live_moment.png': [300, 200, momentRequested],
  'send_live_update.png': [300, 200, momentSent],
  'review_success.png': [300, 210, reviewSent],
  'review_success_box.png': [264, 238, thanks],
  'success_tips.png': [292, 240, tipAdded],
  'report_sent_2.png': [300, 214, complaintSent],
  'complaint_submitted.png': [240, 200, complaintFiled],
  'complaint_approved.png': [240, 200, complaintApproved],
  'complaint_rejected.png': [240, 200, complaintRejected],
  'curation.png': [240, 200, complaintReviewed],
  'success_payment1.png': [208, 154, paid],
  'pending_payment1.png': [208, 154, waiting],
  'failed_payment1.png': [208, 154, refused],
  'antusias_no_bg.png': [122, 122, happyFace],
  'sedih_rounded.png': [96, 96, sorryFace],
  'sedih_nobg.png': [122, 122, sadFace],
}
