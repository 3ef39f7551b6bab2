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
  <Typography type="Heading3" role="heading" style={[tw`text-center`, style]} containerStyle={containerStyle}>
    {children}
  </Typography>
)
