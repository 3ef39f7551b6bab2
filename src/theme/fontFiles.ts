import { fonts } from './fonts'

/** The files of the families that screens use, by family name. `scripts/fonts.mjs` makes them. */
export const fontFiles: Record<string, number> = {
  [fonts.poppinsRegular]: require('@/asset/fonts/Poppins_400Regular.ttf'),
  [fonts.poppinsItalic]: require('@/asset/fonts/Poppins_400Regular_Italic.ttf'),
  [fonts.poppinsMedium]: require('@/asset/fonts/Poppins_500Medium.ttf'),
  [fonts.poppinsSemibold]: require('@/asset/fonts/Poppins_600SemiBold.ttf'),
  [fonts.poppinsBold]: require('@/asset/fonts/Poppins_700Bold.ttf'),
  [fonts.poppinsExtraBold]: require('@/asset/fonts/Poppins_800ExtraBold.ttf'),
  [fonts.libreFranklinMedium]: require('@/asset/fonts/LibreFranklin_500Medium.ttf'),
  [fonts.libreFranklinSemiBold]: require('@/asset/fonts/LibreFranklin_600SemiBold.ttf'),
  [fonts.libreFranklinBold]: require('@/asset/fonts/LibreFranklin_700Bold.ttf'),
}
