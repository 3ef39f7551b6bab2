import { useMemo, useState } from 'react'
import { Image, type ImageURISource, StyleSheet, View } from 'react-native'
import { Picture } from '@/platform/picture'
import type { PictureProps } from '@/platform/types'
import { type PictureSource, safeHeaders } from './files'
import { Veil } from './Veil'

/** The addresses of pictures that have loaded: when a list draws them again, they show at once. */
const seen = new Set<string>()

const safe = (source?: PictureSource) =>
  source && typeof source === 'object' && 'headers' in source
    ? { ...source, headers: safeHeaders(source.uri, source.headers) }
    : (source ?? undefined)

/** For a picture of the app, this includes its width and height in pixels. */
const details = (source: PictureProps['source']): ImageURISource =>
  (typeof source === 'number' ? Image.resolveAssetSource(source) : (source as ImageURISource)) ?? {}

/** The app's own pictures have three pixels per point. */
const naturalSize = ({ width, height }: ImageURISource) =>
  width && height ? { width: width / 3, height: height / 3 } : undefined

/** If a style has none of these, the picture shows in its natural size. */
const sizes = ['width', 'height', 'flex', 'aspectRatio', 'position'] as const
const isSized = (style: PictureProps['style']) =>
  sizes.some((name) => name in (StyleSheet.flatten(style) ?? {}))

export interface FadingPictureProps extends Omit<PictureProps, 'source'> {
  source?: PictureSource
}

/** Draws every picture that may come from the network, with a plain colour until it has loaded. */
export function FadingPicture({ source, style, onLoad, onError, ...props }: FadingPictureProps) {
  // A new source object would load the picture again, even with the same content.
  const sent = useMemo(() => safe(source), [JSON.stringify(source)])
  const known = details(sent)
  const { uri } = known
  // No veil for the app's own drawings: it would show through their transparent parts.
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
