import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { ImgFailedPayment1, ImgSuccessPayment1 } from '@/asset/images'
import { ExperienceOrderPreviewCell } from '@/features/booking/order/ExperienceOrderPreviewCell'
import {
  amountsOf,
  PaymentDetailOrderCell,
  usedVoucher,
} from '@/features/booking/price/PaymentDetailOrderCell'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { useRecord } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { digitsOf } from '@/utilities/money'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { accountBalance } from '../actions'
import { DetailLines } from '../movement/DetailLines'
import { ResultHead } from '../movement/ResultHead'
import type { BalanceDetail, OrderEntryDetail } from '../records'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.BALANCE_HISTORY_DETAIL]: { balanceId: number | string }
  }
}

export default function BalanceHistoryDetail({ route }: ScreenProps<typeof name.BALANCE_HISTORY_DETAIL>) {
  const { balanceId } = route.params
  const dispatch = useDispatch()
  const held = useSelector(selectors.balanceDetail)
  // The slice holds the entry that was loaded last, which may be another one.
  const entry = String(held.balanceId) === String(balanceId) && (held as BalanceDetail)
  const ask = () => void dispatch(accountBalance.getBalanceDetail({ balanceId }))
  useRecord(entry, ask)
  const load = useLoadState((root) => root.account_balance.statusGetBalanceDetail, ask)
  if (!entry || load.isLoading)
    return <Loaded of={{ ...load, isLoaded: false }} placeholder={<Placeholder />} />

  const { t, tCA } = translator
  const hasFailed = entry.status === 'Failed'
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`p-5`}>
      <ResultHead
        picture={hasFailed ? ImgFailedPayment1 : ImgSuccessPayment1}
        title={entry.status_name}
        text={hasFailed ? '' : `${tCA('times_up')} ${entry.created_at_format}`}
      />
      {entry.balance_type === 'withdraw' ? (
        <DetailLines
          title={t('withdrawal_detail')}
          lines={[
            [t('amount'), entry.amount_format],
            [t('transfer_to'), entry.account_name],
            [t('destination_account'), entry.destination_account],
          ]}
        />
      ) : (
        <OrderPart {...(entry as OrderEntryDetail)} />
      )}
    </ContainerScrollViewWrap>
  )
}

const Placeholder = () => (
  <Shimmer style="flex-1 gap-4 bg-white p-5">
    <Grey style="mt-4 h-[154px] w-[208px] self-center rounded-4" />
    <Grey style="mb-8 h-6 w-1/2 self-center rounded-1" />
    <Grey style="h-5 w-2/5 rounded-1" />
    <Grey style="h-4 w-full rounded-1" />
    <Grey style="h-4 w-full rounded-1" />
  </Shimmer>
)

function OrderPart({ balance_type, experience, payment_detail, ...entry }: OrderEntryDetail) {
  const { t } = translator
  const { image, name, type, language = [], duration_format } = experience ?? {}
  // A booking can be moved without a fee; then the value of the earlier ticket tells that it was moved.
  const { reschedule_fee, reschedule_balance_format } = payment_detail ?? {}
  const isReschedule = !!reschedule_fee || Number(digitsOf(reschedule_balance_format)) > 0
  return (
    <View style={tw`gap-4`}>
      <DetailLines title={t('your_order')} lines={[]} />
      <ExperienceOrderPreviewCell
        image={image}
        name={name}
        isOnline={type === 'online'}
        language={language.join(', ')}
        duration={duration_format}
      />
      <DetailLines
        lines={[
          [t('purchase_id'), entry.booking_number],
          balance_type === 'income'
            ? [t('order'), entry.customer?.name]
            : [t('organizer'), entry.merchant?.name],
        ]}
      />
      <View style={tw`border-t border-outline`}>
        <PaymentDetailOrderCell
          {...amountsOf(payment_detail, entry.booking_items)}
          isReschedule={isReschedule}
          selectedVoucher={usedVoucher(payment_detail)}
          totalIncome={entry.total_income_format}
          withoutBorderBottom
        />
      </View>
    </View>
  )
}
