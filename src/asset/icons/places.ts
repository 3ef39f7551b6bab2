import IconCategory from '@tabler/icons-react-native/IconCategory'
import IconClock from '@tabler/icons-react-native/IconClock'
import IconFlame from '@tabler/icons-react-native/IconFlame'
import IconLanguage from '@tabler/icons-react-native/IconLanguage'
import IconMap2 from '@tabler/icons-react-native/IconMap2'
import IconMapPin from '@tabler/icons-react-native/IconMapPin'
import IconMapPinExclamation from '@tabler/icons-react-native/IconMapPinExclamation'
import IconMapPinMinus from '@tabler/icons-react-native/IconMapPinMinus'
import IconMapPinX from '@tabler/icons-react-native/IconMapPinX'
import IconTrendingUp from '@tabler/icons-react-native/IconTrendingUp'
import IconVideoFilled from '@tabler/icons-react-native/IconVideoFilled'
import { colors } from '@/theme/colors'
import { icon, outline } from './icon'
import {
  at,
  blue,
  box,
  disc,
  edged,
  green,
  ice,
  line,
  pale,
  pin,
  plus,
  sky,
  solid,
  white,
  yellow,
} from './shapes'

export const IcLanguage = outline(IconLanguage, blue, 20)
export const IcMapMarkerExclamation = outline(IconMapPinExclamation)
export const IcMapMarkerMinus = outline(IconMapPinMinus)
export const IcMapMarkerTimes = outline(IconMapPinX)
export const IcMapsIcon = outline(IconMap2)
export const IcOnline = outline(IconVideoFilled, blue, 16)
export const IcPinPoint = outline(IconMapPin)
export const IcPinPointExperience = outline(IconMapPin, blue, 20)
export const IcPlaceCategory = outline(IconCategory)
export const IcTime = outline(IconClock, blue, 20)
export const IcTrending = outline(IconFlame)
export const IcTrendingUp = outline(IconTrendingUp)

const waves =
  'M5.25 3.25a3.9 3.9 0 0 0 0 5.5m5.5-5.5a3.9 3.9 0 0 1 0 5.5M3.25 1a7 7 0 0 0 0 10m9.5-10a7 7 0 0 1 0 10'
export const IcSensors = icon([16, 12], [solid('fill', disc(8, 6, 1.75)), line('fill', waves)], {
  inks: { fill: colors.blue50 },
})

const smallPin = 'M16 7.5c0 3.9-3.4 7.4-5.3 9a1.1 1.1 0 0 1-1.4 0C7.4 14.9 4 11.4 4 7.5a6 6 0 0 1 12 0z'
export const IcMapPin = icon(
  20,
  [
    solid('#E0E0E0', 'M3 18.1538a7 1.6538 0 1 1 14 0 7 1.6538 0 1 1-14 0z'),
    line('#BDBDBD', smallPin + disc(10, 7.5, 2)),
  ],
  { open: true },
)

export const IcPinCategory = icon(40, [
  line(pale, disc(20, 20, 19.25)),
  ...at(10, 10, [solid(blue, pin), solid(yellow, disc(12, 9.5, 3))], 0.84),
])

export const IcAddPlace = icon(64, [
  solid(ice, 'M10 55a22 6 0 1 1 44 0 22 6 0 1 1-44 0z'),
  ...at(5, 3, [solid(blue, pin), solid(yellow, disc(12, 9.5, 5)), ...at(12, 9.5, [plus], 0.85)], 2.25),
])

export const IcMapInfo = icon(32, [
  solid(
    sky,
    'M3 10.4a2 2 0 0 1 1.3-2L11 5v19l-6.2 3.1A1.3 1.3 0 0 1 3 26zM21 9l6.2-3.1A1.3 1.3 0 0 1 29 7v15.6a2 2 0 0 1-1.3 2L21 28z',
  ),
  solid(blue, 'm11 5 10 4v19l-10-4z'),
  ...at(11.5, 2.5, [edged(yellow, white, pin, 2), solid(white, disc(12, 9.5, 3))], 0.75),
])

const sparkle = 'M12 2c.9 6 4 9.1 10 10-6 .9-9.1 4-10 10-.9-6-4-9.1-10-10 6-.9 9.1-4 10-10z'
export const IcSpotlight = icon(24, [
  ...at(-0.5, 3.2, [solid(yellow, sparkle)], 0.85),
  ...at(14, 0.5, [solid(blue, sparkle)], 0.42),
])

export const IcIndonesianFlag = icon(
  [24, 16],
  [
    edged(white, pale, box(0.5, 0.5, 23, 15, 1.5), 1),
    solid('#E70011', 'M2 0h20a2 2 0 0 1 2 2v6H0V2a2 2 0 0 1 2-2z'),
  ],
)
export const IcIndonesiaFlagCircle = icon(24, [
  edged(white, pale, disc(12, 12, 11.5), 1),
  solid('#E70011', 'M0 12a12 12 0 0 1 24 0z'),
])

const shield =
  'M11.2 1.9a2 2 0 0 1 1.6 0l6.5 2.8a2 2 0 0 1 1.2 1.8v4.8c0 5-3.2 8.9-7.8 10.6a2 2 0 0 1-1.4 0c-4.6-1.7-7.8-5.6-7.8-10.6V6.5a2 2 0 0 1 1.2-1.8z'
const certified = [solid('tint', shield), line(white, 'm8.25 11.75 2.6 2.6 4.9-5.1', 2)]
export const IcShield = icon(16, certified, { viewBox: '0 0 24 24', inks: { tint: green } })
export const IcChse = icon(24, certified, { inks: { tint: blue } })

const ribbons =
  'M9 19.5 6.2 29a.9.9 0 0 0 1.1 1l3.7-1.6 2.2 2.4a.9.9 0 0 0 1.5-.3L16 26l1.3 4.5a.9.9 0 0 0 1.5.3l2.2-2.4 3.7 1.6a.9.9 0 0 0 1.1-1L23 19.5z'
export const IcCertifiedCHSE = icon(32, [
  solid(yellow, ribbons),
  edged(blue, white, disc(16, 12.5, 11)),
  line(white, 'm11.25 12.75 3.25 3.25 6.25-6.5', 2.5),
])
