import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcCopy2, IcShare } from '@/asset/icons/actions'
import { ImgBgReferral, ImgBgReferralCode } from '@/asset/images'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageBackgroundAlt } from '@/widgets/images/ImageBackgroundAlt'
import { copyText } from '@/widgets/overlays/copyText'
import { shareText } from '@/widgets/overlays/shareText'
import { Typography } from '@/widgets/text/Typography'

export function Invitation() {
  const code = useSelector(selectors.referralCode)
  const link = useSelector(selectors.shareLinkReferralCode)
  const { t, tCA } = translator
  return (
    <View style={tw`pb-6`}>
      {/* Placed over the sky in the picture that follows. */}
      <View style={tw`z-10 gap-1 px-5 pt-4`}>
        <Typography type="Heading3" color="white" role="heading" style="text-center">
          {tCA('invite_friends')}
        </Typography>
        <Typography type="Small-Regular" color="white" style="text-center">
          {t('invite_you_will_get_attractive_prizes')}
        </Typography>
      </View>
      <ImageBackgroundAlt url={ImgBgReferral} style={[tw`-mt-12 w-full`, { aspectRatio: 1.8 }]} />
      <View style={tw`flex-row gap-3 px-5 pt-2`}>
        <ImageBackgroundAlt
          url={ImgBgReferralCode}
          resizeMode="stretch"
          style={tw`h-14 flex-1 flex-row items-center pl-5`}
        >
          <Typography type="Body-Semibold" numberOfLines={1} containerStyle="flex-1">
            {code}
          </Typography>
          <TouchableOpacity
            accessibilityLabel={t('copy')}
            boxProps={{ style: tw`h-14 w-14 items-center justify-center` }}
            onPress={() => copyText(code, 'invitation_code_copied_successfully')}
          >
            <IcCopy2 />
          </TouchableOpacity>
        </ImageBackgroundAlt>
        <TouchableOpacity
          accessibilityLabel={t('share')}
          style={tw`rounded-3 bg-white`}
          boxProps={{ style: tw`h-14 w-14 items-center justify-center` }}
          onPress={() => shareText(link)}
        >
          <IcShare />
        </TouchableOpacity>
      </View>
    </View>
  )
}
