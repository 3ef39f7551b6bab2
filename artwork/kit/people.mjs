// People of Indonesia and their guests: a head with many looks, a portrait and a whole figure.

import { at, box, line, lit, oval, path, points, soft, within } from './core.mjs'
import { blue, hair as hairColours, ink, khaki, skins, white, wood } from './palette.mjs'
import { batik } from './patterns.mjs'

const face = 'M-33 -10C-33 -44 33 -44 33 -10C33 20 17 41 0 41C-17 41 -33 20 -33 -10Z'

// Hairstyles, drawn around the face above: partly `behind` it, partly over it (`front`).
const looks = {
  short: {
    front: (c) =>
      path(
        'M-35 -4C-42 -40 -20 -58 6 -55C34 -55 42 -32 35 -4C33 -14 31 -20 25 -27C10 -22 -12 -22 -23 -29C-30 -22 -33 -14 -35 -4Z',
        c,
      ),
  },
  swept: {
    front: (c) =>
      path(
        'M-35 -2C-46 -34 -26 -62 4 -59C36 -60 44 -32 35 -2C33 -12 32 -18 28 -23C8 -20 -4 -27 -10 -36C-14 -27 -24 -22 -29 -20C-33 -14 -34 -8 -35 -2Z',
        c,
      ),
  },
  curly: {
    behind: (c) => path(soft('-40 2, -48 -20, -40 -42, -22 -58, 2 -62, 26 -56, 42 -40, 48 -18, 40 4'), c),
    front: (c) =>
      [-30, -18, -4, 10, 24, 33].map((x, i) => path(oval(x, -34 + Math.abs(x) * 0.25 - (i % 2) * 3, 11), c)),
  },
  bob: {
    behind: (c) => path('M-40 30C-50 -10 -44 -60 0 -60C44 -60 50 -10 40 30C28 36 -28 36 -40 30Z', c),
    front: (c) =>
      path(
        'M-36 4C-42 -34 -24 -54 0 -54C26 -54 42 -34 36 4C32 -12 28 -20 20 -26C4 -20 -16 -22 -24 -30C-30 -20 -34 -10 -36 4Z',
        c,
      ),
  },
  long: {
    behind: (c) => path('M-38 74C-54 40 -54 -60 0 -60C54 -60 54 40 40 74C24 80 -24 80 -38 74Z', c),
    front: (c) =>
      path('M-35 8C-44 -32 -26 -55 2 -55C28 -55 42 -32 35 8C34 -10 26 -28 10 -38C-2 -24 -24 -16 -33 -12Z', c),
  },
  bun: {
    behind: (c) => [
      path(oval(6, -60, 17, 15), c),
      path('M-36 4C-46 -50 -20 -58 0 -58C20 -58 46 -50 36 4Z', c),
    ],
    front: (c) =>
      path(
        'M-35 -2C-42 -34 -24 -54 2 -54C28 -54 41 -34 35 -2C33 -14 26 -26 8 -38C-4 -26 -24 -20 -31 -16Z',
        c,
      ),
  },
  bald: { front: () => '' },
}

