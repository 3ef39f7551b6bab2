import { useMemo, useState } from 'react'
import { Image, type ImageURISource, StyleSheet, View } from 'react-native'
import { Picture } from '@/platform/picture'
import type { PictureProps } from '@/platform/types'
import { type PictureSource, safeHeaders } from './files'
import { Veil } from './Veil'

/** What has been seen shows again at once: lists draw their rows anew all the time. */
const seen = new Set<string>()

const safe = (source?: PictureSource) =>
  source && typeof source === 'object' && 'headers' in source
    ? { ...source, headers: safeHeaders(source.uri, source.headers) }
    : (source ?? undefined)

/** Of a picture of the app this has the pixels, too. */
const details = (source: PictureProps['source']): ImageURISource =>
  (typeof source === 'number' ? Image.resolveAssetSource(source) : (source as ImageURISource)) ?? {}

/** They are drawn with three pixels a point. */
const naturalSize = ({ width, height }: ImageURISource) =>
  width && height ? { width: width / 3, height: height / 3 } : undefined

/** Any of these says how large a picture shall be; without them it is as large as it is. */
const sizes = ['width', 'height', 'flex', 'aspectRatio', 'position'] as const
const isSized = (style: PictureProps['style']) =>
  sizes.some((name) => name in (StyleSheet.flatten(style) ?? {}))

export interface FadingPictureProps extends Omit<PictureProps, 'source'> {
  source?: PictureSource
}

/** Every picture that may come from the network: a quiet ground until it is there. */
export function FadingPicture({ source, style, onLoad, onError, ...props }: FadingPictureProps) {
  // A new object would be a new request, even for the same picture.
  const sent = useMemo(() => safe(source), [JSON.stringify(source)])
  const known = details(sent)
  const { uri } = known
  // The app's own drawings have clear parts: no veil there.
  const isNew = useMemo(() => !!uri && !known.width && !seen.has(uri), [uri])
  const [shown, setShown] = useState<string>()

  return (
    <View style={[styles.frame, !isSized(style) && naturalSize(known), style]}>
      <Picture
        {...props}
        source={sent}
        style={StyleSheet.absoluteFill}
        onLoad={(size) => {
          if (uri) seen.add(uri)
          setShown(uri)
          onLoad?.(size)
        }}
        onError={onError}
      />
      {isNew && props.resizeMode !== 'contain' && <Veil key={uri} isOpen={shown === uri} />}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
})
