import type { ViewProps } from 'react-native'

/**
 * Names a box for screen readers. Users who go from button to button with the Tab key hear from it whose
 * "Confirm" they have reached.
 */
export const groupLabel = (name?: string): ViewProps => (name ? { role: 'group', 'aria-label': name } : {})
