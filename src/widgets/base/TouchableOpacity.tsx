import type { ComponentProps } from 'react'
import { View, type ViewProps } from 'react-native'
import { Fading } from './Fading'
import { hitArea } from './hitArea'
import { selectedState } from './selectedState'

export interface TouchableOpacityProps extends ComponentProps<typeof Fading> {
  /** The box that holds the children. */
  boxProps?: ViewProps
}

/** The usual way to make something pressable: it fades while it is pressed. */
export function TouchableOpacity({ boxProps, children, ...props }: TouchableOpacityProps) {
  const isAccessible = props.accessible !== false
  const { accessibilityRole = isAccessible ? 'button' : undefined } = props
  return (
    <Fading
      activeOpacity={0.8}
      focusable={isAccessible}
      {...props}
      {...(accessibilityRole === 'button' && selectedState(props['aria-selected']))}
      accessibilityRole={accessibilityRole}
    >
      {hitArea(props.hitSlop)}
      <View {...boxProps}>{children}</View>
    </Fading>
  )
}
