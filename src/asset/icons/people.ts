import { colors } from '@/theme/colors'
import { icon, neverRerendered } from './icon'
import {
  amber,
  at,
  badge,
  blue,
  box,
  bulb,
  disc,
  green,
  type Shape,
  silver,
  sky,
  solid,
  star,
  white,
  yellow,
} from './shapes'

const head = disc(12, 7, 4.5)
const shoulders = 'M3.5 19.8c0-3.8 3.4-6.5 8.5-6.5s8.5 2.7 8.5 6.5a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2z'
const person = [solid(yellow, head), solid(blue, shoulders)]
const group = [...at(8.75, 1, [solid(sky, head + shoulders)], 0.7), ...at(-2.25, 1.5, person, 0.9)]

export const IcUser = neverRerendered(icon(24, person, { viewBox: null, open: true }))
export const IcPerson = icon(24, person)
export const IcGroup = icon(24, group)
export const IcGroupExclusive = icon(24, [
  ...group,
  ...at(18, 17.5, badge(...at(-4.75, -4.9, [solid(white, star)], 0.4)), 0.82),
])

/** Shows how crowded a place is, by the number of people and by their colour. */
const crowd = (size: number, colour: string, middle: number, others: number[]) => {
  const behind = others.flatMap((x) =>
    at(x, 4.36, [{ ...solid(colour, head + shoulders), fillOpacity: 0.5 }], 0.8),
  )
  return icon(size, [...behind, ...at(middle, 0, [solid(colour, head + shoulders)])], {
    viewBox: '0 0 24 24',
  })
}
export const IcCrowdlvFree = crowd(24, green, 0, [])
export const IcCrowdlvCrowded = crowd(24, amber, -3, [7.5])
export const IcCrowdlvFull = crowd(24, colors.red50, 0, [-2.8, 7.6])
export const IcQuite = crowd(16, green, 0, [])
export const IcCrowd = crowd(16, amber, -3, [7.5])
export const IcPadat = crowd(16, colors.red50, 0, [-2.8, 7.6])

const mountains = [
  { ...solid(white, 'M12.25 31.5 20.75 17l5 8.2 2.75-4.2 7.25 10.5z'), stroke: white, strokeWidth: 2.5 },
]
const compass = [
  solid(white, disc(24, 24, 12.5) + disc(24, 24, 9.5)),
  solid(white, 'm30.5 17.5-4.1 8.9-8.9 4.1 4.1-8.9z'),
]
const bigStar = at(9, 8.5, [solid(white, star)], 1.25)

const plate = (d: string, turn = 0): Shape => ({ ...solid('tint', d), transform: `rotate(${turn} 24 24)` })
const square = box(8.5, 8.5, 31, 31, 5)
const circle = [plate(disc(24, 24, 20))]
const rosette = [plate(square), plate(square, 45)]
const hexagon = [
  plate(
    'M21.5 3.7a5 5 0 0 1 5 0l13 7.5a5 5 0 0 1 2.5 4.3v17a5 5 0 0 1-2.5 4.3l-13 7.5a5 5 0 0 1-5 0l-13-7.5A5 5 0 0 1 6 32.5v-17a5 5 0 0 1 2.5-4.3z',
  ),
]
const medal = (colour: string, form: Shape[], mark: Shape[]) =>
  icon(48, [...form, ...mark], { inks: { tint: colour } })
export const IcBadgeAdventurer = medal(silver, circle, mountains)
export const IcBadgeAdventurerActive = medal(sky, circle, mountains)
export const IcBadgeExplorer = medal(silver, hexagon, compass)
export const IcBadgeExplorerActive = medal(blue, hexagon, compass)
export const IcBadgeSuperExplorer = medal(silver, rosette, bigStar)
export const IcBadgeSuperExplorerActive = medal(yellow, rosette, bigStar)

const camera = [
  solid(blue, box(1.5, 5, 14, 14, 3)),
  solid(yellow, 'm17 10.7 3.8-2.5a1.1 1.1 0 0 1 1.7.9v5.8a1.1 1.1 0 0 1-1.7.9L17 13.3z'),
  solid(white, disc(5.5, 9, 1.5)),
]
export const IcLiveLevel = icon(24, camera)
export const IcLiveCamera = icon(32, camera, { viewBox: '0 0 24 24' })

export const IcTipsLevel = icon(24, bulb)
export const IcInsiderTips = icon(32, bulb, { viewBox: '0 0 24 24' })

const speech =
  'M5 2.5h14a3 3 0 0 1 3 3v9.75a3 3 0 0 1-3 3h-4.3l-3.5 3.5a1 1 0 0 1-1.7-.7v-2.8H5a3 3 0 0 1-3-3V5.5a3 3 0 0 1 3-3z'
export const IcReviewLevel = icon(24, [solid(blue, speech), ...at(6.3, 4.6, [solid(yellow, star)], 0.475)])
