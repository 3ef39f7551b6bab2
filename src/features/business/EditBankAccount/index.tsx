import { useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { IcTrash } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import { Typography } from '@/widgets/text/Typography'
import { businessAccount } from '../account/actions'
import { FieldsPlaceholder } from '../account/FieldsPlaceholder'
import { BankAccountFields } from '../bank/BankAccountFields'
import { useBankAccountForm } from '../bank/useBankAccountForm'
import type { BankAccount } from '../records'

declare module '@/navigation/name' {
  interface RouteParams {
    /** Without an id an account is added. */
    [name.EDIT_BANK_ACCOUNT]: { accountId?: number }
  }
}

export default function EditBankAccount({ route }: ScreenProps<typeof name.EDIT_BANK_ACCOUNT>) {
  const account_id = route.params?.accountId
  return account_id ? <KnownAccount account_id={account_id} /> : <Form />
}

function KnownAccount({ account_id }: { account_id: number }) {
  const account = useAnswer<BankAccount>((callbacks) =>
    businessAccount.getBankAccountByID({ account_id, ...callbacks }),
  )
  useEffect(account.load, [])
  if (account.data) return <Form {...account.data} />
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`p-5`}>
      <Loaded of={account} placeholder={<FieldsPlaceholder count={3} />} />
    </ContainerScrollViewWrap>
  )
}

function Form(known: Partial<BankAccount>) {
  const dispatch = useDispatch()
  const deletedSheet = useRef<SheetHandle>(null)
  const reloadList = () => dispatch(businessAccount.getMerchantBankAccountList())
  const account = useBankAccountForm(() => {
    service.pop()
    reloadList()
  }, known)
  const { account_id } = known
  const { t, tCA } = translator

  const remove = () =>
    account_id &&
    dispatch(
      businessAccount.deleteBankAccount({
        account_id,
        ...account.sending,
        cb() {
          deletedSheet.current?._onOpen()
          reloadList()
        },
      }),
    )

  return (
    <>
      <ContainerScrollViewWrap
        isSent={account.isBusy}
        scrollViewStyle={tw`gap-5 p-5`}
        ListFooterComponent={
          <FormFooter>
            <Button
              text={t('save_changes')}
              disabled={!account.isFilled}
              isLoading={account.isBusy}
              onPress={account.save}
            />
            {account_id && (
              <TouchableOpacity
                onPress={remove}
                style={tw`mt-2`}
                boxProps={{ style: tw`min-h-11 flex-row items-center justify-center gap-2` }}
              >
                <IcTrash stroke={colors.red} />
                <Typography type="Small-Semibold" color="red">
                  {t('delete_account')}
                </Typography>
              </TouchableOpacity>
            )}
          </FormFooter>
        }
      >
        <BankAccountFields {...account} />
      </ContainerScrollViewWrap>
      <SuccessPopUpSheet
        ref={deletedSheet}
        title={tCA('success_delete_bank_account_title')}
        buttonText={tCA('back')}
        closeFnc={service.goBack}
      />
    </>
  )
}
