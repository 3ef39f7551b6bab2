import { useEffect, useState } from 'react'
import { View } from 'react-native'
import type { RemoteFileProps } from './types'

/** `<video>` can't send headers: a file that needs them is fetched first. */
const useAddress = (uri: string, headers: string | undefined) => {
  const [address, setAddress] = useState<string>()
  useEffect(() => {
    if (!headers) return setAddress(uri)
    const stop = new AbortController()
    let local: string | undefined
    fetch(uri, { headers: JSON.parse(headers), signal: stop.signal })
      .then((answer) => (answer.ok ? answer.blob() : Promise.reject(answer.status)))
      .then((file) => {
        local = URL.createObjectURL(file)
        setAddress(local)
      })
      .catch(() => undefined)
    return () => {
      stop.abort()
      if (local) URL.revokeObjectURL(local)
    }
  }, [uri, headers])
  return address
}

export const Video = ({ source, style }: RemoteFileProps) => {
  const address = useAddress(source.uri, source.headers && JSON.stringify(source.headers))
  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/useMediaCaption: travellers' videos have no captions */}
      <video
        src={address}
        controls
        autoPlay
        playsInline
        style={{ width: '100%', height: '100%', objectFit: 'contain' }}
      />
    </View>
  )
}
