import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import type { BankAccount } from '@/features/business/records'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { alert } from '@/platform/alert'
import { main } from '@/state/main'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'
import { usePhoneOwner } from '@/widgets/members/usePhoneOwner'
import { accountBalance } from '../actions'

const least = 10_000

export function useWithdrawBalance(bankAccount: BankAccount) {
  const dispatch = useDispatch()
  const { isFocused } = useNavigation()
  const asPhoneOwner = usePhoneOwner('withdraw')
  const { isBusy, sending, unlessBusy } = useSending()
  const [amount, setAmount] = useState('')
  const [isTyping, setTyping] = useState(false)
  const [fee, setFee] = useState<number | string>()
  const { t } = translator

  useDidMount(() =>
    dispatch(
      // An answer without data means that there is no fee.
      main.getConfig({ key: 'withdrawal_fee', cb: ({ data }) => setFee((data as number | string) ?? 0) }),
    ),
  )
  useEffect(() => {
    if (!isTyping) return
    const pause = setTimeout(setTyping, 1000, false)
    return () => clearTimeout(pause)
  }, [amount, isTyping])

  const askForCode = (phone_number: string) =>
    dispatch(
      accountBalance.generateOTP({
        data: { phone_number, is_live: isLive(), action: 'withdraw' },
        ...sending,
        cb() {
          const withdrawPayload = { account_id: bankAccount.account_id, amount, withdrawal_fee: fee }
          service.navigate(name.OTP_WITHDRAW, { withdrawPayload, bankAccount })
        },
      }),
    )
  const checkBalance = (phone: string) =>
    dispatch(
      accountBalance.getTotalBalance({
        ...sending,
        cb({ data }) {
          if (!isFocused()) return
          if (Number(amount) <= Number(data?.total_balance)) askForCode(phone)
          else alert(t('oops'), t('your_balance_is_low'), [{ text: 'OK' }])
        },
      }),
    )

  return {
    amount,
    type(digits: string) {
      setAmount(digits)
      setTyping(true)
    },
    fee,
    /** 0 while the amount is being typed or the fee is unknown. */
    total: !isTyping && amount && fee !== undefined ? Number(amount) + Number(fee) : 0,
    isTyping,
    /** The amount can't be changed while it is sent. */
    isSending: isBusy,
    canContinue: Number(amount) >= least,
    next: () => asPhoneOwner((phone) => unlessBusy(() => checkBalance(phone))),
  }
}
