import { Alert as SystemAlert } from 'react-native'
import type { Alert } from './types'

export const alert: Alert = (...said) => SystemAlert.alert(...said)
