import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcChevronRight } from '@/asset/icons/actions'
import type { OrderRequest } from '@/features/experience/records'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import { MethodPicture } from './MethodPicture'

export interface PaymentMethodParams {
  /** The order so far, to ask for its price with another payment method. */
  payload: OrderRequest
  oldBookingId?: number
  isReschedule: boolean
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.PAYMENT_METHOD]: PaymentMethodParams
  }
}

/** The chosen payment method; a tap opens the screen to change it. */
export function PaymentMethodCell(params: PaymentMethodParams) {
  const method = useSelector(selectors.selectedPaymentMethod)
  const isUseBalance = useSelector(selectors.isUseBalance)
  const { t, tCA, fromServer } = translator
  const isChosen = !!method.code || isUseBalance
  const names = [method.code ? fromServer(method.name) : [], isUseBalance ? t('kelvaro_balance') : []].flat()
  return (
    <View style={tw`border-b border-outline py-5`}>
      <Typography type="Body-Semibold" role="heading" containerStyle="mb-2">
        {tCA('payment_method')}
      </Typography>
      <TouchableOpacity
        style={isChosen ? undefined : tw`self-start`}
        boxProps={{ style: tw`min-h-11 flex-row items-center gap-3` }}
        onPress={() => service.push(name.PAYMENT_METHOD, params)}
      >
        {isChosen ? (
          <>
            {!!method.code && <MethodPicture {...method} />}
            <Typography type="Small-Regular" containerStyle="flex-1">
              {names.join(', ')}
            </Typography>
            <IcChevronRight width={24} height={24} fill={colors.blue50} />
          </>
        ) : (
          <Typography type="Small-Semibold" color="blue50" style="underline">
            {t('select_payment_method')}
          </Typography>
        )}
      </TouchableOpacity>
    </View>
  )
}
