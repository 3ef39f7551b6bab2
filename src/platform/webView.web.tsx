import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import type { WebViewProps } from './types'

/** What a page finds in the phones' web view. */
const bridge = `<script>window.ReactNativeWebView = {
  postMessage: (data) => parent.postMessage({ webview: 'message', data }, '*')
}</script>`

const pageOf = (html: string, script: string | undefined) =>
  bridge + html + (script ? `<script>addEventListener('load', () => { ${script} })</script>` : '')

/**
 * A frame. Nobody can see into one of another origin, so its page tells where it is by posting
 * { webview: 'navigation', url } to its parent, and { webview: 'message', data } for a message to the app.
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
    // A frame says nothing of an address that cannot be reached.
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
