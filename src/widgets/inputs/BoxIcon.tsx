import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '../base/Touchable'
import { TouchableOpacity } from '../base/TouchableOpacity'

export interface BoxIconProps {
  source?: ReactNode
  style?: StyleProp<ViewStyle>
  onPress?(): void
  /** What the icon does, for screen readers. */
  label?: string
}

interface Props {
  icon?: BoxIconProps
  withRipple?: boolean
}

/** An icon or a short text beside what is typed. Without `onPress`, a touch on it goes to the field. */
export function BoxIcon({ icon = {}, withRipple }: Props) {
  const { source, label, ...press } = icon
  if (!source) return null
  if (!press.onPress) return <View style={press.style}>{source}</View>
  const common = { ...press, accessibilityLabel: label, hitSlop: 10 }
  return withRipple ? (
    <Touchable {...common} rippleContainerBorderRadius={8}>
      {source}
    </Touchable>
  ) : (
    <TouchableOpacity {...common}>{source}</TouchableOpacity>
  )
}
