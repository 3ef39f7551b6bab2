import type { ReviewRecord } from '@/features/contribution/records'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'

export const openReview = (data: ReviewRecord) => service.push(name.DETAIL_REVIEW_EXPERIENCE, { data })

/** From among all reviews of an organizer, where each says what it is about. */
export const openOrganizerReview = (data: ReviewRecord) =>
  service.push(name.DETAIL_REVIEW_EXPERIENCE, {
    data,
    from: 'reviewListMerchant',
  })
