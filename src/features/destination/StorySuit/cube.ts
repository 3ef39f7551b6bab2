import { device } from '@/platform/device'

/** Android draws a turned page smaller, so it has to move further there. */
const reach = device.os === 'android' ? 1.2 : 2

/**
 * The position of a page of the cube when the strip has scrolled `turn` pages past it. At -1 and 1 a
 * neighbour fills the screen.
 */
export function faceAt(turn: number, width: number) {
  const corner = Math.atan(2)
  const rotation = -turn * corner
  const shift = (-turn * width) / reach
  // Turning moves the edge of a face away from its neighbour; this brings it back.
  const angle = Math.abs(rotation)
  const rest = corner - angle
  const gap = width / 2 - ((width / 2) * Math.sin(rest)) / Math.sin(Math.PI - angle - rest)
  return { shift, rotation, back: Math.sign(rotation) * gap, shade: Math.abs(turn) * 0.75 }
}

/** The values of `turn` that positions are computed for; between them a page moves evenly. */
export const turns = Array.from({ length: 21 }, (_, i) => (i - 10) / 10)
