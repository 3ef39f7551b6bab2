import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { Animated, PanResponder, View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcClose2, IcReferral } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { name } from '../../../navigation/name'
import { reset, service } from '../../../navigation/service'
import { selectors } from '../../../state/selectors'
import { size, tw } from '../../../theme'
import { Button, isNative, TouchableOpacity, Typography } from '../../../widgets'

/** A quick move to the right or upwards closes the modal. */
const fling = PanResponder.create({
  onMoveShouldSetPanResponder: (_, { vx, vy }) => vx > 0.5 || vy < -0.5,
  onPanResponderRelease: () => service.goBack(),
})

/** The voucher that came with an invitation. */
export default function ModalReferralVoucherRegis() {
  const voucher = useSelector(selectors.referralVoucherRegis)
  const isFocused = useIsFocused()
  const shown = useRef(new Animated.Value(0)).current
  useEffect(() => {
    Animated.timing(shown, { toValue: isFocused ? 1 : 0, duration: 60, useNativeDriver: isNative }).start()
  }, [isFocused])
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [size.fullHeight, 0] })
  const { t, tCA } = translator
  const open = () => service.dispatch(reset([name.VOUCHER_DETAIL, { coupon_id: voucher?.coupon_id }]))
  return (
    <View style={tw`flex-1 items-center justify-center bg-overlayDark px-12`} {...fling.panHandlers}>
      <Animated.View
        style={[tw`w-full bg-white rounded-6 items-center p-6 pt-[72px]`, { transform: [{ translateY }] }]}
      >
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
      </Animated.View>
    </View>
  )
}
