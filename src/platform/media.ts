import { getDocumentAsync } from 'expo-document-picker'
import picker, { type ImageOrVideo, type Options } from 'react-native-image-crop-picker'
import type { Media, MediaFile, MediaOptions } from './types'

const toFile = ({ path, mime, filename }: ImageOrVideo): MediaFile => ({
  path,
  mime,
  name: filename ?? path.slice(path.lastIndexOf('/') + 1),
})

// The picker's own types want one shape a media type.
const asked = (options: MediaOptions) => options as Options

export const media: Media = {
  openCamera: async (options) => toFile(await picker.openCamera(asked(options))),
  async openPicker(options) {
    const picked: ImageOrVideo | ImageOrVideo[] = await picker.openPicker(asked(options))
    return [picked].flat().map(toFile)
  },
  async openDocument(mime) {
    const { assets } = await getDocumentAsync({ type: mime, copyToCacheDirectory: true })
    const file = assets?.[0]
    if (!file) throw new Error('No document was picked')
    return { path: file.uri, mime: file.mimeType ?? mime, name: file.name }
  },
  async clean(paths) {
    await Promise.all(paths.map((path) => picker.cleanSingle(path)))
  },
}
