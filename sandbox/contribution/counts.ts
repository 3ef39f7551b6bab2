import { experienceReviewsBy } from '../experience/reviews.ts'
import { writtenBy } from './store.ts'

/** How many reviews, tips, live moments and files somebody has contributed. */
export function countsOf({ user_id }: { user_id: number }) {
  const { reviews, tips } = writtenBy(user_id)
  const experiences = experienceReviewsBy(user_id)
  const files = [...reviews, ...experiences].flatMap((each) => each.files)
  return {
    review: reviews.filter(({ ratings }) => ratings.length).length,
    review_experience: experiences.length,
    live_moment: reviews.filter(({ isMoment }) => isMoment).length,
    tips: tips.length,
    files: files.length,
  }
}

export function contributionsOf(user: { user_id: number }) {
  const { files: _, ...kinds } = countsOf(user)
  return Object.values(kinds).reduce((sum, each) => sum + each, 0)
}
