import type { DestinationRecord } from '@/features/contribution/destination/records'
import { size, tw } from '@/theme'
import { CrowdLevelCell } from '../crowd/CrowdLevelCell'
import { PictureCard } from './PictureCard'

interface Props {
  place: DestinationRecord
  onPress(): void
}

const width = 0.465 * size.fullWidth
const box = { width, height: 1.2413 * width }

/** A place in a row between the sections of a search. */
export const SuitListHorizontalPanel = ({ place, onPress }: Props) => (
  <PictureCard place={place} onPress={onPress} style={box}>
    <CrowdLevelCell name={place.crowd_level} viewStyle={tw`bg-white`} />
  </PictureCard>
)
