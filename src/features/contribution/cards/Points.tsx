import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import type { ReviewRecord } from '../records'
import { Pills } from './Pills'

/** Whoever gives all stars picks what they liked; the others pick from the same list what was missing. */
export function Points({ rating = 5, point_reviews = [] }: ReviewRecord) {
  if (!point_reviews.length) return null
  return (
    <View style={tw`gap-1.5`}>
      {rating < 5 && (
        <Typography type="xSmall-Regular" color="black40">
          {translator.t('could_be_better')}
        </Typography>
      )}
      <Pills pills={point_reviews.map((label) => ({ label }))} />
    </View>
  )
}
