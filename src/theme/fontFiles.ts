import { fonts } from './fonts'

/** The files of the families that screens use, by family name. */
export const fontFiles: Record<string, number> = {
  [fonts.poppinsRegular]: require('@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf'),
  [fonts.poppinsItalic]: require('@expo-google-fonts/poppins/400Regular_Italic/Poppins_400Regular_Italic.ttf'),
  [fonts.poppinsMedium]: require('@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf'),
  [fonts.poppinsSemibold]: require('@expo-google-fonts/poppins/600SemiBold/Poppins_600SemiBold.ttf'),
  [fonts.poppinsBold]: require('@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf'),
  [fonts.poppinsExtraBold]: require('@expo-google-fonts/poppins/800ExtraBold/Poppins_800ExtraBold.ttf'),
  [fonts.libreFranklinRegular]: require('@expo-google-fonts/libre-franklin/400Regular/LibreFranklin_400Regular.ttf'),
  [fonts.libreFranklinMedium]: require('@expo-google-fonts/libre-franklin/500Medium/LibreFranklin_500Medium.ttf'),
  [fonts.libreFranklinSemiBold]: require('@expo-google-fonts/libre-franklin/600SemiBold/LibreFranklin_600SemiBold.ttf'),
  [fonts.libreFranklinBold]: require('@expo-google-fonts/libre-franklin/700Bold/LibreFranklin_700Bold.ttf'),
}
