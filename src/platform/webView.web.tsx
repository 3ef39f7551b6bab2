import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import type { WebViewProps } from './types'

/** Lets a page send messages to the app in the same way as in the web view of phones. */
const bridge = `<script>window.ReactNativeWebView = {
  postMessage: (data) => parent.postMessage({ webview: 'message', data }, '*')
}</script>`

const pageOf = (html: string, script: string | undefined) =>
  bridge + html + (script ? `<script>addEventListener('load', () => { ${script} })</script>` : '')

/**
 * An `<iframe>`. The app can't read the address of a page from another origin, so the page posts it to its
 * parent as { webview: 'navigation', url }. A message to the app is { webview: 'message', data }.
 */
export const WebView = (props: WebViewProps) => {
  const { source, ref, style, injectedJavaScript, startInLoadingState, renderLoading } = props
  const frame = useRef<HTMLIFrameElement>(null)
  const latest = useRef(props)
  latest.current = props
  const reported = useRef<string>(undefined)
  const [round, setRound] = useState(0)
  const [isLoading, setLoading] = useState(true)
  const [refused, setRefused] = useState<string>()
  const uri = 'uri' in source ? source.uri : undefined

  useImperativeHandle(ref, () => ({ reload: () => setRound((count) => count + 1) }), [])

  const visit = (url: string) => {
    if (url === reported.current) return
    reported.current = url
    if (latest.current.onShouldStartLoadWithRequest?.({ url }) === false) setRefused(uri)
    else latest.current.onNavigationStateChange?.({ url, loading: false })
  }

  useEffect(() => {
    reported.current = undefined
    setLoading(true)
    if (uri) visit(uri)
    // An `<iframe>` doesn't report that its address can't be reached: a request finds out.
    if (uri && latest.current.onError) fetch(uri, { mode: 'no-cors' }).catch(() => latest.current.onError?.())
    const onMessage = ({ source: sender, origin, data }: MessageEvent) => {
      const isOurs = sender === frame.current?.contentWindow
      if (!isOurs || (uri && origin !== new URL(uri, location.href).origin)) return
      if (data?.webview === 'message') latest.current.onMessage?.({ nativeEvent: { data: data.data } })
      if (data?.webview === 'navigation') visit(String(data.url))
    }
    addEventListener('message', onMessage)
    return () => removeEventListener('message', onMessage)
  }, [uri, round])

  const address =
    'html' in source
      ? { srcDoc: pageOf(source.html, injectedJavaScript), sandbox: 'allow-scripts' }
      : { src: source.uri }

  return (
    <View style={[{ flex: 1 }, style]}>
      {!(uri && refused === uri) && (
        <iframe
          key={round}
          ref={frame}
          title="page"
          {...address}
          style={{ border: 0, width: '100%', height: '100%' }}
          onLoad={() => setLoading(false)}
        />
      )}
      {startInLoadingState && isLoading && renderLoading?.()}
    </View>
  )
}
