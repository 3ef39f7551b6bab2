import { useState } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { ChoiceRow } from '@/widgets/cells/ChoiceRow'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'
import type { PlaceStep1 } from '../place/slice'
import { useStep } from '../place/useStep'
import type { SimilarPlace } from '../records'
import { PlaceLine } from '../writereview/ReviewedPlace'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SIMILAR_LOCATION]: { data: Pick<PlaceStep1, 'data'> }
  }
}

/** Shows existing places that may be the new one: people can review one of them instead of adding it. */
export default function SimilarLocation({ route }: ScreenProps<typeof name.SIMILAR_LOCATION>) {
  const [chosen, setChosen] = useState<SimilarPlace | 'none'>()
  const { t, tCA } = translator
  useStep(1)

  function onNext() {
    if (!chosen || chosen === 'none') return service.navigate(name.RATING_AND_REVIEW)
    service.navigate(name.RATING_AND_REVIEW, { screen: 'similar', data: chosen })
  }

  return (
    <FormScreen button={{ text: tCA('next'), disabled: !chosen, onPress: onNext }}>
      <Typography type="Heading2" role="heading">
        {t('label_found_place')}
      </Typography>
      <Typography type="Small-Regular" color="black40" style="leading-5" containerStyle="mb-4 mt-2">
        {t('label_found_place_desc')}
      </Typography>
      <View accessibilityRole="radiogroup" style={tw`gap-2`}>
        {route.params.data.data?.map((place) => (
          <SimilarPlaceCell
            key={place.place_id}
            place={place}
            active={chosen === place}
            onPress={() => setChosen(place)}
          />
        ))}
        <SimilarPlaceCell active={chosen === 'none'} onPress={() => setChosen('none')} />
      </View>
    </FormScreen>
  )
}

interface CellProps {
  /** Missing in the last row, which says that it is none of these places. */
  place?: SimilarPlace
  active: boolean
  onPress(): void
}

const SimilarPlaceCell = ({ place, ...choice }: CellProps) => (
  <ChoiceRow role="radio" isMarkFirst label={translator.t('label_none_above')} {...choice}>
    {place && (
      <View style={tw`flex-1 pl-3`}>
        <PlaceLine picture={place.image} name={place.name} address={place.address} addressLines={3} />
      </View>
    )}
  </ChoiceRow>
)
