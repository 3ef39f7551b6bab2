import type { ComponentProps } from 'react'
import { TouchableOpacity as Fading, View, type ViewProps } from 'react-native'

export interface TouchableOpacityProps extends ComponentProps<typeof Fading> {
  /** The box that holds the children. */
  boxProps?: ViewProps
}

export const TouchableOpacity = ({ boxProps, children, ...props }: TouchableOpacityProps) => (
  <Fading
    activeOpacity={0.8}
    accessibilityRole={props.accessible === false ? undefined : 'button'}
    {...props}
  >
    <View {...boxProps}>{children}</View>
  </Fading>
)
