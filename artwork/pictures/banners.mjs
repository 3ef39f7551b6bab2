import {
  at,
  blend,
  box,
  glow,
  line,
  lit,
  oval,
  path,
  polygon,
  ridge,
  soft,
  times,
  within,
} from '../kit/core.mjs'
import { gift, lantern, mendung } from '../kit/festive.mjs'
import { kasi } from '../kit/kasi.mjs'
import { seaTemple } from '../kit/landmarks.mjs'
import * as nature from '../kit/nature.mjs'
import { bubbles, coral, fish, oar, raft, rays, spray, surge, turtle } from '../kit/ocean.mjs'
import {
  blue,
  denim,
  green,
  ivory,
  khaki,
  mist,
  red,
  rose,
  skins,
  white,
  wood,
  yellow,
} from '../kit/palette.mjs'
import { person } from '../kit/people.mjs'
import { joglo, jukung, shadow } from '../kit/places.mjs'

import { helmet } from '../kit/riding.mjs'

// White words lie over the upper left of the greeting banners, and a search box over their lower edge.

// The sun stands on the right here, away from the words, so the whole scene is mirrored and its light with it.

const morning = (w, h) =>
  at({ x: w, flip: true }, [
    nature.sky(w, 236, ['#0A78BC', '#1E8FD0', '#6FBFE8', '#FFE6BC']),
    nature.sun(98, 146, 24, { colour: '#FFD264' }),
    at({ x: 54, y: 76, size: 0.62, fade: 0.9 }, nature.cloud()),
    at({ x: 196, y: 150, size: 0.7, fade: 0.9 }, nature.bird()),
    at({ x: 178, y: 140, size: 0.5, fade: 0.9 }, nature.bird()),
    at({ x: 272, y: 226, size: 0.92 }, nature.volcano({ colour: '#5FA6CF', shade: '#4690BE' })),
    at({ x: 174, y: 228, size: 0.5 }, nature.volcano({ colour: '#7DB8DA', shade: '#66A7CD' })),
    nature.hill('-10 216, 110 210, 230 222, 320 204, 400 212', h, '#86B597'),
    nature.terraces(w, 216, h + 40, { steps: 8, sway: 9 }),
    at({ x: 132, y: 244, size: 0.42 }, nature.palm({ height: 120 })),
    at({ x: 90, y: 240, size: 0.5 }, joglo()),
    at({ x: 44, y: 244, size: 0.5 }, nature.palm({ height: 130, lean: 22 })),
    at({ x: 352, y: 306, size: 0.78 }, nature.palm({ height: 140, lean: -22 })),
    at({ x: 366, y: 326, size: 1.15 }, nature.bush({ colour: green.deep, shade: green.dark })),
  ])

/** The sun's reflection on the water: lines that get shorter towards the front. */
const sunPath = (x, top, bottom, colour) =>
  times(9, (i) => {
    const t = i / 8
    const wide = 26 - t * 6 + (i % 3) * 9
    return line(
      `M${x - wide + (i % 2) * 8} ${top + (bottom - top) * t ** 1.3}h${wide * 2}`,
      colour,
      2 + t * 2,
      0.8,
    )
  })

/** Plants in the dark. */
const dark = { colour: '#2C4A66', shade: '#1F3658', trunk: '#33305F', nuts: false }

const afternoon = (w, h) =>
  at({ x: w, flip: true }, [
    nature.sky(w, 238, ['#37336E', '#443C78', '#614884', '#965685', '#E5857D', '#FFD08F']),
    glow(166, 226, 120, '#FFE7A0', 0.75),
    nature.sun(166, 214, 27, { colour: '#FFDF7E', halo: '#FFEFC0' }),
    at({ x: 262, y: 206, size: 0.5, fade: 0.5 }, nature.cloud({ colour: '#FFC9A0', shade: '#F3A98D' })),
    at({ x: 52, y: 96, size: 0.9, fade: 0.9 }, nature.bird('#FFD9B8')),
    at({ x: 74, y: 108, size: 0.6, fade: 0.9 }, nature.bird('#FFD9B8')),
    nature.sea(w, 232, h, { colours: ['#F4A984', '#A9688A', '#54457F'], glint: '#FFE3B0', glints: 16 }),
    sunPath(166, 238, 296, '#FFE3A0'),
    at(
      { x: 86, y: 262, size: 0.78, flip: true },
      shadow(98, 0.3, '#37336E'),
      seaTemple({ rock: '#7B5570', shade: '#5C4262', leaf: '#62654F' }),
    ),
    at(
      { x: 300, y: 262, size: 0.4 },
      jukung({ hull: '#5C4262', trim: '#37336E', sail: ['#C34E46', '#8F3F55'] }),
    ),
    path(ridge('-10 306, 110 300, 240 308, 330 290, 400 282', h), '#33305F'),
    at(
      { x: 350, y: 294, size: 0.6 },
      nature.palm({ height: 150, lean: -18, colour: '#3F4A58', shade: '#33305F', trunk: '#4A3A66' }),
    ),
  ])

