import { note } from './testing'
import type { Alert } from './types'

export const alert: Alert = (...said) => note('alert', ...said)
