import { type ReactNode, useEffect, useState } from 'react'
import { AccessibilityInfo, Animated, Pressable, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { IcSuccessRounded } from '@/asset/icons/states'
import { colors, fonts, themeStyles, tw } from '@/theme'
import { isNative } from '../base/animation'

const grounds = {
  default: colors.blue50,
  success: colors.green50,
  warning: colors.yellow50,
  error: colors.red,
  white: colors.white,
}

export interface ToastProps {
  type?: keyof typeof grounds
  text?: string
  /** `true` shows a check mark. */
  icon?: ReactNode
}

interface ToastCall {
  type: 'default'
  props: ToastProps
}

let host: ((call: ToastCall) => void) | undefined

/** Shows a message above whatever screen is there, from any code. */
export const Toast = { show: (call: ToastCall) => host?.(call) }

const stay = 4000

function Card({ type = 'default', text, icon }: ToastProps) {
  const color = type === 'white' ? colors.blue50 : colors.white
  return (
    <View
      style={[
        tw`flex-row items-center rounded-2 p-3`,
        themeStyles.cardShadow,
        { backgroundColor: grounds[type] },
      ]}
    >
      {icon && <View style={tw`pr-3`}>{icon === true ? <IcSuccessRounded /> : icon}</View>}
      <Text style={[tw`fill`, { fontFamily: fonts.poppinsSemibold, fontSize: 14, lineHeight: 18, color }]}>
        {text}
      </Text>
    </View>
  )
}

/** Comes in from the top and goes by itself, or when it is tapped. */
function Message({ props, onGone }: { props: ToastProps; onGone: () => void }) {
  const { top } = useSafeAreaInsets()
  const [presence] = useState(() => new Animated.Value(0))
  const move = (toValue: number) =>
    Animated.timing(presence, { toValue, duration: 200, useNativeDriver: isNative })
  const leave = () => move(0).start(({ finished }) => finished && onGone())

  useEffect(() => {
    if (props.text) AccessibilityInfo.announceForAccessibility(props.text)
    move(1).start()
    const timer = setTimeout(leave, stay)
    return () => clearTimeout(timer)
  }, [])

  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [-40, 0] })
  return (
    <Animated.View
      role="alert"
      style={[
        tw`absolute left-5 right-5 z-10`,
        // Below the header, so that the buttons there can still be pressed.
        { top: top + 60, opacity: presence, transform: [{ translateY }] },
      ]}
    >
      <Pressable onPress={leave}>
        <Card {...props} />
      </Pressable>
    </Animated.View>
  )
}

/** The root draws it once. A new message takes the place of the last one. */
export function ToastComponent() {
  const [{ round, props }, setToast] = useState<{ round: number; props?: ToastProps }>({ round: 0 })
  useEffect(() => {
    host = (call) => setToast((last) => ({ round: last.round + 1, props: call.props }))
    return () => {
      host = undefined
    }
  }, [])
  return props && <Message key={round} props={props} onGone={() => setToast({ round })} />
}