const litHouse = {
  roof: '#4A3560',
  shade: '#38294F',
  wall: '#8C5A55',
  wallShade: '#74494F',
  window: yellow.soft,
}

const reflection = (x, y, wide, lines = 4) =>
  times(lines, (i) =>
    line(`M${x - wide / (i + 1.6)} ${y + i * 8}h${(wide / (i + 1.6)) * 2}`, yellow.soft, 2.4, 0.7 - i * 0.14),
  )

const night = (w, h) =>
  at({ x: w, flip: true }, [
    nature.sky(w, 260, ['#0E1A40', '#1D2C5A', '#2E4A86', '#6480B8']),
    nature.stars(w, 170, 46, 7),
    nature.moon(46, 82, 21),
    at({ x: 76, y: 106, size: 0.5, fade: 0.6 }, nature.cloud({ colour: '#8EA4D2', shade: '#7B92C4' })),
    at({ x: 262, y: 236, size: 0.9 }, nature.volcano({ colour: '#35528F', shade: '#2A447D' })),
    path(ridge('-10 220, 90 204, 190 226, 290 222, 400 212', h), '#24407A'),
    nature.sea(w, 246, h, { colours: ['#2F4D8C', '#1D2F62', '#14224C'], glint: '#9DB6E6', glints: 12 }),
    path(ridge('-10 236, 70 232, 150 238, 214 250', 252), '#1A2C5C'),
    at({ x: 158, y: 238, size: 0.32 }, nature.palm({ height: 150, lean: -20, ...dark })),
    [
      [126, 0.4],
      [48, 0.54],
    ].map(([x, size]) => [
      glow(x, 222, 52, '#FFC766', 0.5),
      at({ x, y: 243, size }, joglo(litHouse)),
      reflection(x, 254, 30 * size),
    ]),
    at({ x: 12, y: 246, size: 0.5 }, nature.palm({ height: 170, lean: 18, ...dark })),
    at({ x: 228, y: 276, size: 0.46 }, jukung({ hull: '#8C5A55', trim: '#4A3560', sail: false })),
    at({ x: 236, y: 262, size: 0.4 }, lantern()),
    // Only one line: more of them would show below the search bar of the home.
    reflection(234, 283, 13, 1),
    path(ridge('-10 306, 130 300, 260 308, 400 296', h), '#101C42'),
  ])

const crew = [
  [-76, 'tan', { top: red, mood: 'laugh', wearing: helmet({ colour: blue.main, shade: blue.deep }) }],
  [-22, 'warm', { hair: 'long', top: green, mood: 'laugh', wearing: helmet({ colour: white, shade: mist }) }],
  [32, 'deep', { top: rose, look: 0.4, wearing: helmet({ colour: yellow.main, shade: yellow.deep }) }],
]
const seat = (x) => ({ x, y: -2, size: 0.74 })

/** Friends on a raft in a gorge. */
const adventure = (w, h) => [
  nature.sky(w, 110, ['#8CCFF2', '#D9F0FB', '#FFF1D6']),
  nature.sun(120, 34, 14),
  at({ x: 176, y: 96, size: 0.62 }, nature.volcano({ colour: '#9DC9DD', shade: '#83B6CF' })),
  path(ridge('-10 30, 30 36, 60 62, 96 84, 150 104', 130), green.deep),
  path(ridge('170 104, 220 78, 250 44, 280 30, 330 22', 130), green.deep),
  path(ridge('-10 62, 24 68, 60 92, 110 108', 130), green.dark),
  path(ridge('200 108, 250 84, 284 62, 330 58', 130), green.dark),
  surge('-20 104, 30 112, 80 100, 140 110, 200 98, 260 112, 340 100', h, { colour: '#7CCBEA', thick: 4 }),
  surge('-30 124, 20 112, 70 128, 130 116, 190 130, 250 114, 300 126, 350 112', h, { thick: 5 }),
  at(
    { x: 152, y: 148, size: 0.8, turn: -6 },
    raft({
      crew: [
        crew.map(([x, skin, who]) =>
          at(
            seat(x),
            person({ stance: 'bench', skin, arms: ['-34 -112, -4 -104', '38 -116, 9 -126'], ...who }),
          ),
        ),
        at(
          { x: 82, y: -28, size: 0.42 },
          kasi({ mood: 'joy', arms: ['-40 -60, -20 -50', '92 -120, 104 -206'], tail: 'none' }),
        ),
      ],
    }),
    crew.map(([x, skin]) =>
      at(seat(x), [
        at({ x: -3, y: -66, turn: 14, size: 1.12 }, oar({ colour: red })),
        [
          [9, -100],
          [-4, -78],
        ].map(([a, b]) => path(oval(a, b, 7), skins[skin].main)),
      ]),
    ),
  ),
  surge('-30 150, 24 162, 70 146, 120 160, 176 150, 226 158, 276 140, 340 156', h, {
    colour: blue.main,
    thick: 7,
  }),
  at({ x: 262, y: 142 }, spray({ n: 16, wide: 46, high: 44 })),
  at({ x: 54, y: 150 }, spray({ n: 10, wide: 34, high: 26, seed: 8 })),
]

