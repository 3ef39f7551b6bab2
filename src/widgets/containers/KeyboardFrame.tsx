import { type ReactNode, useEffect, useState } from 'react'
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native'
import { KeyboardAvoidingView } from '../base/KeyboardAvoidingView'
import { SafeArea } from './SafeArea'

export interface FrameProps {
  /** Fixed above and below the scrolling content, and hidden while the keyboard shows. */
  ListHeaderComponent?: ReactNode
  ListFooterComponent?: ReactNode
  /** The header and the footer stay while the keyboard shows. */
  disableKeyboardListener?: boolean
  safeAreaViewStyle?: StyleProp<ViewStyle>
}

interface Props extends FrameProps {
  extraKeyboardPadding?: boolean
  isUnderStatusBar?: boolean
  children: ReactNode
}

export function useKeyboardShown(isWatching = true) {
  const [isShown, setShown] = useState(false)
  useEffect(() => {
    if (!isWatching) return
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ]
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])
  return isShown
}

export function KeyboardFrame(props: Props) {
  const isTyping = useKeyboardShown(!props.disableKeyboardListener)
  return (
    <SafeArea isUnderStatusBar={props.isUnderStatusBar} style={props.safeAreaViewStyle}>
      <KeyboardAvoidingView extraKeyboardPadding={props.extraKeyboardPadding}>
        {!isTyping && props.ListHeaderComponent}
        {props.children}
        {!isTyping && props.ListFooterComponent}
      </KeyboardAvoidingView>
    </SafeArea>
  )
}
