import { Image, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ImgBackgroundSuitEmpty } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { tw } from '@/theme'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { TextButton } from '@/widgets/buttons/TextButton'
import { Typography } from '@/widgets/text/Typography'
import { suit } from '../suit/actions'

const toTabs = () => service.dispatch(reset())

/** Shown after the last card. "all" suggests another mood, "some" leads to the home for more places. */
export function EmptySuitPanel({ note }: { note: 'all' | 'some' }) {
  const dispatch = useDispatch()
  const { t, tCA } = translator
  const clearMood = () => {
    dispatch(suit.notLikeSuit())
    dispatch(suit.setMood({ data: {} }))
  }
  return (
    <View style={tw`fill bg-white`}>
      <Image source={ImgBackgroundSuitEmpty} resizeMode="cover" style={tw`h-2/5 w-full shrink`} aria-hidden />
      <View style={tw`grow items-center justify-center gap-3 px-8 pt-4`}>
        <Typography type="Heading2" style="text-center" role="heading">
          {t(`see_${note}_suit`)}
        </Typography>
        <Typography color="black50" style="text-center">
          {t(`see_${note}_suit_desc`)}
        </Typography>
      </View>
      <View style={tw`gap-3 p-5`}>
        {note === 'some' ? (
          <ButtonNew mode="ghost" onPress={toTabs}>
            {t('goto_homepage_suit')}
          </ButtonNew>
        ) : (
          <>
            <ButtonNew
              mode="ghost"
              onPress={() => {
                service.dispatch(reset([name.MOOD, { from: 'destination' }]))
                clearMood()
              }}
            >
              {tCA('change_my_preference')}
            </ButtonNew>
            <TextButton
              text={t('explore')}
              textStyle={tw`font-poppinsSemibold text-blue`}
              onPress={() => {
                clearMood()
                toTabs()
              }}
            />
          </>
        )}
      </View>
    </View>
  )
}
