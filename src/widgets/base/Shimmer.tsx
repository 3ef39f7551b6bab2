import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { getTwStyle, tw } from '@/theme'
import { Sweep } from './Sweep'

interface Props {
  /** `Grey` shapes, and plain boxes around them. */
  children: ReactNode
  style?: string | StyleProp<ViewStyle>
  /** Milliseconds that one sweep takes. */
  duration?: number
}

/**
 * A loading placeholder: grey shapes in the layout of the coming content, under a white highlight that sweeps
 * over them. The background must be white.
 */
export const Shimmer = ({ children, style, duration = 1000 }: Props) => (
  <View aria-hidden style={[tw`overflow-hidden`, getTwStyle<ViewStyle>(style)]}>
    {children}
    <Sweep duration={duration} />
  </View>
)

export const Grey = ({ style }: { style: string | StyleProp<ViewStyle> }) => (
  <View style={[tw`bg-gray`, getTwStyle<ViewStyle>(style)]} />
)
