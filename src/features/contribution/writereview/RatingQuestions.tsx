import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Stars } from '@/widgets/choices/Stars'
import { Loaded } from '@/widgets/empty/Loaded'
import { ErrorInput } from '@/widgets/inputs/ErrorInput'
import { Typography } from '@/widgets/text/Typography'
import { Heading } from './Heading'
import { RatingSummary } from './RatingSummary'
import type { Questions } from './useRatings'

interface Props extends Questions {
  /** Shows a message below each question that has no stars yet. */
  showsMissing?: boolean
}

/** The number of questions. The average counts those without stars as 0. */
const count = 5

export function RatingQuestions({ categories, load, starsFor, rate, showsMissing }: Props) {
  const sum = categories.reduce((total, { rating_id }) => total + starsFor(rating_id), 0)
  return (
    <>
      <Heading>{translator.t('give_your_rating')}</Heading>
      <Loaded of={load} placeholder={<Placeholder />}>
        <View style={tw`gap-3`}>
          {categories.map(({ rating_id, label }) => {
            const value = starsFor(rating_id)
            return (
              <View key={rating_id}>
                <View style={tw`min-h-9 flex-row flex-wrap items-center justify-between gap-x-2 gap-y-2`}>
                  <Typography type="Small-Regular">{label}</Typography>
                  <Stars size={26} label={label} value={value} onChange={(stars) => rate(rating_id, stars)} />
                </View>
                {showsMissing && !value && (
                  <ErrorInput error={[translator.t('rating_is_required')]} style={tw`m-0`} />
                )}
              </View>
            )
          })}
        </View>
      </Loaded>
      <RatingSummary subject="this_destination" value={sum / count} />
    </>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-5">
    {Array.from({ length: count }, (_, i) => (
      <Grey key={i} style="h-7 w-full rounded-2" />
    ))}
  </Shimmer>
)
