import { StyleSheet, View } from 'react-native'
import type { WebViewProps } from '@/platform/types'
import { WebView as Page } from '@/platform/webView'
import { tw } from '@/theme'
import { ActivityIndicator } from './ActivityIndicator'

const renderLoading = () => (
  <View style={StyleSheet.absoluteFill}>
    <ActivityIndicator />
  </View>
)

export const WebView = (props: WebViewProps) => (
  <View style={tw`fill`}>
    <Page
      style={tw`fill`}
      bounces={false}
      startInLoadingState
      overScrollMode="never"
      renderLoading={renderLoading}
      {...props}
    />
  </View>
)
