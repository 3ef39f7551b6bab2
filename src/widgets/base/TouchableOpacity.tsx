import type { ComponentProps } from 'react'
import { TouchableOpacity as Fading, View, type ViewProps } from 'react-native'

export interface TouchableOpacityProps extends ComponentProps<typeof Fading> {
  /** The box that holds the children. */
  boxProps?: ViewProps
}

export function TouchableOpacity({ boxProps, children, ...props }: TouchableOpacityProps) {
  const isAccessible = props.accessible !== false
  const { accessibilityRole = isAccessible ? 'button' : undefined } = props
  // The one chosen button of several is "selected" on phones, "pressed" in browsers.
  const browser = accessibilityRole === 'button' && { 'aria-pressed': props['aria-selected'] }
  return (
    <Fading
      activeOpacity={0.8}
      focusable={isAccessible}
      {...browser}
      {...props}
      accessibilityRole={accessibilityRole}
    >
      <View {...boxProps}>{children}</View>
    </Fading>
  )
}
