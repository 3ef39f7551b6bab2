interface Redrawing {
  /** The part that stays, in percent. */
  crop?: { x: number; y: number; width: number; height: number }
  /** The size that belongs to that of what is drawn. */
  scaled?(width: number, height: number): [width: number, height: number]
  type?: string
  quality?: number
}

const whole = { x: 0, y: 0, width: 100, height: 100 }

/** Draws a picture anew. */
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
