import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { getTwStyle, tw } from '@/theme'
import { Sweep } from './Sweep'

interface Props {
  /** `Grey` shapes, and plain boxes around them. */
  children: ReactNode
  style?: string | StyleProp<ViewStyle>
  /** Of one sweep. */
  duration?: number
}

/** Grey shapes in the layout of what comes, under a white highlight that sweeps over them. The ground must be white. */
export const Shimmer = ({ children, style, duration = 1000 }: Props) => (
  <View aria-hidden style={[tw`overflow-hidden`, getTwStyle<ViewStyle>(style)]}>
    {children}
    <Sweep duration={duration} />
  </View>
)

export const Grey = ({ style }: { style: string | StyleProp<ViewStyle> }) => (
  <View style={[tw`bg-gray`, getTwStyle<ViewStyle>(style)]} />
)
