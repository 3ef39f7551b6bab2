import dayjs from 'dayjs'
import type { RootState } from './slices'

/** When a mood is chosen, as it is stored beside it. */
export const chosenAt = () => dayjs().format('YYYY-MM-DD, HH:mm')

/** Whole local days since the date part of such a text; not a number when there is none. */
const age = (createdAt: string | undefined) =>
  dayjs()
    .startOf('day')
    .diff(dayjs(createdAt?.slice(0, 10) || null), 'day')

/** The mood behind the suitcase recommendations is missing, old or no longer liked. */
export function showChangeMood({ suit, home }: RootState): boolean {
  return !suit?.mood?.name || age(suit.create_at) > 6 || !!suit.notLikeSuit || home?.countListSuit >= 40
}

/** The mood behind the experience home is missing or older than a day. */
export const showChangeMoodExperience = ({ experience }: RootState): boolean =>
  !experience.mood || age(experience.create_at) > 1
