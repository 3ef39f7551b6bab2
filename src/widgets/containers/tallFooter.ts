import type { LayoutChangeEvent, ViewStyle } from 'react-native'

interface TallFooter {
  measure?(event: LayoutChangeEvent): void
  frame?: ViewStyle | false
  content?: ViewStyle | false
}

const none: TallFooter = {}

/** On phones the footer makes way for the keyboard. */
export const useTallFooter = () => none
