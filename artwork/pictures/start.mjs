import { at, box, glow, oval, path, ridge, within } from '../kit/core.mjs'
import { kasi } from '../kit/kasi.mjs'
import { wordmark } from '../kit/logo.mjs'
import * as nature from '../kit/nature.mjs'
import {
  blue,
  brick,
  cream,
  denim,
  green,
  ivory,
  linen,
  red,
  rose,
  sand,
  white,
  yellow,
} from '../kit/palette.mjs'
import { person } from '../kit/people.mjs'
import { gate, jukung, meru, shadow } from '../kit/places.mjs'
import { camera, coconut, plate, spark, ticket } from '../kit/things.mjs'

/** The app's first picture. It takes over from the systems' splash, in the same place and size: `splash.png` at 256. */
const logo = () => at({ x: 108 - 163 * 0.55, y: 80, size: 0.55 }, wordmark())

const beachMorning = (w, h) => [
  nature.sky(w, 250, 'morning'),
  nature.sun(92, 118, 30),
  at({ x: 300, y: 92, size: 0.9 }, nature.cloud()),
  at({ x: 186, y: 150, size: 0.55, fade: 0.9 }, nature.cloud()),
  at({ x: 262, y: 238, size: 1.25 }, nature.volcano({ colour: '#8FBFDB', shade: '#74A9CB', smoke: true })),
  nature.hill('-10 222, 40 212, 100 226, 170 240', 250, '#7DB0A0'),
  nature.hill('250 242, 320 226, 400 216', 250, '#7DB0A0'),
  nature.sea(w, 236, 400, { colours: ['#7CC8EE', blue.light, '#1C8FD0'], glints: 26 }),
  at({ x: 232, y: 290, size: 0.66 }, jukung()),
  at({ x: 40, y: 262, size: 0.3 }, jukung({ sail: [white, red.soft] })),
  nature.beach('-10 352, 70 340, 160 354, 260 336, 400 348', h),
  at({ x: 364, y: 398 }, shadow(46), nature.palm({ height: 262, lean: -40 })),
  at(
    { x: 164, y: 466 },
    shadow(42),
    person({
      hat: 'hijab',
      hatColours: rose,
      pose: 'hips',
      top: ivory,
      bottom: 'skirt',
      below: blue,
      mood: 'laugh',
    }),
  ),
  at(
    { x: 76, y: 480 },
    shadow(42),
    person({
      hair: 'swept',
      skin: 'tan',
      arms: ['-44 -126, -50 -164', '31 -112, 28 -84'],
      stance: 'walk',
      top: yellow,
      bottom: 'shorts',
      below: [green.deep, green.dark],
      pack: red,
      look: 0.5,
    }),
  ),
  at(
    { x: 272, y: 484, size: 0.74 },
    shadow(60),
    kasi({ mood: 'happy', pose: 'offer', holding: at({ y: -20, size: 1.1 }, coconut()) }),
  ),
  at({ x: 6, y: 520, size: 0.8, turn: 12 }, nature.leaves()),
]

const vignette = (x, y, r, ...shapes) =>
  at(
    { x, y },
    path(oval(0, 3, r + 5), '#0B3C66', 0.14),
    path(oval(0, 0, r + 5), white),
    within(oval(0, 0, r), shapes),
  )

