import type { StyleProp } from 'react-native'
import { create } from 'twrnc'
import { colors } from './colors'
import { fonts } from './fonts'

/** What the app adds to the class scheme: its colours, corner steps, the Poppins family and `fill`. */
export const utilityClassConfig = {
  theme: {
    extend: {
      colors,
      borderRadius: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, `${4 * (i + 1)}px`])),
      fontFamily: Object.fromEntries(Object.entries(fonts).filter(([name]) => name.startsWith('poppins'))),
    },
  },
  plugins: [{ handler: ({ addUtilities }: any) => addUtilities({ fill: { flex: 1 } }) }],
}

/** Turns a string of utility classes into a style. */
export const tw = create(utilityClassConfig)

/** Lets a caller give either a class string or a style. */
export const getTwStyle = <T>(style: string | StyleProp<T>): StyleProp<T> =>
  typeof style === 'string' && style ? (tw.style(style) as StyleProp<T>) : (style as StyleProp<T>)
