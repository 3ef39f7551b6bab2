import { AppConfig } from '@/api/AppConfig'
import type { Endpoint } from '@/api/endpoints'
import { isAccepted, isOutcome, type Reply } from '@/api/reply'
import { knowsHeaders } from '@/platform/page'
import { storage } from '@/platform/storage'

/**
 * What the server would do, publish or refuse a second time. Orders and withdrawals have ids that outlive the app; a
 * renewal of the session is known by its tokens.
 */
const changes: ReadonlySet<Endpoint> = new Set<Endpoint>([
  ...(['CreateReview', 'UploadImageReview', 'CreateReviewBooking', 'ReplyReview'] as const),
  ...(['CreateReport', 'ReportReviewExperience', 'CreateTips', 'LikeTips', 'CreatePlace'] as const),
  ...(['RequestLiveMoment', 'AcceptRequestLiveMoment', 'RejectRequestLiveMoment'] as const),
  ...(['AddCollection', 'AddCollectionExperience', 'CopyCollection', 'DeleteCollection'] as const),
  ...(['CreateComplaint', 'CreateContactUs', 'CreateChat', 'CreateFeedback', 'UserCreateContactUs'] as const),
  ...(['ReactivateUser', 'AddMerchant', 'EditMerchantPhoneNumber', 'AddBusinessHoliday'] as const),
  ...(['AddMerchantBankAccount', 'DeleteMerchantBankAccount', 'CreateBroadcast', 'DeleteBroadcast'] as const),
  ...(['ActionBooking', 'ActionComplaint', 'RescheduleExperience'] as const),
  ...(['AddExperience', 'EditExperience', 'DeleteExperience'] as const),
  ...(['AddDirectDiscount', 'AddPromoVoucher', 'DeletePromo'] as const),
])

/** The same of what nobody may find in a storage, in whatever form. */
const secrets: ReadonlySet<Endpoint> = new Set<Endpoint>([
  ...(['CheckOTP', 'VerifyOTP', 'VerifyWithdrawOTP', 'VerifyOTPExperience', 'VerifyOTPMerchant'] as const),
  ...(['VerifyOTPEmail', 'ChangePassword', 'ResetPassword'] as const),
])

/** Nobody else makes the same one. */
export const newId = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`

/** Ids begin with their time. Later on the same is meant anew, as a question to support that was asked days ago. */
const isRecent = (id: string) => Date.now() - Number.parseInt(id, 36) < 3_600_000

/** Tells whether two texts are the same, without keeping them. */
function digest(text: string) {
  let [one, two] = [1, 2]
  for (let i = 0; i < text.length; i++) {
    one = Math.imul(one ^ text.charCodeAt(i), 0x85ebca6b)
    two = Math.imul(two ^ (one >>> 15), 0xc2b2ae35)
  }
  return `${text.length} ${one} ${two}`
}

type Ids = Map<string, string>
/** The ids of requests whose answer did not come, by what they asked for: the server may have done it. */
const lost: Ids = new Map()
/** Those on their way. An app that is closed meanwhile does not hear their answers either. */
const sent: Ids = new Map()

const record = 'requests without an answer'
function keep() {
  const ids = [...lost, ...sent].filter(([content]) => !content.startsWith('secret'))
  void storage.write({ [record]: JSON.stringify(ids) }).catch(() => {})
}
storage
  .read(record)
  .then((text) => {
    for (const [content, id] of JSON.parse(text ?? '[]')) lost.set(content, id)
  })
  .catch(() => {})

/**
 * Who sends the same once more means the first, by whatever button. It goes out with the same id, and the server answers
 * what it has answered then.
 */
export function numbered(name: Endpoint, fields: unknown) {
  const isSecret = secrets.has(name)
  if (!isSecret && !changes.has(name)) return
  const content = `${isSecret ? 'secret ' : ''}${digest(`${name} ${JSON.stringify(fields)}`)}`
  const before = lost.get(content)
  const id = before && isRecent(before) ? before : newId()
  lost.delete(content)
  sent.set(content, id)
  keep()
  return {
    headers: knowsHeaders(AppConfig.API_HOST) ? { 'Idempotency-Key': id } : undefined,
    end(reply?: Reply) {
      sent.delete(content)
      // After another change the same is meant anew: an account that was deleted meanwhile is added again, say.
      if (isAccepted(reply)) lost.clear()
      else if (!reply || !isOutcome(reply)) lost.set(content, id)
      keep()
    },
  }
}
