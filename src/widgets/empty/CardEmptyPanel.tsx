import type { ReactNode } from 'react'
import { type StyleProp, Text, type TextStyle, View } from 'react-native'
import { colors, fonts, tw } from '@/theme'
import { ButtonNew } from '../buttons/ButtonNew'
import { ContainerScrollViewWrap } from '../containers/ContainerScrollViewWrap'

interface Props {
  icon?: ReactNode
  title?: string
  subTitle?: string
  /** A way on, such as adding the first entry. */
  button?: { label: string; onPress(): void }
  /** These two replace the default styles instead of adding to them. */
  textTitleStyle?: StyleProp<TextStyle>
  textSubTitleStyle?: StyleProp<TextStyle>
}

const text = (fontSize: number): TextStyle => ({
  fontFamily: fonts.poppinsRegular,
  fontSize,
  color: colors.fullBlack,
  textAlign: 'center',
})

/** Fills the place of an empty list. For a search that finds nothing use `SearchNotFoundPanel`. */
export const CardEmptyPanel = ({ icon, title = '', subTitle = '', button, ...styles }: Props) => (
  <ContainerScrollViewWrap scrollViewStyle={tw`items-center justify-center bg-white px-5 pb-6`}>
    <View style={tw`fill justify-center`}>
      {icon && <View style={tw`items-center pb-9`}>{icon}</View>}
      <View style={tw`pb-4`}>
        <Text style={styles.textTitleStyle ?? text(16)}>{title}</Text>
      </View>
      <Text style={styles.textSubTitleStyle ?? text(12)}>{subTitle}</Text>
      {button && (
        <ButtonNew containerStyle="mt-6" onPress={button.onPress}>
          {button.label}
        </ButtonNew>
      )}
    </View>
  </ContainerScrollViewWrap>
)
