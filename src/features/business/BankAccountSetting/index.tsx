import { useEffect } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcArrowRightCircle, IcPlusCircle } from '@/asset/icons/actions'
import { ImgTrapezoid } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { businessAccount } from '../account/actions'
import type { BankAccount } from '../records'

/** The bank accounts to which a business can withdraw its balance. */
export default function BankAccountSetting() {
  const dispatch = useDispatch()
  const accounts = useSelector(selectors.getMerchantBankAccountListData)
  const load = () => dispatch(businessAccount.getMerchantBankAccountList())
  const loading = useLoadState((root) => root.business_account.statusGetMerchantBankAccountList, load)
  const open = (accountId?: number) => service.navigate(name.EDIT_BANK_ACCOUNT, { accountId })

  useEffect(() => {
    load()
  }, [])

  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`gap-4 p-5`}
      onRefresh={load}
      isLoading={loading.isLoading && accounts.length > 0}
    >
      <Button
        onlyBorder
        text={translator.t('add_bank_account')}
        leftIcon={<IcPlusCircle />}
        onPress={() => open()}
      />
      {accounts.map((account) => (
        <AccountCard key={account.account_id} {...account} onPress={() => open(account.account_id)} />
      ))}
      {!accounts.length && <Loaded of={loading} placeholder={<Placeholder />} />}
    </ContainerScrollViewWrap>
  )
}

const AccountCard = ({ account_name, account_no, bank_name, onPress }: BankAccount & { onPress(): void }) => {
  const { t } = translator
  return (
    <TouchableOpacity
      onPress={onPress}
      style={tw`overflow-hidden rounded-4 border border-black20`}
      boxProps={{ style: tw`gap-5 p-4` }}
    >
      <Image
        source={ImgTrapezoid}
        style={[tw`absolute bottom-0 right-0`, { width: 146, height: 132 }]}
        aria-hidden
      />
      <View style={tw`flex-row justify-between gap-4`}>
        <Detail label={t('account_holder_name')} text={account_name} />
        <Detail label={t('bank_name')} text={bank_name} isRight />
      </View>
      <View style={tw`flex-row items-center justify-between gap-4`}>
        <Detail label={t('account_number')} text={account_no} />
        <IcArrowRightCircle />
      </View>
    </TouchableOpacity>
  )
}

const Detail = ({ label, text, isRight }: { label: string; text: string; isRight?: boolean }) => (
  <View style={isRight ? tw`max-w-[45%] gap-1` : tw`flex-1 gap-1`}>
    <Typography type="xSmall-Regular" color="black40" style={isRight && tw`text-right`}>
      {label}
    </Typography>
    <Typography type="Small-Semibold" style={isRight && tw`text-right`}>
      {text}
    </Typography>
  </View>
)

const Placeholder = () => (
  <Shimmer style="gap-4">
    <Grey style="h-[132px] rounded-4" />
    <Grey style="h-[132px] rounded-4" />
  </Shimmer>
)
