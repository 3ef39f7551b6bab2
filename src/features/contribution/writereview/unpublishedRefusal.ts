import type { Accepted, Refusal } from '@/api/reply'
import { translator } from '@/i18n'
import type { CreatedReview } from '../records'

/** A refusal to report when the server has accepted a review but doesn't publish it. */
export function unpublishedRefusal({ code, data }: Accepted<CreatedReview>): Refusal | undefined {
  if (data?.review.status === 'Published') return
  return { code, error: { message: translator.t('review_not_published') } }
}
