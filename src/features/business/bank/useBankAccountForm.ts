import { useDispatch } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { translator } from '@/i18n'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { useForm } from '@/widgets/inputs/useForm'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import { businessAccount } from '../account/actions'
import type { Bank, BankAccount } from '../records'

const empty = { account_name: '', account_no: '', bank_id: undefined as Bank | undefined }

/**
 * A bank account that is added or, with its id, changed. `onSaved` runs once the screen is in front, `onAccepted` in
 * any case.
 */
export function useBankAccountForm(
  onSaved: (account?: Partial<BankAccount>) => void,
  { account_id, ...known }: Partial<BankAccount> = {},
  onAccepted?: (account?: Partial<BankAccount>) => void,
) {
  const dispatch = useDispatch()
  const whenInFront = useWhenInFront()
  const { bank_id, bank_name = '' } = known
  const { form, submit, refuse, isBusy, sending, ...rest } = useForm({
    account_name: known.account_name ?? empty.account_name,
    account_no: known.account_no ?? empty.account_no,
    bank_id: bank_id === undefined ? empty.bank_id : { bank_id, bank_name },
  })
  const isFilled = !!form.account_name && !!form.account_no && !!form.bank_id

  const save = () =>
    isFilled &&
    submit(({ account_name, account_no, bank_id: bank }) =>
      dispatch(
        businessAccount.createMerchantBankAccount({
          ...{ account_name, account_no, bank_id: bank!.bank_id, account_id },
          ...sending,
          cb(reply) {
            // The error panel tells, too.
            if (!isAccepted(reply)) return refuse(reply, true)
            onAccepted?.(reply.data)
            whenInFront(
              () => onSaved(reply.data),
              () => tellSuccess(translator.t('changes_saved')),
            )
          },
        }),
      ),
    )
  return { ...rest, form, isFilled, isBusy, sending, save }
}

export type BankAccountForm = ReturnType<typeof useBankAccountForm>
