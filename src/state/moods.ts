import dayjs from 'dayjs'
import type { RootState } from './slices'

/** The present time, in the form that is stored with a chosen mood. */
export const chosenAt = () => dayjs().format('YYYY-MM-DD, HH:mm')

/** Calendar days since a mood was chosen; NaN without a date. */
const age = (createdAt: string | undefined) =>
  dayjs()
    .startOf('day')
    .diff(dayjs(createdAt?.slice(0, 10) || null), 'day')

/** The mood behind the suitcase recommendations is missing, old, disliked or used too often. */
export function showChangeMood({ suit, home }: RootState): boolean {
  return !suit?.mood?.name || age(suit.create_at) > 6 || !!suit.notLikeSuit || home?.countListSuit >= 40
}

/** The mood behind the experience home is missing or older than a day. */
export const showChangeMoodExperience = ({ experience }: RootState): boolean =>
  !experience.mood || age(experience.create_at) > 1
