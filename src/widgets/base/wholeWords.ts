import type { ViewStyle } from 'react-native'

/**
 * For boxes in a row that wraps: a box moves to the next line before its longest word is broken. Phones need
 * no style for it: there the width of the boxes follows the font size (`fontScale`).
 */
export const wholeWords: ViewStyle = {}
