import { View } from 'react-native'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'
import { Typography } from '@/widgets/text/Typography'
import { ThisOrThatPanel } from './ThisOrThatPanel'
import { type ChosenMood, useThisOrThat } from './useThisOrThat'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.THIS_OR_THAT]: { data: ChosenMood }
  }
}

/** Asks which of two kinds of places the traveller prefers, several times, to recommend places. */
export default function ThisOrThat({ route }: ScreenProps<typeof name.THIS_OR_THAT>) {
  const { question, hasNoQuestions, number, total, state, choose } = useThisOrThat(route.params.data)
  const { t } = translator
  return (
    <ContainerSafeAreaViewWrap>
      <View style={tw`fill py-5`}>
        <View style={[tw`flex-row items-center gap-3 px-5`, !total && { opacity: 0 }]}>
          <View style={tw`flex-1 h-2 overflow-hidden rounded-2 bg-black20`}>
            <View style={[tw`h-2 rounded-2 bg-blue`, { width: `${(number / (total || 1)) * 100}%` }]} />
          </View>
          <Typography type="Small-Semibold">{`${number}/${total}`}</Typography>
        </View>
        <Typography type="Heading2" style="text-center" containerStyle="mt-10 px-5" role="heading">
          {t('choose_kelvaro_suit')}
        </Typography>
        <Typography color="black50" style="text-center" containerStyle="mt-2 px-5">
          {t('choose_kelvaro_style')}
        </Typography>
        <View style={tw`fill justify-center`}>
          <Loaded of={state} placeholder={<ActivityIndicator />}>
            {question && (
              <View key={question.question_id}>
                <ThisOrThatPanel options={question.categories} onPress={choose} />
                <DoubleTapShield />
              </View>
            )}
            {hasNoQuestions && <LoadFailed onRetry={state.retry} />}
          </Loaded>
        </View>
      </View>
    </ContainerSafeAreaViewWrap>
  )
}
