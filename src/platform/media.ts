import { getDocumentAsync } from 'expo-document-picker'
import { Platform } from 'react-native'
import picker, { type ImageOrVideo, type Options } from 'react-native-image-crop-picker'
import type { Media, MediaFile, MediaOptions, Picked } from './types'

const toFile = ({ path, mime, filename }: ImageOrVideo): MediaFile => ({
  path,
  mime,
  name: filename ?? path.slice(path.lastIndexOf('/') + 1),
})

/** Without a size, iOS crops to a thumbnail. "Passthrough" keeps the quality of films, which shrink later. */
const onIos = { compressVideoPreset: 'Passthrough', width: 1500, height: 1500 }

// The picker has a separate type for the options of each media type, hence the cast.
const asked = (options: MediaOptions) => ({ ...options, ...(Platform.OS === 'ios' && onIos) }) as Options

/** The picker's error codes for a missing permission. */
const forbidden = ['E_NO_CAMERA_PERMISSION', 'E_NO_LIBRARY_PERMISSION']

const filesOf = (picking: Promise<ImageOrVideo | ImageOrVideo[]>): Promise<Picked[]> =>
  picking.then(
    (picked) => [picked].flat().map(toFile),
    (error) => {
      if (error.code === 'E_PICKER_CANCELLED') throw error
      return [forbidden.includes(error.code) ? 'forbidden' : 'unreadable']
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
