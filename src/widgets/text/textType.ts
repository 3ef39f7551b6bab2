import { fonts } from '@/theme'

const scale = {
  Heading1: { fontSize: 32, lineHeight: 40 },
  Heading2: { fontSize: 24, lineHeight: 30 },
  Heading3: { fontSize: 20, lineHeight: 26 },
  LargeText: { fontSize: 36, lineHeight: 50 },
  Body: { fontSize: 16, lineHeight: 20 },
  Small: { fontSize: 14, lineHeight: 18 },
  xSmall: { fontSize: 12, lineHeight: 15 },
}

type Size = keyof typeof scale

/** A size and a weight, such as "Body-Regular" or "Small-Semibold"; without a weight it is bold. */
export type TextType = Size | `${Size}-${string}`

const fontOf = (type: string) => {
  if (type.includes('Regular')) return fonts.poppinsRegular
  return type.includes('Semibold') ? fonts.poppinsSemibold : fonts.poppinsBold
}

export const styleOf = (type: string) => ({
  ...scale[type.split('-')[0] as Size],
  fontFamily: fontOf(type),
})
