import { Dimensions } from 'react-native'
import { maxAppWidth } from '@/platform/page'

/** Measured once: a later rotation does not change these. */
const { width: window, height } = Dimensions.get('window')
const width = Math.min(window, maxAppWidth)

/** The design is 414 wide; these follow the width of the window. */
const scaled = {
  size12: width / 34.5,
  size14: width / 29.571428571428573,
  size16: width / 25.875,
  size18: width / 23,
  size24: width / 17.25,
  size28: width / 14.785714285714286,
  minHeightPin: width / 6.088235294117647,
  minWidthPin: width / 6.9,
}

export const size = {
  fullHeight: height,
  fullWidth: width,
  paddingSmall: 4,
  paddingRegular: 8,
  paddingSemiRegular: 12,
  paddingLarge: 16,
  paddingExtraLarge: 24,
  marginSmall: 4,
  marginRegular: 8,
  marginLarge: 16,
  marginExtraLarge: 24,
  fontSmall: 12,
  fontMedium: 18,
  fontLarge: 24,
  fontSize12: 12,
  fontSize14: 14,
  fontSize16: 16,
  fontSize18: 18,
  fontSize24: 24,
  fontSize28: 28,
  ...scaled,
}
