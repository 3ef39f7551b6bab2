import { note } from './testing'
import type { StatusBar } from './types'

export const statusBar: StatusBar = { set: (look) => note('statusBar', look) }

export const StatusBarGround = () => null
