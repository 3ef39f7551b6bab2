import { translator } from '../../../i18n'
import { service } from '../../../navigation/service'
import { tw } from '../../../theme'
import { Button, ContainerScrollViewWrap, FormFooter } from '../../../widgets'
import { BankAccountFields } from '../../business/bank/BankAccountFields'
import { useBankAccountForm } from '../../business/bank/useBankAccountForm'

export default function AddNewBankAccount() {
  const account = useBankAccountForm(() => service.goBack())
  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`gap-5 p-5`}
      ListFooterComponent={
        <FormFooter>
          <Button
            text={translator.t('continue')}
            disabled={!account.isFilled}
            isLoading={account.isBusy}
            onPress={account.save}
          />
        </FormFooter>
      }
    >
      <BankAccountFields {...account} />
    </ContainerScrollViewWrap>
  )
}
