import { files } from '@/platform/files'
import { feature } from '@/state/feature'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import type { PickedMedia } from '@/utilities/media'
import { heldBack } from '../rating/heldBack'
import { rated } from '../rating/rated'
import type { CreatedReview, GivenRating, LiveMomentRequest, RatingCategory } from '../records'

/** 0 while none is chosen. */
type CrowdLevel = 0 | 1 | 3

const initial = {
  message: '' as unknown,
  // The answer to another traveller's request, while it is being written.
  selectedCrowdLevel: 0 as CrowdLevel,
  liveMomentText: '',
  liveMomentPhotosVideos: [] as PickedMedia[],
  liveMomentAmenities: [] as number[],
  liveMomentRatings: [] as GivenRating[],
  /** The review that the server has, but not its files; else 0. */
  createdReview: 0,
  statusRequestLiveMoment: '' as Status,
  statusAcceptRequestLiveMoment: '' as Status,
  statusRejectRequestLiveMoment: '' as Status,
  statusCreateLiveMoment: '' as Status,
  statusUploadPhotosVideos: '' as Status,
}

declare module '@/state/slices' {
  interface Slices {
    live_moment: typeof initial
  }
}

interface Answered {
  live_moment_id: number | string
}

export interface LiveUpdate {
  liveMomentId: number | string
  /** None for a quick update. */
  ratings: (RatingCategory & { rating_value: number })[]
  reviewText: string | null
  isFullReview: '0' | '1'
}

/** What is changed or added after the server got the update goes as a new one: else it would be lost. */
const changed = { createdReview: 0 }

const { creators, register } = feature({
  key: 'live_moment',
  initial,
  rows: (request, setter) => ({
    setCrowdLevel: setter<{ level: CrowdLevel }>(types.LIVE_MOMENT_CROWD_LEVEL, (_, { level }) => ({
      ...changed,
      selectedCrowdLevel: level,
    })),
    setReviewText: setter<{ text: string }>(types.LIVE_MOMENT_TEXT, (_, { text }) => ({
      ...changed,
      liveMomentText: text,
    })),
    setReviewPhotosVideos: setter<{ media: PickedMedia[] }>(
      types.LIVE_MOMENT_PHOTOS_VIDEOS,
      (_, { media }) => ({ liveMomentPhotosVideos: media }),
    ),
    setLiveMomentAmenities: setter<{ amenities: number[] }>(
      types.LIVE_MOMENT_AMENITIES,
      (_, { amenities }) => ({ liveMomentAmenities: amenities }),
    ),
    setRating: setter<GivenRating>(types.LIVE_MOMENT_RATINGS, ({ liveMomentRatings }, given) => ({
      ...changed,
      liveMomentRatings: rated(liveMomentRatings, given),
    })),
    clearReview: setter(types.LIVE_MOMENT_CLEAR, () => initial),

    requestLiveMoment: request<{ place_id: number | string }, LiveMomentRequest>({
      type: types.REQUEST_LIVE_MOMENT,
      endpoint: 'RequestLiveMoment',
      status: 'statusRequestLiveMoment',
      once: true,
      cb: 'both',
      send: ({ place_id }) => ({ place_id }),
    }),
    acceptRequestLiveMoment: request<Answered>({
      type: types.ACCEPT_REQUEST_LIVE_MOMENT,
      endpoint: 'AcceptRequestLiveMoment',
      status: 'statusAcceptRequestLiveMoment',
      timing: { latest: true },
      send: ({ live_moment_id }) => formOf({ live_moment_id }),
    }),
    rejectRequestLiveMoment: request<Answered>({
      type: types.REJECT_REQUEST_LIVE_MOMENT,
      endpoint: 'RejectRequestLiveMoment',
      status: 'statusRejectRequestLiveMoment',
      timing: { latest: true },
      send: ({ live_moment_id }) => formOf({ live_moment_id }),
    }),
    createLiveUpdate: request<LiveUpdate, CreatedReview>({
      type: types.LIVE_MOMENT_CREATE,
      endpoint: 'CreateReview',
      status: 'statusCreateLiveMoment',
      once: true,
      cb: 'both',
      send: ({ liveMomentId, ratings, reviewText, isFullReview }, { live_moment }) => ({
        live_moment_id: liveMomentId,
        rating: ratings,
        text: reviewText,
        crowd_level: live_moment.selectedCrowdLevel,
        is_full_review: isFullReview,
        amenities_id: live_moment.liveMomentAmenities,
      }),
      keep: ({ data }) => ({
        createdReview: data?.review.status === 'Published' ? data.review.review_id : 0,
      }),
    }),
    uploadLiveMomentPhotos: request<{ reviewId: number; medias: PickedMedia[] }>({
      type: types.LIVE_MOMENT_UPLOAD_PHOTOS_VIDEOS,
      endpoint: 'UploadImageReview',
      status: 'statusUploadPhotosVideos',
      once: true,
      keep: () => ({ createdReview: 0 }),
      async send({ reviewId, medias }) {
        const form = formOf({ review_id: reviewId })
        // The server knows them by this name and kind, whatever the camera has made.
        for (const [i, { path }] of medias.entries())
          await files.append(form, 'file', { path, name: `foto_${i}.png`, type: 'image/png' })
        return form
      },
    }),
  }),
})

export const liveMoment = creators
export const liveMomentSlice = register({
  createLiveUpdate: {
    done(reply, _, { fail }) {
      const refusal = heldBack(reply)
      if (refusal) fail(refusal)
    },
  },
  uploadLiveMomentPhotos: { refused: () => ({ noRetry: true }) },
})