// What is worn on the head, over the hair: c is its colour.
const hats = {
  hijab: (c, shade) => [
    path(
      'M0 -58C36 -58 46 -30 42 2C40 26 28 50 0 52C-28 50 -40 26 -42 2C-46 -30 -36 -58 0 -58ZM0 -38C-20 -38 -29 -24 -29 -6C-29 18 -16 37 0 37C16 37 29 18 29 -6C29 -24 20 -38 0 -38Z',
      c,
    ),
    path(
      'M-29 -6C-29 -24 -20 -38 0 -38C20 -38 29 -24 29 -6C27 -20 16 -31 0 -31C-16 -31 -27 -20 -29 -6Z',
      shade,
    ),
  ],
  peci: (c) => [
    path(
      'M-34 -20C-34 -26 -30 -56 -26 -60C-10 -64 10 -64 26 -60C30 -56 34 -26 34 -20C14 -28 -14 -28 -34 -20Z',
      c,
    ),
    path('M-26 -60C-10 -64 10 -64 26 -60C10 -55 -10 -55 -26 -60Z', white, 0.16),
  ],
  udeng: (c, shade) => [
    path('M-36 -14C-42 -44 -22 -58 2 -56C28 -56 42 -40 36 -14C20 -28 -12 -32 -36 -14Z', c),
    path('M-36 -14C-12 -34 20 -30 36 -14L35 -25C18 -40 -14 -42 -36 -25Z', shade),
    path(soft('0 -34, -10 -50, -6 -66, 4 -52, 16 -62, 14 -46', { tension: 0.8 }), shade),
  ],
  caping: (c, shade) => [
    path('M-62 -16Q0 -34 62 -16L6 -70Q0 -74 -6 -70Z', c),
    path('M62 -16L6 -70Q2 -73 0 -73L14 -28Q40 -24 62 -16Z', shade),
  ],
  cap: (c, shade) => [
    path('M-35 -18C-38 -46 -20 -58 0 -58C22 -58 38 -46 35 -18Z', c),
    path('M-12 -20C10 -28 44 -24 56 -12C40 -16 10 -14 -12 -20Z', shade),
  ],
  straw: (c, shade) => [
    path(oval(0, -24, 58, 12), c),
    path('M-32 -26C-32 -50 -24 -62 0 -62C24 -62 32 -50 32 -26C14 -20 -14 -20 -32 -26Z', c),
    path('M-32 -34C-14 -28 14 -28 32 -34L32 -25C14 -19 -14 -19 -32 -25Z', shade),
  ],
}

const mouths = {
  smile: line('M-9 20Q0 28 9 20', ink, 3),
  laugh: [
    path('M-12 17Q0 20 12 17Q10 31 0 31Q-10 31 -12 17Z', '#7E2C33'),
    path('M-9 18Q0 20.5 9 18L8 22Q0 24 -8 22Z', white),
  ],
  calm: line('M-6 22Q0 25 6 22', ink, 3),
  sad: line('M-8 26Q0 19 8 26', ink, 3),
  wonder: path(oval(0, 23, 4.5, 5.5), '#7E2C33'),
}

/** The hair that falls behind the shoulders: drawn before the body, the head after it. */
const behindHead = ({ hair = 'short', hairColour = hairColours.black, hat }) =>
  hat === 'hijab' ? '' : (looks[hair].behind?.(hairColour) ?? '')

/**
 * A head, its middle at 0 0, about 100 high; long hair needs the body of `bust` or `person` under it.
 * `skin`: light, warm, tan, deep. `hair`: short, swept, curly, bob, long, bun, bald.
 * `hat`: hijab, peci, udeng, caping, cap, straw, coloured by `hatColours`.
 * `mood`: smile, laugh, calm, sad, wonder. `look` -1 to 1 turns the face. `eyes`: open, closed.
 * `wearing`: shapes over the face, such as a helmet.
 */
export const head = ({
  skin = 'warm',
  hair = 'short',
  hairColour = hairColours.black,
  hat,
  hatColours = blue,
  mood = 'smile',
  look = 0,
  eyes = 'open',
  glasses = false,
  beard = false,
  wearing = '',
} = {}) => {
  const tone = skins[skin]
  const veiled = hat === 'hijab'
  const style = looks[veiled ? 'bald' : hair]
  const eye = (x) => {
    if (eyes === 'closed' || mood === 'laugh') return line(`M${x - 5} 0Q${x} -6 ${x + 5} 0`, ink, 3)
    return path(oval(x, -2, 3.5, 4.2), ink)
  }
  return [
    veiled ? '' : [-1, 1].map((side) => path(oval(side * 33, 0, 7, 9), side > 0 ? tone.shade : tone.main)),
    lit(face, tone.main, tone.shade, 4),
    beard
      ? path(
          'M-33 -4C-30 12 -22 12 0 11C22 12 30 12 33 -4C34 24 18 45 0 45C-18 45 -34 24 -33 -4Z',
          hairColour,
        )
      : '',
    at({ x: look * 7 }, [
      path(oval(-20, 12, 6.5, 4.5), tone.blush, 0.5),
      path(oval(20, 12, 6.5, 4.5), tone.blush, 0.5),
      eye(-13),
      eye(13),
      line('M-18 -12Q-13 -15.5 -8 -12.5', hairColour, 2.6),
      line('M8 -12.5Q13 -15.5 18 -12', hairColour, 2.6),
      line('M0 3Q4 9 -1 10', tone.shade, 3),
      beard ? path(oval(0, 21, 13, 7), tone.main) : '',
      mouths[mood],
      glasses ? [line(`${oval(-14, -1, 10)}${oval(14, -1, 10)}M-4 -2Q0 -5 4 -2`, ink, 2.2)] : '',
    ]),
    style.front(hairColour),
    hat ? hats[hat](...tones(hatColours)) : '',
    wearing,
  ]
}

