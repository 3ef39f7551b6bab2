import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcClose } from '@/asset/icons/actions'
import { ImgPendingPayment1 } from '@/asset/images'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { colors, tw } from '@/theme'
import { toIDR } from '@/utilities/money'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { bankText } from '../movement/BankAccountLine'
import { DetailLines } from '../movement/DetailLines'
import { ResultHead } from '../movement/ResultHead'
import type { Withdrawal, WithdrawPayload } from '../records'

declare module '@/navigation/name' {
  interface RouteParams {
    /** Opened above the balance history, where "back" leads. */
    [name.SUCCESS_WITHDRAW]: Pick<WithdrawPayload, 'withdrawal_fee'>
  }
}

/** The bank has accepted a withdrawal, and the money is on its way. */
export default function SuccessWithdraw({ route }: ScreenProps<typeof name.SUCCESS_WITHDRAW>) {
  const { balance }: Partial<Withdrawal> = useSelector(selectors.withdrawData)
  const { t, tCA } = translator
  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`p-5`}
      ListHeaderComponent={
        <View style={tw`items-end bg-white px-4 pt-4`}>
          <TouchableOpacity accessibilityLabel={t('close_panel')} hitSlop={12} onPress={service.goBack}>
            <IcClose width={24} height={24} stroke={colors.gray3} />
          </TouchableOpacity>
        </View>
      }
    >
      <ResultHead picture={ImgPendingPayment1} title={tCA('withdraw_pending')} />
      <DetailLines
        title={t('withdrawal_detail')}
        lines={[
          [tCA('transaction_fee'), toIDR(route.params?.withdrawal_fee, true)],
          [tCA('amount'), balance?.amount],
          [t('transfer_to'), balance?.account_name],
          [t('destination_bank_account'), bankText(balance ?? {})],
        ]}
      />
    </ContainerScrollViewWrap>
  )
}
