import type { Accepted, Refusal } from '@/api/reply'
import { translator } from '@/i18n'
import type { CreatedReview } from '../records'

/** The refusal in an accepted answer: the review has arrived, but those who look after reviews do not publish it. */
export function heldBack({ code, data }: Accepted<CreatedReview>): Refusal | undefined {
  if (data?.review.status === 'Published') return
  return { code, error: { message: translator.t('review_not_published') } }
}
