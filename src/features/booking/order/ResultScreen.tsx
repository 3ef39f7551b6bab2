import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { Button } from '@/widgets/buttons/Button'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FooterBar } from '@/widgets/containers/FooterBar'
import { Typography } from '@/widgets/text/Typography'
import type { BookingResult } from '../records'
import { OrderSummary } from './OrderSummary'

interface Props {
  result: Partial<BookingResult>
  picture: number
  title: string
  isReschedule?: boolean
  /** Between the title and the order. */
  children?: ReactNode
}

/** The result when the screen opens. It is kept, since another order that is begun above clears the slice. */
export function useOutcome() {
  const result = useSelector(selectors.bookingResult)
  return useState(result)[0]
}

/** The result of a payment. Its button and "back" lead to the tickets. */
export const ResultScreen = ({ result, picture, title, isReschedule, children }: Props) => (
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
