import { Platform, type StyleProp } from 'react-native'
import schemeColors from 'tailwindcss/colors'
import defaultTheme from 'tailwindcss/defaultTheme'
// The package's main file would also create a `tw` of its own, which takes as long as the rest of the theme.
import { create } from 'twrnc/create'
import { colors } from './colors'
import { fonts } from './fonts'

/** What the app adds to Tailwind's classes: its colours, corner sizes, the Poppins family and `fill`. */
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

const taken = `spacing inset margin padding gap width height minWidth minHeight maxWidth maxHeight flex flexBasis
  flexGrow flexShrink borderWidth borderRadius opacity zIndex fontSize lineHeight letterSpacing screens`
const palette = (defaultTheme.colors as unknown as (scheme: object) => object)({ colors: schemeColors })
// Merged once here: functions in a Tailwind theme get a new copy of all colours each time they ask for them.
const allColors = { ...palette, ...colors }

/** Tailwind's default values for styles that apps have. Those for the web would slow down the start. */
const steps = {
  ...Object.fromEntries(
    taken.split(/\s+/).map((key) => [key, defaultTheme[key as keyof typeof defaultTheme]]),
  ),
  colors: palette,
  textColor: allColors,
  backgroundColor: allColors,
  borderColor: allColors,
}
const config = { presets: [{ presets: [], theme: steps }], ...utilityClassConfig }

/** Turns a string of utility classes into a style. */
export const tw = create(config, Platform.OS, Platform.constants?.reactNativeVersion)

/** Lets a caller give either a class string or a style. */
export const getTwStyle = <T>(style: string | StyleProp<T>): StyleProp<T> =>
  typeof style === 'string' && style ? (tw.style(style) as StyleProp<T>) : (style as StyleProp<T>)
