import { WebView as SystemWebView } from 'react-native-webview'
import type { WebViewProps } from './types'

export const WebView = ({ ref, ...props }: WebViewProps) => <SystemWebView ref={ref as never} {...props} />
