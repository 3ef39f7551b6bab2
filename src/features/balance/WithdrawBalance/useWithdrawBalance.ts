import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import type { BankAccount } from '@/features/business/records'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { alert } from '@/platform/alert'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { unsettled, unsettledId } from '@/state/unsettled'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'
import { usePhoneOwner } from '@/widgets/members/usePhoneOwner'
import { accountBalance } from '../actions'

const least = 10_000

export function useWithdrawBalance(bankAccount: BankAccount) {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const { isFocused } = useNavigation()
  const asPhoneOwner = usePhoneOwner('withdraw')
  const isWithdrawing = useSelector(selectors.isLoadingWithdrawBalance)
  const { isBusy, sending, unlessBusy } = useSending()
  const [amount, setAmount] = useState('')
  const [total, setTotal] = useState<number>()
  const [isCounting, setCounting] = useState(false)
  const [fee, setFee] = useState<number | string>()
  const latestFee = useRef(fee)
  latestFee.current = fee
  const { t } = translator

  const totalWith = (fee: number | string | undefined) => Number(amount) + Number(fee) || undefined
  const askFee = (take: (fee: number | string | undefined) => void, callbacks = {}) =>
    dispatch(
      main.getConfig({
        key: 'withdrawal_fee',
        ...callbacks,
        cb: ({ data }) => take(data as number | string | undefined),
      }),
    )
  useDidMount(() => askFee(setFee))
  useEffect(() => {
    if (!isCounting) return
    const pause = setTimeout(() => {
      setTotal(amount ? totalWith(latestFee.current) : undefined)
      setCounting(false)
    }, 1000)
    return () => clearTimeout(pause)
  }, [amount, isCounting])

  /** What is sent is what the screen has shown. */
  const withdrawPayload = { account_id: bankAccount.account_id, amount, withdrawal_fee: fee }

  function askForCode(phone_number: string) {
    dispatch(
      accountBalance.generateOTP({
        data: { phone_number, is_live: isLive(), action: 'withdraw' },
        ...sending,
        cb() {
          if (isFocused()) service.navigate(name.OTP_WITHDRAW, { withdrawPayload, bankAccount })
        },
      }),
    )
  }

  /** Whoever has not heard what became of a withdrawal hears that first: it may have left. */
  function findOut(goOn: () => void) {
    const request_id = unsettledId(getState(), 'withdrawal')
    if (!request_id) return goOn()
    dispatch(
      accountBalance.getBalanceDetail({
        request_id,
        onUnknown: goOn,
        ...sending,
        cb({ data }) {
          if (data?.status === 'Success')
            // Sent once more it takes nothing, and brings the answer that was lost.
            return void dispatch(
              accountBalance.withdrawBalance({
                withdrawPayload: { ...withdrawPayload, request_id },
                bankAccount,
                ...sending,
              }),
            )
          dispatch(unsettled.settle({ request_id }))
          goOn()
        },
      }),
    )
  }

  const checkBalance = (phone: string) =>
    dispatch(
      accountBalance.getTotalBalance({
        ...sending,
        cb({ data }) {
          if (!isFocused()) return
          if (totalWith(fee)! > Number(data?.total_balance ?? 0))
            alert(t('oops'), t('your_balance_is_low'), [{ text: 'OK' }])
          else askForCode(phone)
        },
      }),
    )

  const next = () =>
    asPhoneOwner((phone) =>
      unlessBusy(() =>
        askFee((now) => {
          if (!isFocused()) return
          if (now !== undefined && Number(now) === Number(fee)) return findOut(() => checkBalance(phone))
          setFee(now)
          setTotal(totalWith(now))
          alert(t('oops'), t('check_the_total_with_its_fee'), [{ text: 'OK' }])
        }, sending),
      ),
    )

  return {
    amount,
    type(digits: string) {
      setAmount(digits)
      setCounting(true)
    },
    fee,
    // That of the amount before is not that of this one.
    total: isCounting ? undefined : total,
    isCounting,
    /** The amount is on its way: it stays as it is. */
    isSending: isBusy || isWithdrawing,
    canContinue: Number(amount) >= least,
    /** Told once the amount is typed to its end. */
    least: amount && !isCounting && Number(amount) < least ? least : undefined,
    next,
  }
}
