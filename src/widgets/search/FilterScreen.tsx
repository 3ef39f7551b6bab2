import type { ReactNode } from 'react'
import { View } from 'react-native'
import { fonts, tw } from '@/theme'
import { Button } from '../buttons/Button'
import { TextButton } from '../buttons/TextButton'
import { ContainerScrollViewWrap } from '../containers/ContainerScrollViewWrap'
import { FooterBar } from '../containers/FooterBar'
import { Typography } from '../text/Typography'

interface Props {
  clearText: string
  onClear(): void
  showText: string
  onShow(): void
  /** There is nothing yet to apply or to clear. */
  disabled?: boolean
  children: ReactNode
}

/** A screen with the choices of a filter, and below them the buttons to clear and to apply it. */
export const FilterScreen = ({ clearText, onClear, showText, onShow, disabled, children }: Props) => (
  <ContainerScrollViewWrap
    scrollViewStyle={tw`gap-8 p-5`}
    ListFooterComponent={
      <FooterBar style={tw`flex-row items-center gap-4 px-5`}>
        <TextButton
          text={clearText}
          disabled={disabled}
          style={disabled && tw`opacity-40`}
          textStyle={[tw`text-blue50`, { fontFamily: fonts.poppinsSemibold }]}
          onPress={onClear}
        />
        <Button text={showText} disabled={disabled} style={tw`flex-1`} onPress={onShow} />
      </FooterBar>
    }
  >
    {children}
  </ContainerScrollViewWrap>
)

export const FilterGroup = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Typography type="Body-Semibold" containerStyle="mb-4" role="heading">
      {title}
    </Typography>
    {children}
  </View>
)
