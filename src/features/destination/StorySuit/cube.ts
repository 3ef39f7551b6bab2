import { device } from '@/platform/device'

/** Android draws what is turned away from the eye smaller: there a page has to go further. */
const reach = device.os === 'android' ? 1.2 : 2

/**
 * How a page of the cube stands when the strip is `turn` pages away from it, from -1 to 1: one of the neighbours fills
 * the screen at either end.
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

/** The steps between which a page is moved evenly. */
export const turns = Array.from({ length: 21 }, (_, i) => (i - 10) / 10)
