import type { ReactNode } from 'react'
import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { colors, tw } from '../../../theme'
import { DashedLine } from '../../../widgets'

interface PartProps {
  /** Closes the ticket above or below. */
  end?: 'top' | 'bottom'
  children?: ReactNode
}

const ends = { top: 'rounded-t-4 border-t pt-4 pb-2', bottom: 'rounded-b-4 border-b pt-2 pb-4' }

/** A paper ticket is made of parts with perforations between them. */
export const TicketPart = ({ end, children }: PartProps) => (
  <View style={tw`border-l border-r border-outline bg-white px-4 ${end ? ends[end] : 'py-2'}`}>
    {children}
  </View>
)

/** Half a circle is cut out of the edge, so that the ground shows. */
const Notch = ({ isRight }: { isRight?: boolean }) => (
  <View style={isRight && { transform: [{ scaleX: -1 }] }}>
    <Svg width={12} height={22}>
      <Path d="M0.5 0 V1 A10 10 0 0 1 0.5 21 V22 H12 V0 Z" fill={colors.white} />
      <Path d="M0.5 0 V1 A10 10 0 0 1 0.5 21 V22" fill="none" stroke={colors.outline} />
    </Svg>
  </View>
)

/** A dashed line across the ticket, with a label on it if there is one. */
export const TicketPerforation = ({ children }: { children?: ReactNode }) => (
  <View style={tw`flex-row items-center`}>
    <Notch />
    <View style={tw`h-[22px] flex-1 justify-center bg-white`}>
      <DashedLine color={colors.black30} />
      {children && <View style={tw`absolute inset-0 items-center justify-center`}>{children}</View>}
    </View>
    <Notch isRight />
  </View>
)
