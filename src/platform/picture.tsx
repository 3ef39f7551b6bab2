import { Image } from 'expo-image'
import type { PictureProps } from './types'

const fits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const

const addressOf = (source: PictureProps['source']) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : undefined

export const Picture = ({ source, resizeMode = 'cover', onLoad, ...rest }: PictureProps) => (
  <Image
    source={source as { uri: string }}
    contentFit={fits[resizeMode]}
    // When a list reuses a row, the old picture must not stay until the new one has loaded.
    recyclingKey={addressOf(source)}
    onLoad={onLoad && ((event) => onLoad(event.source))}
    {...(rest as object)}
  />
)
