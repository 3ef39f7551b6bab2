import { useDispatch } from 'react-redux'
import { useForm } from '@/widgets/inputs/useForm'
import { businessAccount } from '../account/actions'
import type { Bank, BankAccount } from '../records'

/** The form of a bank account. With an `account_id` it changes that account, else it adds one. */
export function useBankAccountForm(
  onSaved: (account: Partial<BankAccount>) => void,
  { account_id, ...known }: Partial<BankAccount> = {},
) {
  const dispatch = useDispatch()
  const { bank_id, bank_name = '' } = known
  const { form, submit, isBusy, sending, ...rest } = useForm({
    account_name: known.account_name ?? '',
    account_no: known.account_no ?? '',
    bank_id: bank_id === undefined ? undefined : ({ bank_id, bank_name } as Bank),
  })
  const isFilled = !!form.account_name && !!form.account_no && !!form.bank_id

  const save = () =>
    isFilled &&
    submit(({ account_name, account_no, bank_id: bank }) =>
      dispatch(
        businessAccount.createMerchantBankAccount({
          ...{ account_name, account_no, bank_id: bank!.bank_id, account_id },
          ...sending,
          cb: ({ data = {} }) => onSaved(data),
        }),
      ),
    )
  return { ...rest, form, isFilled, isBusy, sending, save }
}

export type BankAccountForm = ReturnType<typeof useBankAccountForm>
