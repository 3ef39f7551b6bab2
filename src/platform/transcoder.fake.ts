import { note } from './testing'
import type { Transcode } from './types'

export const transcode: Transcode = async (args) => {
  note('transcode', args)
  return 0
}
