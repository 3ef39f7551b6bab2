import { useState } from 'react'
import { Image } from 'react-native'
import { useDispatch } from 'react-redux'
import { ImgSwipeLeft, ImgSwipeRight } from '@/asset/images'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ModalScreen } from '@/widgets/overlays/ModalScreen'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'
import { Typography } from '@/widgets/text/Typography'
import { suit } from '../suit/actions'

const steps = [
  { picture: ImgSwipeLeft, text: 'swipe_left' },
  { picture: ImgSwipeRight, text: 'swipe_right' },
] as const

/** Shows how to swipe the cards of recommended places. If it is closed early, it opens again next time. */
export default function ModalGuideSuit() {
  const dispatch = useDispatch()
  const [step, setStep] = useState(0)
  const { picture, text } = steps[step]!
  const goOn = () => {
    if (step + 1 < steps.length) return setStep(step + 1)
    dispatch(suit.setSeeGuide())
    service.goBack()
  }
  return (
    <ModalScreen duration={500} style={tw`justify-center`}>
      <TouchableOpacity onPress={goOn} boxProps={{ style: tw`items-center gap-6 px-10 py-40` }}>
        <Image source={picture} style={{ width: 60, height: 78 }} aria-hidden />
        <Typography type="Heading3" color="white" style="text-center">
          {translator.t(text)}
        </Typography>
      </TouchableOpacity>
      <DoubleTapShield key={step} />
    </ModalScreen>
  )
}
