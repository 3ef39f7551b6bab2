/** The phone's screen; SIZE=360x640, for example, changes its size, and LETTERS=1.3 that of all letters. */
const [width, height] = (process.env.SIZE ?? '390x844').split('x').map(Number) as [number, number]

export const size = { width, height, scale: 3, fontScale: Number(process.env.LETTERS ?? 1) }
/** What the system's own bars cover. */
export const insets = { top: 47, right: 0, bottom: 34, left: 0 }
export const frame = { x: 0, y: 0, width, height }
