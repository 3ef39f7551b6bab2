import { useState } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { MediaInput } from '@/widgets/media/MediaInput'
import { Typography } from '@/widgets/text/Typography'
import type { PlaceStep2 } from '../place/slice'
import { useStep } from '../place/useStep'
import type { SimilarPlace } from '../records'
import { AmenityChoice } from '../writereview/AmenityChoice'
import { CrowdChoice } from '../writereview/CrowdChoice'
import { Heading } from '../writereview/Heading'
import { RatingQuestions } from '../writereview/RatingQuestions'
import { PlaceLine } from '../writereview/ReviewedPlace'
import { ReviewText } from '../writereview/ReviewText'
import { useRatings } from '../writereview/useRatings'

interface Props {
  known?: SimilarPlace
  onNext(written: PlaceStep2): void
}

const blank: Omit<PlaceStep2, 'allRating'> = { reviewText: '', images: [], chse: [] }

export function ReviewForm({ known, onNext }: Props) {
  const [written, setWritten] = useState(blank)
  const { images, crowdLevel, chse, reviewText } = written
  const write = (fields: Partial<PlaceStep2>) => setWritten((now) => ({ ...now, ...fields }))
  const { ratings, questions, isComplete } = useRatings()
  const { t, tCA } = translator
  useStep(2)
  return (
    <FormScreen
      button={{
        text: tCA('go_on'),
        disabled: !(images.length && crowdLevel && chse.length && isComplete),
        onPress: () => onNext({ ...written, allRating: ratings }),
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
