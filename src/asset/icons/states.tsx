import IconCircleCheck from '@tabler/icons-react-native/IconCircleCheck'
import IconHelpCircle from '@tabler/icons-react-native/IconHelpCircle'
import Svg, { Path } from 'react-native-svg'
import { colors } from '@/theme/colors'
import { type IconProps, icon, outline } from './icon'
import { amber, at, blue, box, disc, line, red, silver, solid, star, white, yellow } from './shapes'

export const IcQuestionMark = outline(IconHelpCircle)
export const IcSuccessRounded = outline(IconCircleCheck, white)

const octagon =
  'M9 3.2h6a2 2 0 0 1 1.4.6l3.8 3.8a2 2 0 0 1 .6 1.4v6a2 2 0 0 1-.6 1.4l-3.8 3.8a2 2 0 0 1-1.4.6H9a2 2 0 0 1-1.4-.6l-3.8-3.8a2 2 0 0 1-.6-1.4V9a2 2 0 0 1 .6-1.4l3.8-3.8A2 2 0 0 1 9 3.2z'
const notice = (colour: string, frame: string, mark: string, dot: string) =>
  icon(24, [line('tint', frame + mark), line('tint', dot, 2)], { inks: { tint: colour } })
export const IcInfo = notice(blue, disc(12, 12, 9), 'M12 11.5v4.5', 'M12 8.1h.01')
export const IcInfoOctagon = notice(amber, octagon, 'M12 11.5v4.5', 'M12 8.1h.01')
export const IcWarningOutline = notice(red, disc(12, 12, 9), 'M12 8v4.5', 'M12 15.9h.01')

export const IcAlertMenu = icon(20, [
  line(amber, `${disc(10, 10, 8.25)}M10 6v4.5`),
  line(amber, 'M10 13.6h.01', 2),
])

const triangle = 'M8.27 2.5a2 2 0 0 1 3.46 0l6.6 11.5a2 2 0 0 1-1.73 3H3.4a2 2 0 0 1-1.73-3z'
export const IcWarningTriangle = icon(20, [
  solid(amber, triangle + box(9.1, 6.25, 1.8, 5, 0.9) + disc(10, 13.5, 1.05)),
])

export const IcCheckboxActive = icon(
  24,
  [solid('fill', box(3, 3, 18, 18, 4)), line(white, 'm7.75 12.25 3 3 5.5-6', 2)],
  { inks: { fill: blue } },
)
export const IcCheckboxUnactive = icon(24, [line('tint', box(3.75, 3.75, 16.5, 16.5, 3.25))], {
  inks: { tint: silver },
})

export const IcRadioButtonActive = icon(
  20,
  [line('stroke', disc(10, 10, 8.25)), solid('fill', disc(10, 10, 4.5))],
  { inks: { stroke: blue, fill: blue } },
)
// Callers colour both forms alike, so a `fill` must not make this one look chosen.
export const IcRadioButtonInactive = icon(20, [line('tint', disc(10, 10, 8.25))], { inks: { tint: silver } })

const track = box(0, 0, 44, 24, 12)
export const IcSwitchEnable = icon([44, 24], [solid(blue, track), solid(white, disc(32, 12, 9.5))])
export const IcSwitchDisable = icon([44, 24], [solid(silver, track), solid(white, disc(12, 12, 9.5))])

/** The same switch, which `fill` gives another colour where its background is coloured. */
export const IcToggleOn = icon([44, 24], [solid('fill', track), solid(white, disc(32, 12, 9.5))], {
  inks: { fill: blue },
})
export const IcToggleOff = IcSwitchDisable

const rating = (size: number, colour: string) =>
  icon(size, [solid('tint', star)], { viewBox: '0 0 24 24', inks: { tint: colour } })
export const IcSmallStar = rating(14, yellow)
export const IcStarBlue = rating(16, blue)
export const IcStars = rating(20, yellow)

export const IcStarCircle = icon(20, [
  line(blue, 'M12.6 2.2a8.25 8.25 0 1 0 5.2 5.2'),
  ...at(4.6, 4.9, [solid(yellow, star)], 0.45),
  solid(yellow, disc(17, 3, 3)),
])

/** The notch at a ticket's edge: a half disc, and a white line that hides the border on its open side. */
export const IcHalfCircle = ({
  width = 9,
  height = 16,
  position = 'left',
  isSelected,
}: IconProps & { position?: string; isSelected?: boolean }) => {
  const transform = position === 'left' ? undefined : 'rotate(180 4.5 8)'
  const outlineColour = isSelected ? colors.blue50 : colors.black20
  return (
    <Svg aria-hidden width={width} height={height} viewBox="0 0 9 16">
      <Path d="M0 .57A7.5 7.5 0 1 1 0 15.43" fill={white} stroke={outlineColour} transform={transform} />
      <Path d="M.5 1v14" fill="none" stroke={white} transform={transform} />
    </Svg>
  )
}
