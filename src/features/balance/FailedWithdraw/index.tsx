import { IcChatCS } from '@/asset/icons/menus'
import { ImgFailedPayment1 } from '@/asset/images'
import type { BankAccount } from '@/features/business/records'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { tw } from '@/theme'
import { toIDR } from '@/utilities/money'
import { Button } from '@/widgets/buttons/Button'
import { TextButton } from '@/widgets/buttons/TextButton'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { bankText } from '../movement/BankAccountLine'
import { DetailLines } from '../movement/DetailLines'
import { ResultHead } from '../movement/ResultHead'
import type { WithdrawPayload } from '../records'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.FAILED_WITHDRAW]: { withdrawData: WithdrawPayload & BankAccount }
  }
}

/** The bank has refused a withdrawal: the money stays on the balance. "Back" leads to the amount again. */
export default function FailedWithdraw({ route }: ScreenProps<typeof name.FAILED_WITHDRAW>) {
  const { withdrawal_fee, amount, account_name, ...bank } = route.params.withdrawData
  const { t, tCA } = translator
  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`p-5`}
      ListFooterComponent={
        <FormFooter>
          <Button
            text={tCA('contact_kelvaro_cs')}
            leftIcon={<IcChatCS />}
            onPress={() => service.dispatch(reset([name.CONTACT_US]))}
          />
          <TextButton
            text={t('back_to_home')}
            style={tw`mt-2`}
            textStyle={tw`font-poppinsSemibold text-blue`}
            onPress={() => service.dispatch(reset([name.MYPROFILE]))}
          />
        </FormFooter>
      }
    >
      <ResultHead
        picture={ImgFailedPayment1}
        title={tCA('withdraw_failed')}
        text={t('please_try_again_later_you_can_contact_cs')}
      />
      <DetailLines
        title={t('withdrawal_detail')}
        lines={[
          [t('transaction_fee'), toIDR(withdrawal_fee, true)],
          [t('amount'), toIDR(amount, true)],
          [t('transfer_to'), account_name],
          [t('destination_bank_account'), bankText(bank)],
        ]}
      />
    </ContainerScrollViewWrap>
  )
}
