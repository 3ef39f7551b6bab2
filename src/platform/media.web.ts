import { redraw } from './canvas'
import { forget, register } from './files.web'
import type { Media, MediaOptions, Picked } from './types'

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

const toPicked = (file: Blob, name: string): Picked => ({ path: register(file, name), mime: file.type, name })

/** What cannot be told without a network shows when it is sent. */
async function isFilm(file: File) {
  const codecs = await import('mediabunny').catch(() => undefined)
  return (
    !codecs ||
    new codecs.Input({ formats: codecs.ALL_FORMATS, source: new codecs.BlobSource(file) }).canRead()
  )
}

const askCrop = async (file: File) => (await import('./cropper')).askCrop(register(file, file.name))

/** Crops and scales a photo as the phones' picker does. */
async function toPhoto(file: File, options: MediaOptions): Promise<Picked> {
  const picture = await createImageBitmap(file).catch(() => undefined)
  if (!picture) return 'unreadable'
  const { cropping, compressImageMaxWidth, compressImageMaxHeight = Infinity, compressImageQuality } = options
  if (!cropping && !compressImageMaxWidth) {
    picture.close()
    return toPicked(file, file.name)
  }
  const photo = await redraw(picture, {
    crop: cropping ? await askCrop(file) : undefined,
    scaled(width, height) {
      const scale = Math.min(1, (compressImageMaxWidth ?? width) / width, compressImageMaxHeight / height)
      return [Math.round(width * scale), Math.round(height * scale)]
    },
    quality: compressImageQuality,
  })
  return toPicked(photo, `${file.name.replace(/\.[^.]*$/, '')}.jpg`)
}

async function pick(options: MediaOptions, choice: Partial<Choice>) {
  const asked = kinds[options.mediaType ?? 'any']
  const picked: Picked[] = []
  for (const file of await choose({ accept: asked.map((kind) => `${kind}*`).join(), ...choice })) {
    // Browsers offer other files as well.
    if (!asked.some((kind) => file.type.startsWith(kind))) picked.push('unreadable')
    else if (file.type.startsWith('image/')) picked.push(await toPhoto(file, options))
    else picked.push((await isFilm(file)) ? toPicked(file, file.name) : 'unreadable')
  }
  return picked
}

export const media: Media = {
  openCamera: (options) => pick(options, { capture: 'environment' }),
  openPicker: (options) => pick(options, { multiple: !!options.multiple }),
  async openDocument(mime) {
    const files = await choose({ accept: mime })
    return files.map((file) => (file.type === mime ? toPicked(file, file.name) : 'unreadable'))
  },
  clean: async (paths) => paths.forEach(forget),
}
