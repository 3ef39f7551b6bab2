import { translator } from '@/i18n'
import { digitsOf, toIDR } from '@/utilities/money'
import type { TermsSetup } from '../experience/setup'
import { hoursOf } from './record'

/** Deadlines are kept in the server's English: "2 days". */
const units: Record<string, string> = { hours: 'jam', days: 'hari', weeks: 'minggu' }
const limitText = (limit: string) =>
  translator.locale === 'id' ? limit.replace(/[a-z]+$/, (unit) => units[unit] ?? unit) : limit

/** Joins texts that are parts of one sentence. */
const sentence = (...parts: string[]) => parts.map((part) => part.trim()).join(' ')

/** A sentence for each refund: until when guests can cancel, and how much they get. Empty without refunds. */
export const refunds = ({ use_cancellation_policy, cancellation_terms = [] }: Partial<TermsSetup>) => {
  const { t } = translator
  return (use_cancellation_policy === 0 ? [] : cancellation_terms)
    .filter(({ limit }) => limit && limit !== 'not applicable')
    .map(({ limit, percent }) =>
      sentence(
        t('guests_can_cancel_up_to'),
        limitText(limit),
        t('before_the_event_starts_and_will_get'),
        Number(percent) === 100 ? t('full_refund') : `${percent}%`,
      ),
    )
}

export function rescheduling(terms: Partial<TermsSetup>) {
  const { reschedule_policy, max_reschedule_time, rescheduleLimitName = '', reschedule_fee } = terms
  const { t } = translator
  if (!reschedule_policy) return t('no_reschedule_policy')
  // No limit has been set.
  if (!/^\d/.test(rescheduleLimitName)) return t('special_rescheduling_policy')
  const [count = ''] = rescheduleLimitName.split(' ')
  const fee = Number(digitsOf(reschedule_fee))
  return sentence(
    t('guests_can_reschedule_up_to'),
    translator.count(count, hoursOf(max_reschedule_time ?? '') ? 'label_hour' : 'day2'),
    ...(fee
      ? [t('before_the_event_starts_and_an_additional_fee_of'), toIDR(fee)]
      : [t('before_the_event_starts_and_an_there_will_be_no_additional_charge')]),
  )
}
