import type { DestinationReviews } from '../../src/features/contribution/destination/records.ts'
import type {
  CreatedReview,
  DestinationReviewList,
  DestinationReviewSearch,
  RatingCategory,
  ReviewSummary,
} from '../../src/features/contribution/records.ts'
import { type Ask, on } from '../api.ts'
import { findPlace, type Place } from '../destination/destinations.ts'
import { verdict } from '../experience/reviews.ts'
import { type Lang, say, typedText } from '../format.ts'
import { refuse } from '../refusal.ts'
import { ratingCategories } from '../seed/opinions.ts'
import { keepMedia } from '../uploads.ts'
import { answerRequest } from './liveMoments.ts'
import { measureList, reviewRecord, sourceOf } from './records.ts'
import {
  addReview,
  categoryRatings,
  findReview,
  isBy,
  opinionOf,
  type Review,
  ratingOf,
  reviewsOf,
} from './store.ts'

function summaryOf(place: Place, lang: Lang): ReviewSummary {
  const { average_rating_value: total_rating, total_review } = opinionOf(place)
  return {
    total_rating,
    rating_text: total_review ? verdict(total_rating, lang) : '',
    detail: total_review
      ? categoryRatings(reviewsOf(place)).map((rating_value, i) => ({
          id: i + 1,
          label: say(lang, ratingCategories[i]!),
          rating_value,
          rating_limit: 5,
        }))
      : [],
  }
}

on<{ place_id: number; review_limit?: number }>('ReviewDestination', 'guest', (ask): DestinationReviews => {
  const place = findPlace(ask.data.place_id)
  const summary = summaryOf(place, ask.lang)
  const first = reviewsOf(place).slice(0, ask.data.review_limit ?? 3)
  return { ...summary, summary, review_list: first.map((each) => reviewRecord(each, ask)) }
})

const hasMedia = ({ files }: Review, wanted: string) =>
  files.some(({ type }) => (type === 'image' ? 'photo' : 'video') === wanted)

on<DestinationReviewSearch>('ReviewList', 'guest', (ask): DestinationReviewList => {
  const { place_id, offset = 0, limit = 20, order, media, rating = 0 } = ask.data
  const place = findPlace(place_id)
  const found = reviewsOf(place).filter(
    (each) => ratingOf(each) >= rating && (!media || media.some((kind) => hasMedia(each, kind))),
  )
  if (order === 'most_rated') found.sort((a, b) => ratingOf(b) - ratingOf(a))
  return {
    review_list: found.slice(offset, offset + limit).map((each) => reviewRecord(each, ask)),
    review_total: found.length,
    summary: summaryOf(place, ask.lang),
    source: sourceOf(place),
  }
})

on<{ review_id: number }>('GetReviewDetail', 'guest', (ask) =>
  reviewRecord(findReview(ask.data.review_id), ask),
)

on('GetListRating', 'guest', ({ lang }): { rating: RatingCategory[] } => ({
  rating: ratingCategories.map((words, i) => ({ rating_id: i + 1, label: say(lang, words) })),
}))
on('GetListAmenities', 'guest', (ask) => ({ chse: measureList(ask) }))

interface ReviewForm {
  place_id?: number
  /** Sent instead of `place_id` when the review answers a request for a live moment. */
  live_moment_id?: number
  rating: { rating_id: number; rating_value: number }[]
  text?: string
  /** 1 uncrowded, 3 crowded. */
  crowd_level: number
  amenities_id?: number[]
  is_full_review?: '0' | '1'
}

/** The stars for all categories, in the order of the categories. */
export function ratingsIn(rating: ReviewForm['rating']) {
  const values = ratingCategories.map(
    (_, i) => Number(rating.find(({ rating_id }) => Number(rating_id) === i + 1)?.rating_value) || 0,
  )
  return values.every((value) => value >= 1 && value <= 5)
    ? values
    : refuse(['Please give stars for every question', 'Beri bintang untuk setiap pertanyaan'])
}

/** Whether a text may be advertising: it has a link or a phone number. */
export const isSuspicious = (text: string) => /https?:|www\.|\d[\d\s-]{7,}/i.test(text)

on<ReviewForm>('CreateReview', 'member', ({ data, user }: Ask<ReviewForm>): CreatedReview => {
  const isMoment = data.live_moment_id !== undefined
  const text = data.text?.trim() ?? ''
  const ratings = isMoment && data.is_full_review !== '1' ? [] : ratingsIn(data.rating)
  if (![1, 3].includes(data.crowd_level)) refuse(['Is it crowded?', 'Ramai atau tidak?'])
  if (isSuspicious(text)) return { review: { review_id: 0, status: 'Waiting' } }
  const place = isMoment ? answerRequest(data.live_moment_id!, user) : findPlace(data.place_id)
  const { id } = addReview(place, user.user_id, {
    ratings,
    text: typedText(text),
    isCrowded: data.crowd_level === 3,
    measures: (data.amenities_id ?? []).map((each) => Number(each) - 1),
    isMoment,
    files: [],
  })
  return { review: { review_id: id, status: 'Published' } }
})

on<{ review_id: string; file?: File | File[] }>(
  'UploadImageReview',
  'member',
  ({ data, user }): CreatedReview => {
    const review = findReview(data.review_id)
    if (!isBy(user.user_id)(review)) refuse(['This review is not yours', 'Ini bukan ulasanmu'])
    review.files.push(...keepMedia(data.file))
    return { review: { review_id: review.id, status: 'Published' } }
  },
)
