import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcClose2 } from '@/asset/icons/actions'
import { IcReferral } from '@/asset/icons/orders'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { ModalScreen } from '@/widgets/overlays/ModalScreen'
import { Typography } from '@/widgets/text/Typography'

/** Shows new users the voucher that they get for registering with an invitation. */
export default function ModalReferralVoucherRegis() {
  const voucher = useSelector(selectors.referralVoucherRegis)
  const { t, tCA } = translator
  const open = () => service.dispatch(reset([name.VOUCHER_DETAIL, { coupon_id: voucher?.coupon_id }]))
  return (
    <ModalScreen style={tw`justify-center px-12`}>
      <View style={tw`bg-white rounded-6 items-center p-6 pt-[72px]`}>
        <View
          style={tw`absolute top-[-56px] w-[113px] h-[113px] rounded-full bg-white items-center justify-center`}
        >
          <IcReferral />
        </View>
        <TouchableOpacity
          style={tw`absolute top-4 right-4`}
          hitSlop={12}
          accessibilityLabel={t('close_panel')}
          onPress={() => service.goBack()}
        >
          <IcClose2 />
        </TouchableOpacity>
        <Typography type="Heading3" style="text-center" role="heading">
          {tCA('voucher_referral')}
        </Typography>
        <Typography type="Heading1" color="blue50" containerStyle="mt-4">
          {voucher?.discount_amount_format}
        </Typography>
        <Typography type="xSmall-Regular" color="black40" style="text-center" containerStyle="mt-5 mb-5">
          {t('congrats_you_get_voucher_referral')}
        </Typography>
        <Button text={tCA('view_voucher')} onPress={open} style={tw`w-full`} />
      </View>
    </ModalScreen>
  )
}
