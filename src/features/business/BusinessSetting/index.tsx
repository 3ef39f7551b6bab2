import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcBusinessSetting } from '@/asset/icons/menus'
import { IcBankAccount, IcCalendar2 } from '@/asset/icons/orders'
import { IcUser } from '@/asset/icons/people'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { MenuRow } from '@/widgets/cells/MenuRow'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { imagePickerOpt } from '@/widgets/inputs/imagePickerOpt'
import { cancellableUpload } from '@/widgets/media/useUpload'
import { businessAccount } from '../account/actions'
import { BusinessPicture } from '../documents/BusinessPicture'
import type { MerchantBusiness } from '../records'

const entries = [
  [IcUser, 'edit_owner_data', 'edit_owner_data_desc', name.EDIT_OWNER_DATA],
  [IcBankAccount, 'setup_bank_account', 'setup_bank_account_desc', name.BANK_ACCOUNT_SETTING],
  [
    IcBusinessSetting,
    'edit_business_information',
    'edit_business_information_desc',
    name.EDIT_BUSINESS_INFORMATION,
  ],
  [IcCalendar2, 'setup_closing_date', 'setup_closing_date_desc', name.SET_CLOSING_TIME],
] as const

/** The menu to edit a business: its owner, bank accounts, public profile and closing times. */
export default function BusinessSetting() {
  const dispatch = useDispatch()
  const { bussiness }: Partial<MerchantBusiness> = useSelector(selectors.getMerchantBusinessData)
  const [picked, setPicked] = useState('')
  const load = () => dispatch(businessAccount.getMerchantBusiness())

  useEffect(() => {
    load()
  }, [])

  const change = (bussiness_profile: string) =>
    dispatch(
      businessAccount.createMerchantBusiness({
        body: { bussiness_profile },
        ...cancellableUpload(),
        cb() {
          setPicked(bussiness_profile)
          load()
        },
      }),
    )

  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`p-5`}>
      <BusinessPicture
        source={picked ? { uri: picked } : bussiness?.bussiness_profile}
        picker={{ ...imagePickerOpt, cropping: true }}
        onPicked={change}
      />
      <View style={tw`mt-6`}>
        {entries.map(([Icon, title, text, route]) => (
          <View key={route} style={tw`border-b border-black20 py-2`}>
            <MenuRow
              icon={<Icon />}
              title={translator.t(title)}
              desc={translator.t(text)}
              onPress={() => service.navigate(route)}
            />
          </View>
        ))}
      </View>
    </ContainerScrollViewWrap>
  )
}