/** Clothes take a family of the palette (`top: yellow`) or [colour, shade]. */
const tones = (family) => (Array.isArray(family) ? family : [family.main, family.deep])

/** Head and shoulders, the middle of the head at 0 0; the shoulders go down to y 130. */
export const bust = ({ top = blue, pattern, collar, ...who } = {}) => {
  const tone = skins[who.skin ?? 'warm']
  const shoulders =
    'M-17 49C-34 57 -60 58 -72 74C-81 88 -84 114 -85 140H85C84 114 81 88 72 74C60 58 34 57 17 49C10 64 -10 64 -17 49Z'
  const cloth = [
    lit(shoulders, ...tones(top), 6),
    pattern ? within(shoulders, batik(-90, 45, 180, 100, { colour: pattern, size: 22 })) : '',
  ]
  return [
    behindHead(who),
    path('M-14 24H14V44L18 50Q0 72 -18 50L-14 44Z', tone.shade),
    cloth,
    collar ? path('M-20 49L0 72L20 49L28 56L4 88H-4L-28 56Z', collar) : '',
    who.hat === 'hijab'
      ? lit(soft('-38 14, 0 30, 38 14, 54 60, 22 88, -18 92, -54 62'), ...tones(who.hatColours ?? blue), 5)
      : '',
    head(who),
  ]
}

/** Arms as [elbow, hand], left then right as seen. */
const poses = {
  stand: ['-31 -112, -28 -84', '31 -112, 28 -84'],
  wave: ['-31 -112, -28 -84', '42 -128, 50 -164'],
  cheer: ['-42 -142, -44 -182', '42 -142, 44 -182'],
  hold: ['-34 -108, -9 -100', '34 -108, 9 -100'],
  offer: ['-31 -112, -28 -84', '37 -112, 58 -122'],
  point: ['-31 -112, -28 -84', '42 -132, 66 -152'],
  hips: ['-46 -110, -20 -90', '46 -110, 20 -90'],
  rest: ['-34 -108, -30 -82', '34 -108, 30 -82'],
}

/** Legs as [knee, foot]; `drop` is how far the body sinks towards the ground. */
const stances = {
  stand: {
    drop: 0,
    legs: ['-10 -42, -11 -7', '10 -42, 11 -7'],
  },
  walk: {
    drop: 0,
    legs: ['-12 -44, -29 -11', '20 -46, 19 -7'],
  },
  bench: {
    drop: 26,
    legs: ['-17 -46, -15 -7', '17 -46, 15 -7'],
  },
  ground: {
    drop: 64,
    legs: ['-44 -16, 6 -5', '44 -16, -6 -5'],
  },
}

const bend = (from, [joint, end]) => {
  const pull = (i) => joint[i] * 1.7 - (from[i] + end[i]) * 0.35
  return [pull(0), pull(1)]
}

const mix = (a, b, t) => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t]

/** A limb from its root over the joint to its end; with a `share` below 1 only its upper part, as a sleeve. */
const limb = (from, way, colour, width, share = 1) => {
  const knee = bend(from, way)
  const control = mix(from, knee, share)
  const stop = mix(control, mix(knee, way[1], share), share)
  return line(`M${from.join(' ')}Q${control.join(' ')} ${stop.join(' ')}`, colour, width)
}

const torso =
  'M-13 -147C-24 -146 -28 -139 -26 -126C-24 -112 -20 -102 -22 -75C-8 -70 8 -70 22 -75C20 -102 24 -112 26 -126C28 -139 24 -146 13 -147C6 -150 -6 -150 -13 -147Z'

