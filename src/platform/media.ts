import { getDocumentAsync } from 'expo-document-picker'
import { Platform } from 'react-native'
import picker, { type ImageOrVideo, type Options } from 'react-native-image-crop-picker'
import type { Media, MediaFile, MediaOptions, Picked } from './types'

const toFile = ({ path, mime, filename }: ImageOrVideo): MediaFile => ({
  path,
  mime,
  name: filename ?? path.slice(path.lastIndexOf('/') + 1),
})

/** On iOS a cropped picture must fit into a size, or becomes a thumbnail, and films would be spoilt before we shrink them. */
const onIos = { compressVideoPreset: 'Passthrough', width: 1500, height: 1500 }

// The picker's own types want one shape a media type.
const asked = (options: MediaOptions) => ({ ...options, ...(Platform.OS === 'ios' && onIos) }) as Options

/** What the picker fails with, other than people who think better of it. */
const failures: Record<string, Picked> = {
  E_NO_CAMERA_PERMISSION: 'forbidden',
  E_NO_LIBRARY_PERMISSION: 'forbidden',
}

const filesOf = (picking: Promise<ImageOrVideo | ImageOrVideo[]>): Promise<Picked[]> =>
  picking.then(
    (picked) => [picked].flat().map(toFile),
    (error) => {
      const failure = failures[error.code]
      if (!failure) throw error
      return [failure]
    },
  )

export const media: Media = {
  openCamera: (options) => filesOf(picker.openCamera(asked(options))),
  openPicker: (options) => filesOf(picker.openPicker(asked(options))),
  async openDocument(mime) {
    const { assets } = await getDocumentAsync({ type: mime, copyToCacheDirectory: true })
    const file = assets?.[0]
    if (!file) throw new Error('No document was picked')
    return [{ path: file.uri, mime: file.mimeType ?? mime, name: file.name }]
  },
  async clean(paths) {
    await Promise.all(paths.map((path) => picker.cleanSingle(path)))
  },
}
