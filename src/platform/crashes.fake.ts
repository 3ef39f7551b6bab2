import { note } from './testing'
import type { Crashes } from './types'

export const crashes: Crashes = {
  start: () => undefined,
  wrap: (root) => root,
  capture: (error) => note('crash', error),
}
