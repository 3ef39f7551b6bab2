import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { ReviewRecord } from '../records'

export const openReview = (data: ReviewRecord) =>
  service.push(name.REVIEW_DETAIL, { review_id: data.review_id, data })

export const openReviewImages = (review: ReviewRecord, first: number) =>
  service.push(name.REVIEW_IMAGE_LIST, {
    files: review.files,
    first,
    name: review.user_name,
    date: review.created_at_formatted,
    photo: review.user_avatar,
    badge: review.user_badge_s3,
    badgeAlt: review.user_badge,
  })
