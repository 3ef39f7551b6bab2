import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcChevronRight } from '@/asset/icons/actions'
import { IcAddBankAccount } from '@/asset/icons/orders'
import { businessAccount } from '@/features/business/account/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useRefocus } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { BankAccountLine } from '../movement/BankAccountLine'

/** Lets people choose the bank account for a withdrawal. */
export default function WithdrawBankList() {
  const dispatch = useDispatch()
  const accounts = useSelector(selectors.getMerchantBankAccountListData)
  const load = () => dispatch(businessAccount.getMerchantBankAccountList())
  const loading = useLoadState((root) => root.business_account.statusGetMerchantBankAccountList, load)
  const { t } = translator

  useDidMount(load)
  // Shows an account that was added on the screen above, so that nobody adds it twice.
  useRefocus(load)

  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`p-5`}
      onRefresh={load}
      isLoading={loading.isLoading && accounts.length > 0}
    >
      <TouchableOpacity
        onPress={() => service.navigate(name.ADD_NEW_BANK_ACCOUNT)}
        boxProps={{ style: tw`min-h-11 flex-row items-center gap-4 pb-5` }}
      >
        <IcAddBankAccount />
        <View style={tw`flex-1 gap-0.5`}>
          <Typography type="Small-Semibold">{t('add_new_bank_account')}</Typography>
          <Typography type="xSmall-Regular" color="black40">
            {t('click_here_to_select_bank')}
          </Typography>
        </View>
        <IcChevronRight />
      </TouchableOpacity>
      <View style={tw`border-t border-outline pt-5`}>
        <Typography type="Body-Semibold" role="heading">
          {t('list_of_saved_account')}
        </Typography>
      </View>
      {accounts.map((bankAccount) => (
        <TouchableOpacity
          key={bankAccount.account_id}
          style={tw`border-b border-outline`}
          onPress={() => service.navigate(name.WITHDRAW_BALANCE, { bankAccount })}
          boxProps={{ style: tw`min-h-11 flex-row items-center py-4` }}
        >
          <BankAccountLine {...bankAccount} />
        </TouchableOpacity>
      ))}
      {!accounts.length && <Loaded of={loading} placeholder={<Placeholder />} />}
    </ContainerScrollViewWrap>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-5 pt-4">
    <Grey style="h-12 rounded-3" />
    <Grey style="h-12 rounded-3" />
  </Shimmer>
)
