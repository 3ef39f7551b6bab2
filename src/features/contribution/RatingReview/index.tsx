import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { MediaInput } from '@/widgets/media/MediaInput'
import { Typography } from '@/widgets/text/Typography'
import { AmenityChoice } from '../rating/AmenityChoice'
import { CrowdChoice } from '../rating/CrowdChoice'
import { Heading } from '../rating/Heading'
import { RatingQuestions } from '../rating/RatingQuestions'
import { PlaceLine } from '../rating/ReviewedPlace'
import { ReviewText } from '../rating/ReviewText'
import { useRatingReview } from './useRatingReview'

/** The first review of a new place, or one more of a place that turned out to be known. */
export default function RatingReview({ route }: ScreenProps<typeof name.RATING_AND_REVIEW>) {
  const { known, images, progress, ...screen } = useRatingReview(route)
  const { t, tCA } = translator
  return (
    <FormScreen
      button={{
        text: tCA('go_on'),
        disabled: !screen.canGoOn,
        isLoading: screen.isBusy,
        onPress: screen._onNext,
      }}
      progress={progress}
    >
      <Typography type="Heading2" role="heading">
        {t('how_do_you_rate_this_place')}
      </Typography>
      {known && (
        <View style={tw`mt-5`}>
          <PlaceLine picture={known.image} name={known.name} address={known.address} />
        </View>
      )}
      <Heading aside={`${images.length}/10 ${t('media')}`}>{t('share_your_moment')}</Heading>
      <MediaInput withVideo="gallery" media={images} onChange={screen.setImages} />
      <CrowdChoice isCrowded={screen.isCrowded} onChange={screen.setCrowded} />
      <AmenityChoice chosen={screen.chse} onChange={screen.setChse} />
      <RatingQuestions {...screen.questions} />
      <ReviewText optional value={screen.reviewText} onChangeText={screen.setText} />
    </FormScreen>
  )
}
