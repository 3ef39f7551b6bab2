import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '../base/Touchable'
import { TouchableOpacity } from '../base/TouchableOpacity'

export interface BoxIconProps {
  source?: ReactNode
  style?: StyleProp<ViewStyle>
  onPress?(): void
  /** What it does, for screen readers. */
  label?: string
}

interface Props {
  icon?: BoxIconProps
  withRipple?: boolean
}

/** What stands beside a field's text; without an action of its own a touch goes to the field. */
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
