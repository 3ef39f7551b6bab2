import { useState } from 'react'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { Button } from '@/widgets/buttons/Button'
import { BankAccountFields } from '../bank/BankAccountFields'
import { useBankAccountForm } from '../bank/useBankAccountForm'
import { RegistrationPage } from '../registration/RegistrationPage'

/** The second step of a business's registration: the bank account for the earnings. */
export default function PersonalBusinessStep2() {
  // Known once the account is saved: people who come back to this step change it, not add another one.
  const [account_id, setId] = useState<number>()
  const account = useBankAccountForm(
    (saved) => {
      if (saved.account_id) setId(saved.account_id)
      service.navigate(name.PERSONAL_BUSINESS_ACCOUNT_STEP_3)
    },
    { account_id },
  )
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
