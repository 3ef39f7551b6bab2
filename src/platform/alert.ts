import { Alert as SystemAlert } from 'react-native'
import type { Alert } from './types'

/** iOS calls `onPress` with an argument, which a function with optional parameters would take for one of its own. */
export const alert: Alert = (title, message, buttons, options) =>
  SystemAlert.alert(
    title,
    message,
    buttons?.map((button) => ({ ...button, onPress: () => button.onPress?.() })),
    options,
  )
