import { colors } from './colors'
import { fonts } from './fonts'

/** Shadow properties for iOS and the elevation that looks alike on Android. */
const shadow = (
  shadowColor: string,
  [width, height]: [number, number],
  shadowOpacity: number,
  shadowRadius: number,
  elevation: number,
) => ({ shadowColor, shadowOffset: { width, height }, shadowOpacity, shadowRadius, elevation })

const noShadow = shadow('transparent', [0, 0], 0, 0, 0)

export const themeStyles = {
  boxShadow: shadow(colors.overlay20, [0, 4], 0.5, 5, 4),
  // A `boxShadow` style, since Android's elevation casts no shadow upwards.
  topShadow: { boxShadow: '0 -4px 6px rgba(0,0,0,0.1)' },
  bottomShadow: shadow(colors.overlay50, [0, 2], 0.2, 3, 5),
  noShadow,
  cardShadow: shadow(colors.overlay10, [2, 2], 0.6, 5, 3),
  singleFooterButton: { margin: 16, marginBottom: 16 },
  headerTransition: { backgroundColor: colors.white, borderBottomWidth: 0, margin: 0, ...noShadow },
  symbolKg: { fontFamily: fonts.libreFranklinMedium, fontSize: 14, color: colors.darkIndigo },
}
