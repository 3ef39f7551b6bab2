import { forget, read, register } from './files.web'
import type { Media, MediaFile, MediaOptions } from './types'

const kinds = { photo: 'image/*', video: 'video/*', any: 'image/*,video/*' }
const whole = { x: 0, y: 0, width: 100, height: 100 }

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

const askCrop = async (path: string) => (await import('./cropper')).askCrop(path)

/** Crops and scales a photo as the phones' picker does. */
const shrink = async (path: string, name: string, options: MediaOptions): Promise<MediaFile> => {
  const photo = await createImageBitmap(await read(path))
  const crop = options.cropping ? await askCrop(path) : whole
  const width = (photo.width * crop.width) / 100
  const height = (photo.height * crop.height) / 100
  const { compressImageMaxWidth = width, compressImageMaxHeight = height } = options
  const scale = Math.min(1, compressImageMaxWidth / width, compressImageMaxHeight / height)
  const canvas = new OffscreenCanvas(Math.round(width * scale), Math.round(height * scale))
  const [left, top] = [(photo.width * crop.x) / 100, (photo.height * crop.y) / 100]
  canvas.getContext('2d')!.drawImage(photo, left, top, width, height, 0, 0, canvas.width, canvas.height)
  const mime = 'image/jpeg'
  const file = await canvas.convertToBlob({ type: mime, quality: options.compressImageQuality ?? 0.8 })
  const newName = `${name.replace(/\.[^.]*$/, '')}.jpg`
  return { path: register(file, newName), mime, name: newName }
}

const toFile = async (file: File, options: MediaOptions): Promise<MediaFile> => {
  const path = register(file, file.name)
  const isChanged = options.cropping || options.forceJpg || options.compressImageMaxWidth
  if (file.type.startsWith('image/') && isChanged) return shrink(path, file.name, options)
  return { path, mime: file.type, name: file.name }
}

const pick = async (options: MediaOptions, choice: Partial<Choice>) => {
  const picked: MediaFile[] = []
  for (const file of await choose({ accept: kinds[options.mediaType ?? 'any'], ...choice })) {
    picked.push(await toFile(file, options))
  }
  return picked
}

export const media: Media = {
  openCamera: async (options) => (await pick(options, { capture: 'environment' }))[0]!,
  openPicker: (options) => pick(options, { multiple: !!options.multiple }),
  async openDocument(mime) {
    const [file] = await choose({ accept: mime })
    return { path: register(file!, file!.name), mime: file!.type, name: file!.name }
  },
  clean: async (paths) => paths.forEach(forget),
}
