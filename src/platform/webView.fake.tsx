import { View } from 'react-native'
import type { WebViewProps } from './types'

export const WebView = ({ ref: _, ...props }: WebViewProps) => (
  <View testID="web-view" {...(props as object)} />
)
