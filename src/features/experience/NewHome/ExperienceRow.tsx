import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { LoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Row } from '@/widgets/sections/Row'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import type { SearchEntry } from '../ExperienceHomeSearch/searches'
import { boxes, CardListExperienceCell } from '../offer/CardListExperienceCell'
import { cellProps } from '../offer/cellProps'
import { openDetail } from '../openDetail'
import type { ExperienceListItem } from '../records'
import { rowLength } from './rows'
import { Section } from './Section'

interface CardRowProps extends LoadState {
  items: readonly ExperienceListItem[]
  isLocationSaved?: boolean
}

interface Props {
  title?: string
  list: CardRowProps
  isLocationSaved: boolean
  /** The parameters with which the link opens the search. */
  more: SearchEntry
}

/** The first experiences of a list in a row of cards, with a link to the whole list. */
export const ExperienceRow = ({ title, list, isLocationSaved, more }: Props) => (
  <Section>
    <SectionHeading
      title={title}
      onPress={
        list.items.length >= rowLength ? () => service.navigate(name.EXPERIENCE_HOME_SEARCH, more) : undefined
      }
    />
    <CardRow {...list} items={list.items.slice(0, rowLength)} isLocationSaved={isLocationSaved} />
  </Section>
)

export const CardRow = ({ isLocationSaved, ...list }: CardRowProps) => (
  <Row
    {...list}
    placeholder={<LoadingCard />}
    placeholderCount={3}
    style={styles.row}
    renderItem={(item) => (
      <CardListExperienceCell
        {...cellProps(item)}
        slideRight
        withoutContainerPadding
        isLocationSaved={isLocationSaved}
        onPress={() => openDetail(item)}
      />
    )}
  />
)

const LoadingCard = () => (
  <Shimmer>
    <Grey style={[tw`rounded-4`, boxes.row]} />
    <Grey style="mt-[10px] h-3 w-24 rounded-1" />
    <Grey style="mt-2 h-3 w-36 rounded-1" />
  </Shimmer>
)

const styles = {
  // Leaves room for a name of two lines and a discount, so that the row always has the same height.
  row: { minHeight: boxes.row.height + 100 },
}
