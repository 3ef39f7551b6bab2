// Kasi, a young tarsier with a travel pack: the app's own face for results, empty states and waiting.

import { at, box, line, lit, oval, path, points, soft, within } from './core.mjs'
import { blue, white, yellow } from './palette.mjs'

const fur = { main: '#EFA04B', shade: '#D9823A', dark: '#B9662C', pale: '#FFEBCB', paleShade: '#F9D6A5' }
const night = '#3A2522'

/** Hands as [elbow, hand], left then right as seen, from the feet's middle. */
const poses = {
  stand: ['-56 -62, -50 -34', '56 -62, 50 -34'],
  wave: ['-56 -62, -50 -34', '70 -78, 88 -112'],
  cheer: ['-70 -78, -86 -116', '70 -78, 86 -116'],
  hold: ['-54 -54, -24 -44', '54 -54, 24 -44'],
  offer: ['-56 -62, -50 -34', '66 -62, 84 -66'],
  worry: ['-52 -50, -9 -58', '52 -50, 9 -58'],
}

/** A paw at a point, its fingers turned away from straight down. */
export const paw = ([x, y], turn = 0) =>
  at(
    { x, y, turn },
    path(oval(0, 0, 8.5), fur.shade),
    [-38, 0, 38].map((a) => {
      const b = (a * Math.PI) / 180
      return path(oval(Math.sin(b) * 11.5, Math.cos(b) * 11.5, 5.2), fur.shade)
    }),
  )

const arm = (side, [elbow, end]) => {
  const from = [side * 30, -80]
  const mid = [(from[0] + end[0]) / 2, (from[1] + end[1]) / 2]
  const bend = [elbow[0] * 1.6 - mid[0] * 0.6, elbow[1] * 1.6 - mid[1] * 0.6]
  const turn = (Math.atan2(end[0] - elbow[0], end[1] - elbow[1]) * -180) / Math.PI
  return [line(`M${from.join(' ')}Q${bend.join(' ')} ${end.join(' ')}`, fur.shade, 15), paw(end, turn)]
}

const ear = (side, droop) =>
  at({ x: side * 54, y: -46 + droop * 14, turn: side * (38 + droop * 44) }, [
    lit(oval(0, -12, 19, 27), fur.main, fur.shade, 3),
    path(oval(0, -9, 11, 18), '#F7B9A0'),
  ])

const eye = (side, mood, look = [0, 0]) => {
  const x = side * 29
  if (mood === 'joy') return line(`M${x - 17} -8Q${x} -33 ${x + 17} -8`, night, 7)
  if (mood === 'sleep') return line(`M${x - 17} -14Q${x} 4 ${x + 17} -14`, night, 6)
  const globe = oval(x, -12, 25)
  const lid = {
    sad: soft(
      [
        [x - 34, -50],
        [x + 34, -50],
        [x + 30, side > 0 ? -18 : -36],
        [x, -28],
        [x - 30, side > 0 ? -36 : -18],
      ],
      { tension: 0.6 },
    ),
  }[mood]
  return [
    path(globe, yellow.main),
    within(globe, [
      path(oval(x + look[0] * 7, -12 + look[1] * 7, 19.5), night),
      path(oval(x - 7 + look[0] * 5, -20 + look[1] * 5, 6.5), white),
      path(oval(x + 8 + look[0] * 5, -5 + look[1] * 5, 3), white, 0.85),
      lid ? path(lid, fur.main) : '',
    ]),
  ]
}

const mouths = {
  happy: [
    path('M-13 25Q0 29 13 25Q11 42 0 42Q-11 42 -13 25Z', '#7E2C33'),
    path('M-7 37Q0 31 7 37Q4 42 0 42Q-4 42 -7 37Z', '#F08C7C'),
  ],
  smile: line('M-10 26Q0 36 10 26', night, 4),
  joy: [
    path('M-17 22Q0 28 17 22Q15 46 0 46Q-15 46 -17 22Z', '#7E2C33'),
    path('M-9 40Q0 31 9 40Q5 46 0 46Q-5 46 -9 40Z', '#F08C7C'),
  ],
  sad: line('M-10 35Q0 25 10 35', night, 4),
  busy: [path('M1 29h12v6a6 6 0 0 1 -12 0Z', '#F08C7C'), line('M-11 28Q0 32 13 28', night, 4)],
  sleep: path(oval(0, 30, 5, 6), '#7E2C33'),
}

