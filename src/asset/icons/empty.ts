import { icon } from './icon'
import {
  at,
  badge,
  bell,
  blue,
  box,
  bulb,
  disc,
  edged,
  ice,
  line,
  mist,
  plus,
  type Shape,
  sky,
  solid,
  white,
  yellow,
} from './shapes'

/** The scene that all empty states share. */
const scene = (object: Shape[], scale = 1) =>
  icon(
    [120 * scale, 100 * scale],
    [
      solid(mist, 'M14 54c0-24 18-44 46-44s47 16 47 42-18 38-48 38S14 78 14 54z'),
      solid(ice, 'M32 86a28 4 0 1 1 56 0 28 4 0 1 1-56 0z'),
      line(yellow, 'M16 24v6m-3-3h6', 2),
      line(sky, 'M107 21v6m-3-3h6M111 68h.01', 2),
      ...object,
    ],
    { viewBox: '0 0 120 100' },
  )

export const IcEmptyI = scene([
  solid(sky, 'm36 46 24-9 24 9-24 9z'),
  solid(blue, 'm36 46 24 9v31a3 3 0 0 1-1-.2l-20.6-7.6A3.5 3.5 0 0 1 36 75z'),
  solid('#0072B3', 'm84 46-24 9v31a3 3 0 0 0 1-.2l20.6-7.6A3.5 3.5 0 0 0 84 75z'),
  solid(white, 'm36 46 24 9-6.5 9.2a2 2 0 0 1-2.3.7l-21.5-8a1.6 1.6 0 0 1-.7-2.5z'),
  solid(white, 'm84 46-24 9 6.5 9.2a2 2 0 0 0 2.3.7l21.5-8a1.6 1.6 0 0 0 .7-2.5z'),
  line(yellow, 'M60 30v-9m-12 11-4.5-7M72 32l4.5-7', 2.5),
])

const glass = (mark: string) => [
  line(yellow, 'm73 64 12 12', 8),
  edged(white, blue, disc(56, 47, 23), 5),
  line(sky, mark, 3.5),
]
export const IcEmptySearch = scene(glass('M49 42v.01m14-.01v.01M48 56.5a11 11 0 0 1 16 0'), 1.5)
export const IcSearchEmpty = icon(48, glass('m50 41 12 12m0-12-12 12'), { viewBox: '28 19 64 64' })

export const IcEmptyNotification = scene([
  ...at(26, 17, bell, 2.85),
  line(sky, 'M84 24h7l-7 8h7m3 7h5l-5 6h5', 2.5),
])

const heart =
  'M60 80c-15-10-27-20.5-27-34a14.5 14.5 0 0 1 14.5-14.5A15 15 0 0 1 60 38.2a15 15 0 0 1 12.5-6.7A14.5 14.5 0 0 1 87 46c0 13.5-12 24-27 34z'
export const IcEmptyWishlist = scene([
  solid(blue, heart),
  line(white, 'M40 46a7.5 7.5 0 0 1 7.5-7.5', 3),
  ...at(85, 70, badge(plus), 1.6),
])

export const IcProfileEmptyPhoto = scene([
  edged(sky, white, box(42, 26, 44, 38, 6), 2),
  edged(white, blue, box(30, 36, 50, 42, 6), 3.5),
  solid(yellow, disc(43, 49, 4.5)),
  solid(blue, 'm34 74 13-14a3 3 0 0 1 4.4 0l5 5.3 7.4-8.5a3 3 0 0 1 4.5 0L76 65.5V74z'),
])

const bubble =
  'M36 34h36a7 7 0 0 1 7 7v20a7 7 0 0 1-7 7H55L44.5 78a2 2 0 0 1-3.4-1.4V68H36a7 7 0 0 1-7-7V41a7 7 0 0 1 7-7z'
export const IcProfileEmptyReview = scene([
  solid(sky, box(45, 26, 46, 32, 7)),
  edged(blue, white, bubble, 2),
  solid(yellow, disc(43, 51, 3) + disc(54, 51, 3) + disc(65, 51, 3)),
])

export const IcProfileEmptyTips = scene(at(28, 18, bulb, 2.7))

const face = (colour: string, features: string) => [solid(colour, disc(0, 0, 20)), line(white, features, 3)]
export const IcCardMood = icon(
  [96, 72],
  [
    ...at(75, 45, face(sky, 'M-10-4a4 4 0 0 1 6 0M4-4a4 4 0 0 1 6 0M-5 6H5'), 0.85),
    ...at(35, 35, face(yellow, 'M-7-6v2M7-6v2M-9 4a10 10 0 0 0 18 0'), 1.15),
  ],
)

const pips = disc(-10, -10, 3.6) + disc(10, -10, 3.6) + disc(-10, 10, 3.6) + disc(10, 10, 3.6)
const dice = [solid(white, box(-20, -20, 40, 40, 9)), solid(blue, pips), solid(yellow, disc(0, 0, 4.4))]
export const IcDice = icon(
  56,
  dice.map((shape) => ({ ...shape, transform: 'translate(28 28) rotate(-12)' })),
)