const jumps = [
  [
    162,
    186,
    -8,
    {
      arms: ['-44 -148, -54 -186', '44 -148, 54 -186'],
      legs: ['-34 -62, -20 -32', '34 -66, 44 -34'],
      top: yellow,
      below: denim,
      skin: 'tan',
      hair: 'swept',
    },
  ],
  [
    240,
    160,
    4,
    {
      arms: ['-48 -132, -76 -150', '46 -148, 54 -188'],
      legs: ['-30 -60, -58 -40', '16 -44, 30 -12'],
      top: rose,
      below: khaki,
      hair: 'bob',
      skin: 'light',
    },
  ],
  [
    314,
    184,
    10,
    {
      arms: ['-48 -132, -76 -150', '48 -132, 76 -150'],
      legs: ['-26 -52, -44 -24', '28 -62, 18 -28'],
      top: ivory,
      below: green,
      bottom: 'trousers',
      hat: 'hijab',
      hatColours: blue,
    },
  ],
]

/** Three friends jump from a jetty into an evening bay; words lie over the lower half, under a dark shade. */
const leap = (w, h) => [
  nature.sky(w, 190, ['#2B93D1', '#8CCFF2', '#FFE9B8', '#FFD08A']),
  nature.sun(60, 48, 18),
  at({ x: 326, y: 44, size: 0.8 }, nature.cloud()),
  at({ x: 150, y: 40, size: 0.5 }, nature.cloud()),
  nature.hill('-10 170, 60 150, 130 168, 190 176, 280 152, 400 138', 190, '#86B597'),
  nature.sea(w, 172, h, { colours: ['#7CD0E4', '#2F9FD3', blue.main], glints: 22 }),
  at({ x: 334, y: 198, size: 0.3 }, jukung()),
  [34, 92].map((x) => path(box(x, 204, 9, 60, 3), wood.deep)),
  lit(box(-10, 196, 130, 12, 3), wood.light, wood.main, 3),
  [10, 34, 58, 82].map((x) => path(box(x, 196, 2, 9), wood.main)),
  at({ x: 70, y: 196, size: 0.42 }, kasi({ mood: 'joy', pose: 'cheer', tail: 'left' })),
  jumps.map(([x, y, turn, who]) =>
    at(
      { x, y, turn, size: 0.62 },
      person({ bottom: 'shorts', mood: 'laugh', shoes: skins.warm.shade, ...who }),
    ),
  ),
  [
    [156, 214],
    [236, 222],
    [318, 214],
  ].map(([x, y]) => path(oval(x, y, 24, 4), blue.dark, 0.25)),
  at({ x: 390, y: 296, size: 1.1 }, nature.leaves({ colours: [green.deep, green.dark, green.night] })),
]

/** A reef. Its middle is empty, for a search row and a white line of text. */
const reef = (w, h) => [
  nature.sky(w, h, [blue.light, '#1C8FD0', blue.main, blue.deep]),
  rays(w, h),
  path(ridge('-10 164, 60 150, 130 166, 210 172, 290 160, 400 142', h), blue.dark, 0.55),
  [
    [8, 182, 0.8, 'fan', red.soft, red.main],
    [52, 184, 0.5, 'brain', yellow.soft, yellow.main],
    [88, 184, 0.42, 'tubes', blue.soft, blue.light],
    [384, 184, 0.86, 'tubes', rose.main, rose.deep],
    [336, 186, 0.56, 'leafy', green.soft, green.main],
    [298, 184, 0.42, 'brain', red.soft, red.main],
  ].map(([x, y, size, kind, colour, shade]) => at({ x, y, size }, coral({ kind, colour, shade }))),
  at({ x: 361, y: 114, size: 0.34, flip: true, turn: 8 }, turtle()),
  [
    [26, 112, 0.46],
    [46, 140, 0.34],
  ].map(([x, y, size]) => at({ x, y, size }, fish())),
  at({ x: 334, y: 104, size: 0.5 }, bubbles({ n: 3 })),
]

