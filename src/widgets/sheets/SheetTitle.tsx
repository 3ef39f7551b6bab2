import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '../text/Typography'

interface Props {
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const SheetTitle = ({ style, containerStyle, children }: Props) => (
  <Typography
    type="Heading3"
    role="heading"
    style={[tw`flex-1 text-center`, style]}
    containerStyle={[tw`justify-center`, containerStyle]}
  >
    {children}
  </Typography>
)
