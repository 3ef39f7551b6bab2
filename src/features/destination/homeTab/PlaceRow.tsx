import { View } from 'react-native'
import type { DestinationRecord } from '@/features/contribution/destination/records'
import { openPlace } from '@/features/contribution/openPlace'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Row } from '@/widgets/sections/Row'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { fullRow } from '../place/DestinationSection'
import { ProductWeeklyCell, weeklyBox } from './ProductWeeklyCell'

/** What `useAnswer` gives. */
interface PlaceAnswer {
  data?: DestinationRecord[]
  isLoading: boolean
  isLoaded: boolean
  hasFailed: boolean
  retry(): void
}

export interface PlaceRowProps {
  of: PlaceAnswer
  /** Called when the place that was opened has been closed again. */
  onClosed?(): void
}

interface Props extends PlaceRowProps {
  title: string
  onSeeAll(): void
}

/** A section with a row of places. It is left out when there are none. */
export function PlaceRow({ title, of, onClosed, onSeeAll }: Props) {
  const { data = [], ...state } = of
  if (state.isLoaded && !data.length) return null
  return (
    <View>
      <SectionHeading
        title={title}
        link={translator.tCA('seeAll')}
        onPress={data.length >= fullRow ? onSeeAll : undefined}
      />
      <Row
        {...state}
        items={data}
        placeholderCount={2}
        placeholder={<LoaderCardHomePanel />}
        renderItem={(place) => <ProductWeeklyCell place={place} onPress={() => openPlace(place, onClosed)} />}
      />
    </View>
  )
}

export const LoaderCardHomePanel = () => (
  <Shimmer>
    <Grey style={[tw`rounded-5`, weeklyBox]} />
  </Shimmer>
)
