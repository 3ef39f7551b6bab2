interface Redrawing {
  /** The part of the picture to keep, in percent. */
  crop?: { x: number; y: number; width: number; height: number }
  /** Gets the size of that part and returns the size to draw it in. */
  scaled?(width: number, height: number): [width: number, height: number]
  type?: string
  quality?: number
}

const whole = { x: 0, y: 0, width: 100, height: 100 }

/** Returns the picture as a new file: cropped, scaled and compressed. */
export async function redraw(
  picture: ImageBitmap,
  { crop = whole, scaled = (...size) => size, type = 'image/jpeg', quality = 0.8 }: Redrawing,
) {
  const [width, height] = [(picture.width * crop.width) / 100, (picture.height * crop.height) / 100]
  const canvas = new OffscreenCanvas(...scaled(width, height))
  const [left, top] = [(picture.width * crop.x) / 100, (picture.height * crop.y) / 100]
  canvas.getContext('2d')!.drawImage(picture, left, top, width, height, 0, 0, canvas.width, canvas.height)
  picture.close()
  return canvas.convertToBlob({ type, quality })
}