const skyTones = ['#0877BC', '#1080C4', '#1C8BCC', '#2F98D4']

/** Rain clouds as batik draws them, pale enough for the name and the balance that lie over them. */
const dashboard = (w, h) => [
  path(box(0, 0, w, h), blend([blue.deep, blue.main])),
  [
    [324, 50, 0.95],
    [186, 14, 0.5],
    [12, 20, 0.62],
    [98, 156, 0.7],
    [322, 166, 0.6],
  ].map(([x, y, size], i) => at({ x, y, size, flip: i % 2 === 1 }, mendung(skyTones))),
]

/** One friend brings another along; the title lies over the calm upper half. */
const invite = (w, h) => [
  path(box(0, 0, w, h), blue.main),
  at({ x: 44, y: 128, size: 0.6 }, mendung(skyTones)),
  at({ x: 352, y: 104, size: 0.6, flip: true }, mendung(skyTones)),
  path(soft('16 194, 60 168, 140 156, 240 158, 330 164, 374 192, 330 208, 195 212, 60 208'), blue.light),
  path(soft('16 196, 80 186, 195 182, 310 186, 374 194, 330 208, 195 212, 60 208'), blue.soft),
  at(
    { x: 118, y: 200, size: 0.54 },
    shadow(42),
    person({
      hat: 'hijab',
      hatColours: yellow,
      top: ivory,
      bottom: 'skirt',
      below: green,
      arms: ['-31 -112, -28 -84', '40 -114, 70 -112'],
      mood: 'laugh',
      look: 0.6,
    }),
  ),
  at(
    { x: 214, y: 200, size: 0.54 },
    shadow(42),
    person({
      hair: 'swept',
      skin: 'tan',
      top: rose,
      below: denim,
      arms: ['-40 -114, -68 -112', '42 -128, 50 -164'],
      look: -0.6,
    }),
  ),
  at({ x: 166, y: 148, size: 0.66 }, gift()),
  at({ x: 304, y: 200, size: 0.42 }, shadow(60), kasi({ mood: 'joy', pose: 'cheer' })),
]

/** A ticket's outline, `w` by `h`, with a round notch in the middle of both sides. */
const coupon = (w, h, notch, r = 10) =>
  `M${r} 0H${w - r}a${r} ${r} 0 0 1 ${r} ${r}V${h / 2 - notch}a${notch} ${notch} 0 0 0 0 ${notch * 2}V${h - r}a${r} ${r} 0 0 1 ${-r} ${r}H${r}a${-r} ${-r} 0 0 1 ${-r} ${-r}V${h / 2 + notch}a${notch} ${notch} 0 0 0 0 ${-notch * 2}V${r}a${r} ${r} 0 0 1 ${r} ${-r}Z`

// Both are stretched behind one line of text, so nothing in them has a form that a stretch would spoil.

const codeBox = (w, h) => [path(coupon(w, h, 8), white)]

const promoLine = (w, h) => [
  path(coupon(w, h, 8), blue.soft),
  at({ x: 1.2, y: 1.2 }, path(coupon(w - 2.4, h - 2.4, 8), blue.mist)),
]

/** Slanting boards in the corner of a white card, pale enough for text. */
const slant = (w, h) =>
  within(
    `M0 0H${w}V${h - 12}a12 12 0 0 1 -12 12H0Z`,
    [
      [0, blue.mist],
      [44, '#DDF0FF'],
      [88, blue.pale],
    ].map(([x, colour]) => path(polygon([x + 60, 0], [w, 0], [w, h], [x, h]), colour)),
  )

export default {
  'bg_referral_code.png': [290, 56, codeBox],
  'voucher.png': [350, 56, promoLine],
  'trapezoid.png': [146, 132, slant],
  'background_referral.png': [390, 217, invite],
  'bg_experience.png': [390, 180, reef],
  'dashboard_header.png': [390, 170, dashboard],
  'experience_menu.png': [390, 286, leap],
  'banner_experience.png': [312, 170, adventure],
  'banner_night.png': [390, 320, night],
  'banner_afternoon.png': [390, 320, afternoon],
  'banner_morning.png': [390, 320, morning],
}
