import type { ReviewRecord } from '@/features/contribution/records'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'

export const openReview = (data: ReviewRecord) => service.push(name.DETAIL_REVIEW_EXPERIENCE, { data })

/** For the list of all reviews of an organizer: the detail then also names the experience. */
export const openOrganizerReview = (data: ReviewRecord) =>
  service.push(name.DETAIL_REVIEW_EXPERIENCE, {
    data,
    from: 'reviewListMerchant',
  })
