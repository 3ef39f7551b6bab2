import { type CSSProperties, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import type { PictureProps } from './types'

interface Fetched {
  address?: string
  loading: Promise<string>
}

/** The last pictures that were fetched with headers, so that a list shows them again at once. */
const cache = new Map<string, Fetched>()
const limit = 200

const forgetOldest = () => {
  const [uri, { loading }] = cache.entries().next().value!
  cache.delete(uri)
  loading.then(URL.revokeObjectURL, () => undefined)
}

const load = (uri: string, headers: string) => {
  const known = cache.get(uri)
  if (known) return known.loading
  const loading = fetch(uri, { headers: JSON.parse(headers) }).then(async (answer) => {
    if (!answer.ok) throw new Error(`The picture was answered with ${answer.status}`)
    fetched.address = URL.createObjectURL(await answer.blob())
    return fetched.address
  })
  const fetched: Fetched = { loading }
  cache.set(uri, fetched)
  loading.catch(() => cache.delete(uri))
  if (cache.size > limit) forgetOldest()
  return loading
}

const fits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const
/** "none" lets touches through: a press that begins on a picture would be lost if another one replaced it. */
const whole: CSSProperties = { position: 'absolute', width: '100%', height: '100%', pointerEvents: 'none' }

type Props = Omit<PictureProps, 'source'> & { uri: string }

const Plain = ({ uri, resizeMode = 'cover', accessibilityLabel = '', onLoad, onError }: Props) => (
  <img
    src={uri}
    alt={accessibilityLabel}
    draggable={false}
    style={{ ...whole, objectFit: fits[resizeMode] }}
    onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
      onLoad?.({ width, height })
    }
    onError={({ currentTarget }) => {
      // Hides the browser's icon for a broken picture, so that the background shows.
      currentTarget.style.opacity = '0'
      onError?.()
    }}
  />
)

/** Pictures load once they are this close to the visible part, also inside boxes that scroll. */
const near = { rootMargin: '400px', scrollMargin: '400px' } as IntersectionObserverInit

/** `<img>` can't send headers: a picture that needs them is fetched first. */
const WithHeaders = ({ uri, headers, ...rest }: Props & { headers: string }) => {
  const [address, setAddress] = useState(cache.get(uri)?.address)
  const box = useRef<HTMLDivElement>(null)
  useEffect(() => {
    let isShown = true
    const observer = new IntersectionObserver((entries) => {
      if (!entries.some(({ isIntersecting }) => isIntersecting)) return
      observer.disconnect()
      load(uri, headers).then(
        (loaded) => isShown && setAddress(loaded),
        () => isShown && rest.onError?.(),
      )
    }, near)
    if (box.current) observer.observe(box.current)
    return () => {
      isShown = false
      observer.disconnect()
    }
  }, [uri, headers])
  return address ? <Plain uri={address} {...rest} /> : <div ref={box} style={whole} />
}

export const Picture = ({ source, style, testID, ...rest }: PictureProps) => {
  const { uri, headers } = (source ?? {}) as { uri?: string; headers?: Record<string, string> }
  return (
    <View style={[{ overflow: 'hidden' }, style]} testID={testID}>
      {uri && headers && <WithHeaders key={uri} uri={uri} headers={JSON.stringify(headers)} {...rest} />}
      {uri && !headers && <Plain key={uri} uri={uri} {...rest} />}
    </View>
  )
}
