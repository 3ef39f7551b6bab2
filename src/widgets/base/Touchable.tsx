import { type ReactNode, useRef } from 'react'
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import { hitArea } from './hitArea'
import { type RippleProps, useRipple } from './useRipple'

interface TouchableProps extends Omit<PressableProps, 'onPress' | 'children' | 'style'>, RippleProps {
  onPress?(): unknown
  style?: StyleProp<ViewStyle>
  /** The box that holds the children. */
  boxProps?: ViewProps
  children?: ReactNode
}

let waiting: ReturnType<typeof setTimeout>

/** Of several presses within 6 ms, on any `Touchable`, only the last one counts. */
const pressLast = (press: () => void) => {
  clearTimeout(waiting)
  waiting = setTimeout(press, 6)
}

/** A button with a ripple, for single icons and explanations. Elsewhere use `TouchableOpacity`. */
export function Touchable({ onPress, onPressIn, boxProps, children, ...props }: TouchableProps) {
  const latest = useRef(onPress)
  latest.current = onPress
  const ripple = useRipple(props)
  return (
    <Pressable
      accessibilityRole={props.accessible === false ? undefined : 'button'}
      {...props}
      onPressIn={(event) => {
        ripple.start(event)
        onPressIn?.(event)
      }}
      onPress={() => pressLast(() => latest.current?.())}
    >
      {hitArea(props.hitSlop)}
      <View {...boxProps}>{children}</View>
      {ripple.layer}
    </Pressable>
  )
}
