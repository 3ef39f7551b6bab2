import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { RootState } from '@/state/slices'
import { Button } from '@/widgets/buttons/Button'
import { businessAccount } from '../account/actions'
import { BankAccountFields } from '../bank/BankAccountFields'
import { useBankAccountForm } from '../bank/useBankAccountForm'
import { RegistrationPage } from '../registration/RegistrationPage'

/** The registration's second step: where the earnings go. */
export default function PersonalBusinessStep2() {
  const dispatch = useDispatch()
  const account = useBankAccountForm(
    () => service.navigate(name.PERSONAL_BUSINESS_ACCOUNT_STEP_3),
    useSelector((root: RootState) => root.business_account.newBankAccount),
    // Who comes back, from either side, changes the account instead of adding another one.
    (saved) =>
      saved?.account_id && dispatch(businessAccount.keepNewBankAccount({ account_id: saved.account_id })),
  )
  const { account_name, account_no, bank_id: bank } = account.form
  useEffect(() => {
    dispatch(businessAccount.keepNewBankAccount({ account_name, account_no, ...bank }))
  }, [account.form])
  const { t } = translator
  return (
    <RegistrationPage
      step={2}
      intro={t('the_bank_account_will_be_used_as_the_destination_funds')}
      footer={
        <Button
          text={t('send_account_information')}
          disabled={!account.isFilled}
          isLoading={account.isBusy}
          onPress={account.save}
        />
      }
    >
      <BankAccountFields {...account} hint={t('make_sure_if_this_name_appropriate')} />
    </RegistrationPage>
  )
}
