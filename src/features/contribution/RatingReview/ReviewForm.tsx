import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { MediaInput } from '@/widgets/media/MediaInput'
import { Typography } from '@/widgets/text/Typography'
import { place } from '../place/actions'
import type { PlaceStep2 } from '../place/slice'
import { AmenityChoice } from '../rating/AmenityChoice'
import { CrowdChoice } from '../rating/CrowdChoice'
import { Heading } from '../rating/Heading'
import { RatingQuestions } from '../rating/RatingQuestions'
import { PlaceLine } from '../rating/ReviewedPlace'
import { ReviewText } from '../rating/ReviewText'
import { useRatings } from '../rating/useRatings'
import type { SimilarPlace } from '../records'

interface Props {
  known?: SimilarPlace
  onNext(written: PlaceStep2): void
}

const blank: PlaceStep2 = { allRating: [], reviewText: '', images: [], chse: [] }

/** What is given stays when the traveller goes a step back. */
export function ReviewForm({ known, onNext }: Props) {
  const dispatch = useDispatch()
  const written: PlaceStep2 = { ...blank, ...useSelector(selectors.getPlaceStep2) }
  const { images, crowdLevel, chse, allRating, reviewText } = written
  const write = (fields: Partial<PlaceStep2>) =>
    void dispatch(place.setStep2({ data: { ...written, ...fields } }))
  const { questions, isComplete } = useRatings(allRating, (next) => write({ allRating: next }))
  const { t, tCA } = translator
  return (
    <FormScreen
      button={{
        text: tCA('go_on'),
        disabled: !(images.length && crowdLevel && chse.length && allRating.length && isComplete),
        onPress: () => onNext(written),
      }}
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
      <MediaInput withVideo="gallery" media={images} onChange={(next) => write({ images: next })} />
      <CrowdChoice
        isCrowded={crowdLevel && crowdLevel === '1'}
        onChange={(isCrowded) => write({ crowdLevel: isCrowded ? '1' : '0' })}
      />
      <AmenityChoice chosen={chse} onChange={(next) => write({ chse: next })} />
      <RatingQuestions {...questions} />
      <ReviewText optional value={reviewText} onChangeText={(text) => write({ reviewText: text })} />
    </FormScreen>
  )
}
