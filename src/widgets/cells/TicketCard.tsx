import type { ReactNode } from 'react'
import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { type ColorName, colors, tw } from '@/theme'
import { DashedLine } from '../base/DashedLine'

interface Paper {
  /** The colours of the paper and of its outline. */
  ground?: ColorName
  edge?: ColorName
}

interface PartProps extends Paper {
  /** Whether the part is the first or the last one, with round corners. */
  end?: 'top' | 'bottom'
  children?: ReactNode
}

const ends = { top: 'rounded-t-4 border-t pt-4 pb-2', bottom: 'rounded-b-4 border-b pt-2 pb-4' }

/** One part of a paper ticket. Between two parts stands a `TicketPerforation`. */
export const TicketPart = ({ end, ground = 'white', edge = 'outline', children }: PartProps) => (
  <View style={tw`border-l border-r border-${edge} bg-${ground} px-4 ${end ? ends[end] : 'py-2'}`}>
    {children}
  </View>
)

/** A half circle that is cut out of the ticket's edge, so that the background shows there. */
const Notch = ({ ground, next, edge, isRight }: Required<Paper> & { next: ColorName; isRight?: boolean }) => (
  <View style={isRight && { transform: [{ scaleX: -1 }] }}>
    <Svg width={12} height={22}>
      <Path d="M0.5 0 V1 A10 10 0 0 1 0.5 21 V22 H12 V0 Z" fill={colors[ground]} />
      {next !== ground && <Path d="M10.5 11 A10 10 0 0 1 0.5 21 V22 H12 V11 Z" fill={colors[next]} />}
      <Path d="M0.5 0 V1 A10 10 0 0 1 0.5 21 V22" fill="none" stroke={colors[edge]} />
    </Svg>
  </View>
)

interface PerforationProps extends Paper {
  /** The colour of the part below, if it differs. */
  next?: ColorName
  dashes?: ColorName
  children?: ReactNode
}

/** A dashed line across the ticket, with a label on it if there is one. */
export const TicketPerforation = ({
  ground = 'white',
  edge = 'outline',
  next = ground,
  dashes = 'black30',
  children,
}: PerforationProps) => (
  <View style={[tw`flex-row items-center`, !!children && tw`z-10`]}>
    <Notch {...{ ground, next, edge }} />
    <View style={tw`h-[22px] flex-1 justify-center bg-${ground}`}>
      {next === ground ? (
        <DashedLine color={colors[dashes]} />
      ) : (
        <View style={tw`absolute inset-x-0 bottom-0 h-[11px] bg-${next}`} />
      )}
      {/* Higher than the notches, so that a label in large letters fits. */}
      {children && (
        <View style={tw`absolute -top-3 -bottom-3 inset-x-0 items-center justify-center`}>{children}</View>
      )}
    </View>
    <Notch {...{ ground, next, edge }} isRight />
  </View>
)
