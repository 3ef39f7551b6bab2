import type { ReactNode } from 'react'
import { type StyleProp, Text, type TextStyle, View } from 'react-native'
import { colors, fonts, tw } from '../../theme'
import { ContainerScrollViewWrap } from '../containers/ContainerScrollViewWrap'

interface Props {
  icon?: ReactNode
  title?: string
  subTitle?: string
  /** These two stand in place of the own style, not over it. */
  textTitleStyle?: StyleProp<TextStyle>
  textSubTitleStyle?: StyleProp<TextStyle>
}

const text = (fontSize: number): TextStyle => ({
  fontFamily: fonts.poppinsRegular,
  fontSize,
  color: colors.fullBlack,
  textAlign: 'center',
})

export const CardEmptyPanel = ({ icon, title = '', subTitle = '', ...styles }: Props) => (
  <ContainerScrollViewWrap scrollViewStyle={tw`items-center justify-center bg-white px-5 pb-6`}>
    <View style={tw`fill justify-center`}>
      {icon && <View style={tw`items-center pb-9`}>{icon}</View>}
      <View style={tw`pb-4`}>
        <Text style={styles.textTitleStyle ?? text(16)}>{title}</Text>
      </View>
      <Text style={styles.textSubTitleStyle ?? text(12)}>{subTitle}</Text>
    </View>
  </ContainerScrollViewWrap>
)
