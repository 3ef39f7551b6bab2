import type { ViewProps } from 'react-native'

/** The Tab key goes from button to button: whose "Confirm" it has come to, or which date, is said by the box around it. */
export const named = (name?: string): ViewProps => (name ? { role: 'group', 'aria-label': name } : {})
