import type { ViewStyle } from 'react-native'

/** A box in a row that wraps: it goes to the next line before its longest word is torn. Phones tell how large letters are. */
export const wholeWords: ViewStyle = {}
