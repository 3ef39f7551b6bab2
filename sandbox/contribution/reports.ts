import type { ReportReason, ReportReply } from '../../src/features/contribution/records.ts'
import { type Ask, on } from '../api.ts'
import { findReview as findExperienceReview } from '../experience/reviews.ts'
import { say } from '../format.ts'
import { refuse } from '../refusal.ts'
import { reportReasons } from '../seed/reviews.ts'
import { findReview, findTip } from './store.ts'

on('GetReportList', 'guest', ({ lang }): ReportReason[] =>
  reportReasons.map(({ text, input_type }, i) => ({ report_id: i + 1, text: say(lang, text), input_type })),
)

interface Report {
  report_id: number
  review_id: number
  val?: string
}

const report =
  (find: (id: number) => { reported_by: number[] }) =>
  ({ data, user, lang }: Ask<Report>): ReportReply => {
    const reason =
      reportReasons[Number(data.report_id) - 1] ??
      refuse(['Please choose a reason', 'Pilih alasannya dulu, ya'])
    if (reason.input_type === 'Text' && !data.val)
      refuse(['Please tell us what is wrong', 'Ceritakan apa yang salah, ya'])
    find(Number(data.review_id)).reported_by.push(user.user_id)
    const title = say(lang, ['Thank you for your report', 'Terima kasih atas laporanmu'])
    const message = say(lang, [
      'We will look at it within two days.',
      'Kami akan memeriksanya dalam dua hari.',
    ])
    return { message: { title, message } }
  }
on('ReportReviewExperience', 'member', report(findExperienceReview))

/** Reviews of every kind and tips are reported alike; their ids tell them apart. */
function findReported(id: number) {
  if (id < 1_000_000) return findExperienceReview(id)
  return id % 1000 > 500 ? findTip(id) : findReview(id)
}
on('CreateReport', 'member', report(findReported))