/** Kasi's head alone, its middle at 0 0, about 150 wide. Moods: happy, smile, joy, sad, busy, sleep. */
export const kasiHead = ({ mood = 'happy', look } = {}) => {
  const sad = mood === 'sad'
  const face = soft('0 -58, 48 -48, 69 -8, 52 36, 0 52, -52 36, -69 -8, -48 -48')
  const gaze = sad ? [0, 0.35] : mood === 'busy' ? (look ?? [0.2, 0.8]) : look
  return [
    ear(-1, sad ? 1 : 0),
    ear(1, sad ? 1 : 0),
    lit(face, fur.main, fur.shade, 5),
    path(soft('0 -2, 30 8, 40 26, 22 45, 0 50, -22 45, -40 26, -30 8'), fur.pale),
    path(soft('0 -60, 7 -46, 0 -32, -7 -46'), fur.shade),
    eye(-1, mood, gaze),
    eye(1, mood, gaze),
    path(oval(-45, 22, 9, 6), '#F0836A', 0.55),
    path(oval(45, 22, 9, 6), '#F0836A', 0.55),
    path(soft('-8 11, 0 9, 8 11, 0 19'), night),
    mouths[mood] ?? mouths.smile,
    sad ? path('M-50 14Q-41 26 -50 31Q-59 26 -50 14Z', blue.light) : '',
  ]
}

const standingFoot = (side) =>
  path(
    soft([
      [side * 10, -8],
      [side * 24, -14],
      [side * 42, -5],
      [side * 40, 2],
      [side * 12, 3],
    ]),
    fur.shade,
  )

/** The sole of a foot, as it shows when Kasi sits or lies. */
export const sole = () => [
  lit(oval(0, 0, 14, 17), fur.main, fur.shade, 2.5),
  path(oval(0, 4, 7, 7.5), '#F7B9A0'),
  [-6.5, 0, 6.5].map((x) => path(oval(x, -8 - (x ? 0 : 1.5), 2.6), '#F7B9A0')),
]

/** The tail, from where it grows at 18 -12. */
export const curl = line(
  'M18 -12C62 4 104 -8 103 -44C102 -70 72 -70 74 -50C75 -41 86 -40 87 -48',
  fur.dark,
  9,
)
const tails = { right: curl, left: at({ flip: true }, curl), none: '' }

/**
 * Kasi from head to toe, standing on 0 0, about 205 high and 150 wide.
 * `pose`: stand, wave, cheer, hold, offer, worry, or `arms` of your own. `holding`: shapes around the point between
 * the hands (hold, worry), else around the right hand. `tilt` leans the head, `look` turns the eyes, `wearing` lies
 * over the head, whose middle is 0 0. `seated` shows the soles. `tail`: right, left or none.
 */
export const kasi = ({
  mood = 'happy',
  pose = 'stand',
  arms: reach = poses[pose],
  look,
  tilt = 0,
  holding = '',
  wearing = '',
  pack = true,
  tail = 'right',
  seated = false,
} = {}) => {
  const arms = reach.map(points)
  const both = pose === 'hold' || pose === 'worry'
  const grip = both ? [0, arms[0][1][1] - 4] : arms[1][1]
  const held = holding ? at({ x: grip[0], y: grip[1] }, holding) : ''
  const body = soft('0 -100, 30 -86, 42 -46, 32 -10, 0 -3, -32 -10, -42 -46, -30 -86')
  return [
    tails[tail],
    pack ? lit(box(-49, -92, 98, 70, 22), blue.main, blue.dark, 5) : '',
    seated ? '' : [-1, 1].map(standingFoot),
    lit(body, fur.main, fur.shade, 5),
    path(soft('0 -84, 20 -70, 27 -42, 18 -14, 0 -8, -18 -14, -27 -42, -20 -70'), fur.pale),
    pack
      ? [-1, 1].map((side) => line(`M${side * 22} -92Q${side * 35} -70 ${side * 34} -34`, blue.main, 8))
      : '',
    seated ? [-1, 1].map((side) => at({ x: side * 31, y: -9, turn: side * 16 }, sole())) : '',
    both ? [held, arm(-1, arms[0]), arm(1, arms[1])] : [arm(-1, arms[0]), held, arm(1, arms[1])],
    at({ y: -142, turn: tilt }, kasiHead({ mood, look }), wearing),
  ]
}
