import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { ImgOnboard2, ImgOnboard3, ImgOnboardExperience1 } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import { authentication } from '../actions'
import { CircularProgressCell } from './CircularProgressCell'

const slides = [
  [ImgOnboard2, 'onboard_experience_i', 'onboard_experience_desc_i'],
  [ImgOnboard3, 'onboard_experience_ii', 'onboard_experience_desc_ii'],
  [ImgOnboardExperience1, 'onboard_experience_iii', 'onboard_experience_desc_iii'],
] as const

/** Explains on the first start what the app is about. */
export default function Onboarding() {
  const dispatch = useDispatch()
  const { bottom } = useSafeAreaInsets()
  const [page, setPage] = useState(0)
  const [, title, text] = slides[page]!

  function next() {
    if (page < slides.length - 1) return setPage(page + 1)
    // Remembered before the next screen opens, so that the onboarding never shows again.
    dispatch(authentication.setFlag())
    service.navigate(name.MOOD, { from: 'experience' })
  }

  return (
    <View style={tw`flex-1 bg-white`}>
      <View style={tw`flex-1 overflow-hidden`}>
        {slides.slice(0, page + 2).map(([picture], index) => (
          // The next picture is loaded behind the present one, so that it shows at once.
          <Image
            key={index}
            source={picture}
            resizeMode="cover"
            style={[styles.picture, index !== page && tw`opacity-0`]}
            aria-hidden
          />
        ))}
      </View>
      <View
        style={[
          tw`min-h-[40%] items-center justify-between gap-[34px] px-6 pt-6`,
          { paddingBottom: bottom + 24 },
        ]}
      >
        <View aria-live="polite">
          <Typography type="Heading2" color="gray1" style="text-center" role="heading">
            {translator.t(title)}
          </Typography>
          <Typography type="Small-Regular" color="black40" style="text-center" containerStyle="mt-6 px-2">
            {translator.t(text)}
          </Typography>
        </View>
        <CircularProgressCell percent={(page + 1) * 33.34} onPress={next} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // On small screens the top of the picture is cut off: the people are at the bottom.
  picture: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 'auto',
    minHeight: '100%',
    aspectRatio: 1170 / 1524,
  },
})
