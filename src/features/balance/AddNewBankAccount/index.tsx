import { BankAccountFields } from '@/features/business/bank/BankAccountFields'
import { useBankAccountForm } from '@/features/business/bank/useBankAccountForm'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'

export default function AddNewBankAccount() {
  const account = useBankAccountForm(() => service.pop())
  return (
    <FormScreen
      scrollViewStyle={tw`gap-5 py-5`}
      button={{
        text: translator.t('continue'),
        disabled: !account.isFilled,
        isLoading: account.isBusy,
        onPress: account.save,
      }}
    >
      <BankAccountFields {...account} />
    </FormScreen>
  )
}
