import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { files } from '@/platform/files'
import { feature } from '@/state/feature'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import { formOf } from '@/utilities/forms'
import type { PickedMedia } from '@/utilities/media'
import type { CreatedReview, LiveMomentRequest, RatedCategory } from '../records'
import { unpublishedRefusal } from '../writereview/unpublishedRefusal'

const initial = {
  message: '' as unknown,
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

interface LiveUpdate {
  liveMomentId: number | string
  /** Empty for a quick update without a review. */
  ratings: RatedCategory[]
  reviewText: string | null
  isFullReview: '0' | '1'
  crowdLevel: number
  amenities_id: number[]
}

const { creators, register } = feature({
  key: 'live_moment',
  initial,
  rows: (request) => ({
    requestLiveMoment: request<{ place_id: number | string }, LiveMomentRequest>({
      type: types.REQUEST_LIVE_MOMENT,
      endpoint: 'RequestLiveMoment',
      status: 'statusRequestLiveMoment',
      coversApp: true,
      cb: 'both',
      send: ({ place_id }) => ({ place_id }),
    }),
    acceptRequestLiveMoment: request<Answered>({
      type: types.ACCEPT_REQUEST_LIVE_MOMENT,
      endpoint: 'AcceptRequestLiveMoment',
      status: 'statusAcceptRequestLiveMoment',
      coversApp: true,
      send: ({ live_moment_id }) => formOf({ live_moment_id }),
    }),
    rejectRequestLiveMoment: request<Answered>({
      type: types.REJECT_REQUEST_LIVE_MOMENT,
      endpoint: 'RejectRequestLiveMoment',
      status: 'statusRejectRequestLiveMoment',
      coversApp: true,
      send: ({ live_moment_id }) => formOf({ live_moment_id }),
    }),
    createLiveUpdate: request<LiveUpdate, CreatedReview>({
      type: types.LIVE_MOMENT_CREATE,
      endpoint: 'CreateReview',
      status: 'statusCreateLiveMoment',
      coversApp: true,
      addsOne: true,
      send: ({ liveMomentId, ratings, reviewText, isFullReview, crowdLevel, amenities_id }) => ({
        live_moment_id: liveMomentId,
        rating: ratings,
        text: reviewText,
        crowd_level: crowdLevel,
        is_full_review: isFullReview,
        amenities_id,
      }),
    }),
    uploadLiveMomentPhotos: request<{ reviewId: number; medias: readonly PickedMedia[] }>({
      type: types.LIVE_MOMENT_UPLOAD_PHOTOS_VIDEOS,
      endpoint: 'UploadImageReview',
      status: 'statusUploadPhotosVideos',
      coversApp: true,
      addsOne: true,
      async send({ reviewId, medias }) {
        const form = formOf({ review_id: reviewId })
        // The server expects this name and type for every photo, whatever its real format.
        for (const [i, { path }] of medias.entries())
          await files.append(form, 'file', { path, name: `foto_${i}.png`, type: 'image/png' })
        return form
      },
    }),
  }),
})

function sayFailed() {
  alert(translator.t('fail_create_review'))
  return undefined
}

export const liveMoment = creators
export const liveMomentSlice = register({
  // If an earlier request is still open, the refusal has data, and the screen explains it itself.
  requestLiveMoment: { refused: ({ data }) => ({ isSilent: !!data }) },
  createLiveUpdate: {
    done(reply, _, { fail }) {
      const refusal = unpublishedRefusal(reply)
      if (!refusal) return
      fail(refusal, { noRetry: true })
      sayFailed()
    },
    refused: sayFailed,
  },
  uploadLiveMomentPhotos: { refused: () => ({ noRetry: true }) },
})