const moods = (w, h) => [
  nature.sky(w, h, ['#2B93D1', '#7CC4E8', '#FFE3B0', '#FFD08A']),
  glow(195, 330, 190, yellow.soft, 0.7),
  at({ x: 40, y: 300, size: 0.8, fade: 0.9 }, nature.cloud()),
  at({ x: 356, y: 268, size: 0.7, fade: 0.9 }, nature.cloud()),
  nature.hill('-20 380, 60 340, 150 372, 260 336, 410 376', h, '#B9CE9A'),
  nature.hill('-20 410, 80 390, 200 402, 320 380, 410 398', h, green.soft),
  vignette(
    76,
    150,
    42,
    path(box(-50, -50, 100, 100), '#BFE6F7'),
    path(oval(-16, -16, 9), yellow.main),
    nature
      .sea(100, 6, 50, { glints: 0 })
      .slice(0, 1)
      .map((s) => at({ x: -50 }, s)),
    at({ x: 6, y: 18, size: 0.52 }, jukung()),
  ),
  vignette(
    184,
    96,
    48,
    path(box(-50, -50, 100, 100), yellow.pale),
    at({ y: 14, size: 0.82 }, plate({ colour: blue.main, shade: blue.deep })),
  ),
  vignette(
    304,
    142,
    44,
    path(box(-50, -50, 100, 100), '#FFC9A0'),
    path(oval(-18, -18, 10), cream),
    path(ridge('-50 26, 0 18, 50 28', 50), green.main),
    at({ x: 4, y: 30, size: 0.42 }, meru()),
  ),
  vignette(
    330,
    254,
    33,
    path(box(-50, -50, 100, 100), blue.pale),
    at({ y: 26, size: 0.36 }, nature.volcano({ smoke: true })),
    path(ridge('-50 20, 0 14, 50 22', 50), green.deep),
  ),
  vignette(54, 254, 31, path(box(-50, -50, 100, 100), green.pale), at({ size: 0.66 }, camera())),
  nature.hill('-20 480, 70 448, 190 430, 310 446, 410 484', h, green.main),
  at(
    { x: 152, y: 458, size: 1.25 },
    shadow(56),
    person({
      hair: 'long',
      skin: 'warm',
      stance: 'ground',
      pose: 'wave',
      top: rose,
      below: denim,
      tilt: 5,
      look: 0.4,
    }),
  ),
  at(
    { x: 306, y: 476, size: 0.64 },
    shadow(60),
    kasi({ mood: 'smile', pose: 'stand', look: [-0.6, -0.8], tilt: -6 }),
  ),
  at({ x: 124, y: 226 }, spark(8, white)),
  at({ x: 250, y: 204 }, spark(10, white)),
  at({ x: 120, y: 62 }, spark(6, white)),
  at({ x: 20, y: 520, size: 1 }, nature.leaves()),
  at({ x: 386, y: 528, size: 0.72 }, nature.leaves()),
]

const welcome = (w, h) => [
  nature.sky(w, 260, 'day'),
  nature.sun(66, 92, 26),
  at({ x: 170, y: 110, size: 0.8 }, nature.cloud()),
  at({ x: 330, y: 148, size: 0.6 }, nature.cloud()),
  at({ x: 110, y: 250, size: 1.1 }, nature.volcano({ colour: '#86B8CF', shade: '#6BA1BD' })),
  nature.hill('-10 236, 80 214, 180 236, 290 206, 400 230', 300, '#8DB58A'),
  nature.terraces(w, 240, 420, { steps: 6 }),
  at({ x: 48, y: 262, size: 0.5 }, nature.palm({ height: 130 })),
  at({ x: 76, y: 268, size: 0.4 }, nature.palm({ height: 120, lean: -20 })),
  nature.hill('-20 400, 100 384, 260 380, 410 396', h, sand.main),
  at({ x: 268, y: 394, size: 1.62 }, gate({ gap: 25 })),
  at({ x: 132, y: 392, size: 0.9 }, nature.bush()),
  '',
  at(
    { x: 268, y: 470 },
    shadow(42),
    person({
      hat: 'udeng',
      hatColours: [red.main, red.dark],
      skin: 'tan',
      mood: 'laugh',
      arms: ['-36 -118, -54 -132', '31 -112, 28 -84'],
      top: linen,
      bottom: 'sarong',
      below: brick,
    }),
  ),
  at(
    { x: 134, y: 476 },
    shadow(42),
    person({
      hair: 'bob',
      skin: 'light',
      look: 0.6,
      pose: 'offer',
      top: green,
      below: denim,
      pack: yellow,
      holding: at({ x: 8, y: -12, turn: -8, size: 0.8 }, ticket()),
    }),
  ),
  at({ x: 58, y: 488, size: 0.56 }, shadow(60), kasi({ mood: 'joy', pose: 'cheer' })),
  at({ x: 372, y: 520, size: 1.1 }, nature.leaves()),
]

export default {
  'logo.png': [216, 116, logo],
  'onboard-2.png': [390, 508, beachMorning],
  'onboard-3.png': [390, 508, moods],
  'onboard_experience-1.png': [390, 508, welcome],
}
