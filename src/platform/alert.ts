import { Alert as SystemAlert } from 'react-native'
import type { Alert } from './types'

/** iOS hands an argument to `onPress`, which a function with parameters of its own would take for one of them. */
export const alert: Alert = (title, message, buttons, options) =>
  SystemAlert.alert(
    title,
    message,
    buttons?.map((button) => ({ ...button, onPress: () => button.onPress?.() })),
    options,
  )
