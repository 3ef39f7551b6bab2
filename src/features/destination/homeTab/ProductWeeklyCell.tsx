import type { DestinationRecord } from '@/features/contribution/destination/records'
import { tw } from '@/theme'
import { CrowdLevelCell } from '../crowd/CrowdLevelCell'
import { crowdText } from '../crowd/crowd'
import { PictureCard } from '../place/PictureCard'

interface Props {
  place: DestinationRecord
  onPress(): void
}

export const weeklyBox = { width: 205, height: 260 }

/** A place in the rows of the home. */
export const ProductWeeklyCell = ({ place, onPress }: Props) => (
  <PictureCard place={place} onPress={onPress} style={weeklyBox}>
    <CrowdLevelCell name={crowdText(place.crowd_level)} viewStyle={tw`bg-white`} />
  </PictureCard>
)
