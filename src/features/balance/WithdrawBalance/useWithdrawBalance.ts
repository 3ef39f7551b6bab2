import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import type { BankAccount } from '@/features/business/records'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { alert } from '@/platform/alert'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'
import { usePhoneOwner } from '@/widgets/members/usePhoneOwner'
import { accountBalance } from '../actions'

const least = 10_000

export function useWithdrawBalance(bankAccount: BankAccount) {
  const dispatch = useDispatch()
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

  useDidMount(() =>
    dispatch(
      main.getConfig({
        key: 'withdrawal_fee',
        cb: ({ data }) => setFee(data as number | string | undefined),
      }),
    ),
  )
  useEffect(() => {
    if (!isCounting) return
    const pause = setTimeout(() => {
      const sum = Number(amount) + Number(latestFee.current)
      setTotal(amount && sum ? sum : undefined)
      setCounting(false)
    }, 1000)
    return () => clearTimeout(pause)
  }, [amount, isCounting])

  function askForCode(phone_number: string) {
    dispatch(
      accountBalance.generateOTP({
        data: { phone_number, is_live: isLive(), action: 'withdraw' },
        ...sending,
        cb() {
          if (!isFocused()) return
          const { account_id } = bankAccount
          const withdrawPayload = { account_id, amount, withdrawal_fee: fee }
          service.navigate(name.OTP_WITHDRAW, { withdrawPayload, bankAccount })
        },
      }),
    )
  }

  const next = () =>
    asPhoneOwner((phone) =>
      unlessBusy(() =>
        dispatch(
          accountBalance.getTotalBalance({
            ...sending,
            cb({ data }) {
              if (!isFocused()) return
              if (Number(amount) > Number(data?.total_balance ?? 0))
                alert(t('oops'), t('your_balance_is_low'), [{ text: 'OK' }])
              else askForCode(phone)
            },
          }),
        ),
      ),
    )

  return {
    amount,
    type(digits: string) {
      setAmount(digits)
      setCounting(true)
    },
    fee,
    total,
    isCounting,
    isBusy: isCounting || isBusy || isWithdrawing,
    canContinue: Number(amount) >= least,
    next,
  }
}
