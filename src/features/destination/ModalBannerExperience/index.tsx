import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { IcArrowRightCircle, IcClose2 } from '@/asset/icons/actions'
import { ImgBannerExperience } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ModalScreen } from '@/widgets/overlays/ModalScreen'
import { Typography } from '@/widgets/text/Typography'
import { home } from '../homeTab/actions'

/** Announces the experiences, once. */
export default function ModalBannerExperience() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { t } = translator
  // The banner counts as seen however it is closed, also by the back key or by a push message.
  useEffect(() => navigation.addListener('beforeRemove', () => dispatch(home.toggleSeeBanner())), [])
  return (
    <ModalScreen style={tw`items-center justify-center`}>
      <View style={styles.content}>
        <View style={tw`items-center gap-3 rounded-4 bg-white px-6 pb-8 pt-14`}>
          <TouchableOpacity
            style={tw`absolute right-3 top-3`}
            hitSlop={8}
            accessibilityLabel={t('close_panel')}
            onPress={() => service.goBack()}
          >
            <IcClose2 width={28} height={28} />
          </TouchableOpacity>
          <Image source={ImgBannerExperience} resizeMode="contain" style={styles.picture} aria-hidden />
          <View style={tw`rounded-2 bg-yellow50 px-3 py-0.5`}>
            <Typography type="xSmall-Semibold">{t('new')}</Typography>
          </View>
          <Typography type="Heading2" style="text-center" role="heading">
            {t('banner_kelvaro_experience')}
          </Typography>
          <Typography type="Small-Regular" color="black50" style="text-center">
            {t('banner_kelvaro_experience_desc')}
          </Typography>
        </View>
        <TouchableOpacity
          style={tw`mt-6 self-center rounded-7 bg-white`}
          boxProps={{ style: tw`h-12 flex-row items-center gap-3 px-6` }}
          onPress={() => service.navigate(name.HOME)}
        >
          <Typography type="Small-Semibold" color="blue50">
            {t('find_out_more')}
          </Typography>
          <IcArrowRightCircle />
        </TouchableOpacity>
      </View>
    </ModalScreen>
  )
}

const styles = StyleSheet.create({
  content: { width: '80%', minWidth: 260, alignSelf: 'center' },
  picture: { width: '100%', height: 170 },
})
