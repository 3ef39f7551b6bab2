import { note } from './testing'
import type { Transcode } from './types'

export const transcode: Transcode = async ({ path, mime }, { onProgress }) => {
  note('transcode', path)
  onProgress?.(0.5)
  return { path: `/smaller${path}`, mime }
}
