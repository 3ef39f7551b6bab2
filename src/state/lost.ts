import type { Endpoint } from '@/api/endpoints'
import { isAccepted, isOutcome, type Reply } from '@/api/reply'

/**
 * What the server would do, publish or refuse a second time. Orders and withdrawals have ids that outlive the app; a
 * renewal of the session is known by its tokens.
 */
const changes: ReadonlySet<Endpoint> = new Set<Endpoint>([
  ...(['CreateReview', 'UploadImageReview', 'CreateReviewBooking', 'ReplyReview'] as const),
  ...(['CreateReport', 'ReportReviewExperience', 'RequestLiveMoment', 'CreateTips', 'LikeTips'] as const),
  ...(['CreatePlace', 'AddCollection', 'AddCollectionExperience', 'CopyCollection'] as const),
  ...(['CreateComplaint', 'CreateContactUs', 'CreateChat', 'CreateFeedback', 'UserCreateContactUs'] as const),
  ...(['ActionBooking', 'ActionComplaint', 'RescheduleExperience', 'CreateBroadcast'] as const),
  ...(['AddMerchant', 'AddMerchantBankAccount', 'DeleteMerchantBankAccount', 'AddBusinessHoliday'] as const),
  ...(['AddExperience', 'DeleteExperience', 'AddDirectDiscount', 'AddPromoVoucher', 'DeletePromo'] as const),
])

/** Nobody else makes the same one. */
export const newId = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`

/** The ids of requests whose answer did not come, by what they asked for: the server may have done it. */
const lost = new Map<string, string>()

/**
 * Who sends the same once more means the first, by whatever button. It goes out with the same id, and the server answers
 * what it has answered then.
 */
export function numbered(name: Endpoint, sent: unknown) {
  if (!changes.has(name)) return
  const content = `${name} ${JSON.stringify(sent)}`
  const id = lost.get(content) ?? newId()
  lost.delete(content)
  return {
    headers: { 'Idempotency-Key': id },
    end(reply?: Reply) {
      // After another change the same is meant anew: an account that was deleted meanwhile is added again, say.
      if (isAccepted(reply)) lost.clear()
      else if (!reply || !isOutcome(reply)) lost.set(content, id)
    },
  }
}
