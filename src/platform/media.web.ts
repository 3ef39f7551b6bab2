import { redraw } from './canvas'
import { forget, register } from './files.web'
import type { Media, MediaFile, MediaOptions } from './types'

const kinds = { photo: ['image/'], video: ['video/'], any: ['image/', 'video/'] }

interface Choice {
  accept: string
  multiple?: boolean
  capture?: string
}

const choose = (choice: Choice) =>
  new Promise<File[]>((resolve, reject) => {
    const input = document.createElement('input')
    Object.assign(input, { type: 'file', ...choice })
    input.onchange = () => resolve([...(input.files ?? [])])
    input.oncancel = () => reject(new Error('Nothing was picked'))
    input.click()
  })

const toPicked = (file: Blob, name: string): MediaFile => ({
  path: register(file, name),
  mime: file.type,
  name,
})

/** Whether a film can be read. If the library for that can't be loaded, only the upload will tell. */
async function isFilm(file: File) {
  const codecs = await import('mediabunny').catch(() => undefined)
  return (
    !codecs ||
    new codecs.Input({ formats: codecs.ALL_FORMATS, source: new codecs.BlobSource(file) }).canRead()
  )
}

const askCrop = async (file: File) => (await import('./cropper')).askCrop(register(file, file.name))

/** Crops and scales a photo as the phones' picker does. */
async function toPhoto(file: File, options: MediaOptions): Promise<MediaFile[]> {
  const picture = await createImageBitmap(file).catch(() => undefined)
  if (!picture) return []
  const { cropping, compressImageMaxWidth, compressImageMaxHeight = Infinity, compressImageQuality } = options
  if (!cropping && !compressImageMaxWidth) {
    picture.close()
    return [toPicked(file, file.name)]
  }
  const photo = await redraw(picture, {
    crop: cropping ? await askCrop(file) : undefined,
    scaled(width, height) {
      const scale = Math.min(1, (compressImageMaxWidth ?? width) / width, compressImageMaxHeight / height)
      return [Math.round(width * scale), Math.round(height * scale)]
    },
    quality: compressImageQuality,
  })
  return [toPicked(photo, `${file.name.replace(/\.[^.]*$/, '')}.jpg`)]
}

async function pick(options: MediaOptions, choice: Partial<Choice>) {
  const asked = kinds[options.mediaType ?? 'any']
  const picked: MediaFile[] = []
  for (const file of await choose({ accept: asked.map((kind) => `${kind}*`).join(), ...choice })) {
    // Browsers also let people choose other kinds of files.
    if (!asked.some((kind) => file.type.startsWith(kind))) continue
    if (file.type.startsWith('image/')) picked.push(...(await toPhoto(file, options)))
    else if (await isFilm(file)) picked.push(toPicked(file, file.name))
  }
  return picked
}

export const media: Media = {
  openCamera: (options) => pick(options, { capture: 'environment' }),
  openPicker: (options) => pick(options, { multiple: !!options.multiple }),
  async openDocument(mime) {
    const files = await choose({ accept: mime })
    return files.filter(({ type }) => type === mime).map((file) => toPicked(file, file.name))
  },
  clean: async (paths) => paths.forEach(forget),
}
