import { useWindowDimensions, View } from 'react-native'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { colors, tw } from '@/theme'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { Button } from '@/widgets/buttons/Button'
import { TextButton } from '@/widgets/buttons/TextButton'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { useHomeForLink } from '../useHomeForLink'
import { MoodRing } from './MoodRing'
import { useMood } from './useMood'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MOOD]: { from?: 'experience' | 'destination' }
  }
}

type Props = ScreenProps<typeof name.MOOD>

/** Asks how the traveller feels: the recommendations depend on it. */
export default function Mood({ route }: Props) {
  const { moods, mood, setMood, isBusy, next, skip } = useMood(route.params?.from)
  const { width, height } = useWindowDimensions()
  const { t } = translator
  useHomeForLink()
  const title = t('what_do_you_feel')
  return (
    <ContainerSafeAreaViewWrap>
      {moods.isLoaded || moods.hasFailed ? (
        <View style={tw`fill justify-between p-4`}>
          <Typography
            type="Heading2"
            color="gray1"
            style="text-center"
            containerStyle="justify-center mt-12 px-10"
            role="heading"
          >
            {title}
          </Typography>
          <View style={tw`items-center`}>
            <Loaded of={moods} placeholder={null}>
              <MoodRing
                label={title}
                side={0.9 * Math.min(width, height * 0.6, 460)}
                moods={moods.data?.mood ?? []}
                selected={mood}
                onSelect={setMood}
              />
            </Loaded>
          </View>
          <View>
            <Button
              text={t('go_on')}
              disabled={!mood.mood_id}
              leftIcon={isBusy && <ActivityIndicator unFull color={colors.white} />}
              onPress={next}
            />
            <TextButton text={t('skip')} textStyle={tw`font-poppinsSemibold text-blue`} onPress={skip} />
          </View>
        </View>
      ) : (
        <ActivityIndicator />
      )}
    </ContainerSafeAreaViewWrap>
  )
}
