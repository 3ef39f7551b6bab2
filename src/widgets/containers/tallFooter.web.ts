import { useState } from 'react'
import { type LayoutChangeEvent, useWindowDimensions, type ViewStyle } from 'react-native'

/** In a low window a high footer would leave no room for the fields: there it scrolls with them. */
export function useTallFooter() {
  const { height } = useWindowDimensions()
  const [footer, setFooter] = useState(0)
  const isTall = footer > height * 0.3
  return {
    measure: ({ nativeEvent }: LayoutChangeEvent) => setFooter(nativeEvent.layout.height),
    frame: isTall && ({ overflowY: 'auto' } as ViewStyle),
    content: isTall && ({ flexShrink: 0, overflowX: 'visible', overflowY: 'visible' } as ViewStyle),
  }
}
