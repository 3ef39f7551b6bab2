import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { TextKey } from '@/i18n'
import { service } from '@/navigation/service'
import { system } from '@/platform/system'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useAppReturn, useDidMount } from '@/utilities/hooks'
import { booking } from '../order/actions'
import type { BookingSlice } from '../order/slice'
import type { PaymentMethodParams } from '../payment/PaymentMethodCell'
import type { PaymentMethodOption } from '../records'

/**
 * Payment methods that need their own app on the phone. A new one also goes to `otherApps` in `app.config.ts`,
 * or phones say that its app is missing, and to `paidOnPage` in `TransferInstructions`.
 */
const wallets: Record<string, { app: string; missing: TextKey }> = {
  gopay: { app: 'gojek://', missing: 'install_gojek' },
  shopeepay: { app: 'shopeeid://', missing: 'install_shopeepay' },
}

const noMethod = { icon: '', icon_s3: '', name: '', payment_code: '' }

/** Whether the balance can pay the whole bill. `balance_amount` is the part that it pays already. */
export const coversBill = ({ payment_detail, total_balance = 0 }: BookingSlice['bookingConfirmation']) =>
  !!payment_detail &&
  payment_detail.grand_total_invoice + (payment_detail.balance_amount || 0) <= total_balance

export function usePaymentMethod({ payload, oldBookingId, isReschedule }: PaymentMethodParams) {
  const dispatch = useDispatch()
  const groups = useSelector(selectors.paymentMethodList)
  const chosen = useSelector(selectors.selectedPaymentMethod)
  const preview = useSelector(selectors.bookingConfirmation)
  const isUseBalance = useSelector(selectors.isUseBalance)
  const selectedVoucher = useSelector(selectors.selectedVoucher)

  const { payment_detail, total_balance = 0 } = preview
  const [group, setGroup] = useState(chosen.group ?? '')
  const [code, setCode] = useState(chosen.code ?? '')
  const [picked, setPicked] = useState<PaymentMethodOption>()
  const [isSufficientBalance] = useState(() => coversBill(preview))
  const isCovered = isUseBalance && isSufficientBalance

  const askMethods = () =>
    dispatch(booking.getPaymentMethod({ grand_total_invoice: payment_detail?.grand_total_invoice ?? 0 }))
  useDidMount(() => {
    if (!isUseBalance || !groups.length) askMethods()
  })
  const load = useLoadState(({ booking }) => booking.statusGetPaymentMethod, askMethods)

  const [installed, setInstalled] = useState<Record<string, boolean>>({})
  function findApps() {
    const offered = groups.flatMap(({ payment_methods }) => payment_methods)
    for (const { payment_code } of offered) {
      const app = wallets[payment_code]?.app
      if (!app) continue
      const answer = (isInstalled: boolean) =>
        setInstalled((known) => ({ ...known, [payment_code]: isInstalled }))
      system.canOpen(app).then(answer, () => answer(false))
    }
  }
  useEffect(findApps, [groups])
  // People may come back from installing a wallet's app.
  useAppReturn(findApps)

  /** Asks for the order's price with what is chosen on this screen. */
  const askPrice = (change: { use_balance_amount: 1 | 0 | boolean; payment_code?: string }) =>
    dispatch(
      booking.getBookingConfirmation({
        ...payload,
        ...change,
        coupon_code: selectedVoucher?.coupon_code,
        reschedule: isReschedule ? '1' : '0',
        old_booking_id: oldBookingId,
      }),
    )

  function toggleBalance() {
    if (!isUseBalance && isSufficientBalance) {
      setPicked(undefined)
      setCode('')
    }
    dispatch(booking.toggleUseBalance({ isUseBalance: !isUseBalance }))
    askPrice({ use_balance_amount: isUseBalance ? 0 : 1 })
  }

  function keptMethod() {
    if (isCovered) return noMethod
    if (picked) return picked
    const { icon, icon_s3, name } = chosen
    return { icon, icon_s3, name, payment_code: chosen.code ?? '' }
  }

  function confirm() {
    const method = keptMethod()
    const { icon, icon_s3, name, payment_code } = method
    dispatch(
      booking.setPaymentMethod({
        paymentSelected: { icon, icon_s3, name, payment_code, group: picked?.payment_code ? group : '' },
        useBalance: isUseBalance && (isSufficientBalance || total_balance !== 0),
      }),
    )
    askPrice({ ...method, use_balance_amount: isUseBalance })
    service.goBack()
  }

  return {
    groups,
    load: { ...load, isLoaded: !load.isLoading && groups.length > 0 },
    group,
    toggleGroup: (name: string) => setGroup(name === group ? '' : name),
    code,
    pick(method: PaymentMethodOption) {
      setCode(method.payment_code)
      setPicked(method)
    },
    canPick: ({ payment_code }: PaymentMethodOption) =>
      !isCovered && (!(payment_code in wallets) || !!installed[payment_code]),
    /** The text that asks people to install a wallet's app, if it is missing. */
    missingApp: ({ payment_code }: PaymentMethodOption) =>
      !isCovered && installed[payment_code] === false ? wallets[payment_code]?.missing : undefined,
    balance: { total: total_balance, text: preview.total_balance_format, isUsed: isUseBalance },
    toggleBalance,
    bill: payment_detail?.grand_total_invoice_format,
    canConfirm: isCovered || !!code || !!chosen.code,
    confirm,
  }
}