const skirts = {
  skirt: 'M-21 -80C-8 -77 8 -77 21 -80C26 -62 31 -48 34 -32C16 -26 -16 -26 -34 -32C-31 -48 -26 -62 -21 -80Z',
  sarong: 'M-21 -80C-8 -77 8 -77 21 -80C26 -60 25 -34 22 -12C8 -8 -10 -8 -22 -12C-25 -34 -26 -60 -21 -80Z',
}

/**
 * A whole figure, standing on 0 0, about 210 high. `pose`: stand, wave, cheer, hold, offer, point, hips, rest, or
 * `arms` of your own. `stance`: stand, walk, bench (seated), ground (cross-legged), or `legs` of your own.
 * `bottom`: trousers, shorts, skirt, sarong, coloured by `below`. `sleeves`: share of the arm that is
 * covered. `holding`: shapes around the right hand (between both hands for `hold`). Everything `head` takes
 * describes the face.
 */
export const person = ({
  pose = 'stand',
  stance = 'stand',
  arms = poses[pose],
  legs = stances[stance].legs,
  top = blue,
  pattern,
  bottom = 'trousers',
  below = khaki,
  shoes = wood.dark,
  sleeves = 0.45,
  holding = '',
  pack,
  tilt = 0,
  ...who
} = {}) => {
  const tone = skins[who.skin ?? 'warm']
  const veiled = who.hat === 'hijab'
  const { drop } = stances[stance]
  const covered = veiled ? 0.9 : sleeves
  const arm = (side) => {
    const way = points(arms[side < 0 ? 0 : 1])
    const skin = side < 0 ? tone.main : tone.shade
    const from = [side * 19, -137]
    return [
      limb(from, way, skin, 10),
      path(oval(way[1][0], way[1][1], 6.6), skin),
      covered ? limb(from, way, tones(top)[side < 0 ? 0 : 1], 14, covered) : '',
    ]
  }
  const leg = (side) => {
    const way = points(legs[side < 0 ? 0 : 1])
    const from = [side * 10, -80 + drop]
    const cloth = tones(below)[side < 0 ? 0 : 1]
    const [x, y] = way[1]
    return [
      limb(from, way, side < 0 ? tone.main : tone.shade, 12),
      bottom === 'trousers' ? limb(from, way, cloth, 17, 0.86) : '',
      path(`M${x - 8} ${y + 7}v-7q1 -6 8 -6q9 1 12 8q2 5 -2 5Z`, shoes),
      bottom === 'shorts' ? limb(from, way, cloth, 20, 0.42) : '',
    ]
  }
  const skirt = skirts[bottom]
  const [, grip] = points(arms[1])
  const held = holding ? at({ x: pose === 'hold' ? 0 : grip[0], y: grip[1] }, holding) : ''
  const face = { x: 0, y: -174, size: 0.62, turn: tilt }
  return [
    at({ y: drop }, [
      pack ? lit(box(-31, -146, 62, 62, 18), ...tones(pack), 4) : '',
      at(face, behindHead(who)),
    ]),
    stance === 'ground' && skirt
      ? path(soft('-20 -20, 0 -26, 20 -20, 50 -6, 30 3, -30 3, -50 -6'), tones(below)[0])
      : [leg(1), leg(-1)],
    skirt && stance !== 'ground'
      ? [
          lit(skirt, ...tones(below), 5),
          bottom === 'sarong'
            ? within(skirt, batik(-30, -84, 60, 80, { colour: white, size: 12, fade: 0.35 }))
            : '',
        ]
      : '',
    at({ y: drop }, [
      path('M-7 -160H7V-146Q0 -138 -7 -146Z', tone.shade),
      lit(torso, ...tones(top), 4),
      pattern ? within(torso, batik(-28, -152, 56, 84, { colour: pattern, size: 13 })) : '',
      veiled ? '' : path('M-8 -149Q0 -136 8 -149Z', tone.shade),
      pack
        ? [-1, 1].map((side) =>
            line(`M${side * 14} -146Q${side * 19} -130 ${side * 16} -104`, tones(pack)[1], 5),
          )
        : '',
      pose === 'hold' ? [held, arm(1), arm(-1)] : [arm(-1), held, arm(1)],
      at(face, [
        veiled
          ? lit(soft('-36 10, 0 30, 36 10, 42 50, 4 76, -42 50'), ...tones(who.hatColours ?? blue), 4)
          : '',
        head(who),
      ]),
    ]),
  ]
}
