import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { translator } from '../../../i18n'
import { service } from '../../../navigation/service'
import { selectors } from '../../../state/selectors'
import { tw } from '../../../theme'
import { Button, ContainerScrollViewWrap, FooterBar, Image, Typography } from '../../../widgets'
import { OrderSummary } from '../cells/OrderSummary'

interface Props {
  picture: number
  title: string
  isReschedule?: boolean
  /** Between the title and the order. */
  children?: ReactNode
}

/** How an order stands after the payment page; its button and every way back lead to the tickets. */
export function ResultScreen({ picture, title, isReschedule, children }: Props) {
  const result = useSelector(selectors.bookingResult)
  return (
    <ContainerScrollViewWrap
      ListFooterComponent={
        <FooterBar>
          <Button text={translator.tCA('view_booking_list')} onPress={service.goBack} />
        </FooterBar>
      }
    >
      <View style={tw`items-center pb-6 pt-4`}>
        <Image source={picture} />
        <Typography type="Heading3" role="heading" style="text-center" containerStyle="mt-4">
          {title}
        </Typography>
      </View>
      {children}
      <OrderSummary result={result} isReschedule={isReschedule} />
    </ContainerScrollViewWrap>
  )
}
