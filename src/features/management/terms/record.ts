import { translator } from '@/i18n'
import { limitSendTime } from '../broadcast/sendTimes'
import type { DeadlineOption, RefundTier, TermsSetup } from '../experience/setup'

/** Until when a ticket can be cancelled, the shortest time first. */
export const cancellationLimits = (): DeadlineOption[] => [
  { id: 'not applicable', name: translator.t('does_not_apply') },
  ...limitSendTime().filter(({ id }) => id !== 'immediately'),
]

/** The limits for a partial refund: only those closer to the slot's start than the one for a full refund. */
export function partialLimits(fullLimit: string) {
  const limits = cancellationLimits()
  const index = limits.findIndex(({ id }) => id === fullLimit)
  return index === 0 ? limits : limits.slice(0, Math.max(0, index))
}

export const rescheduleLimits = (): DeadlineOption[] => [
  { id: '12 hours', name: translator.t('label_limit_option_8') },
  { id: '24 hours', name: translator.t('label_limit_option_17') },
  { id: '48 hours', name: translator.t('label_limit_option_18') },
  { id: 'other', name: translator.t('other') },
]

/** The number of hours in a limit such as "12 hours", "12 hours before" or "12 jam sebelum". */
export const hoursOf = (limit: string | number) => /^(\d+) (hour|jam)/.exec(String(limit))?.[1]

/** The number in "5 hari sebelum"; empty where a name has none. */
export const daysOf = (name: string) => /^\d*/.exec(name)![0]

export const noRefunds: RefundTier[] = [
  { limit: '', percent: '100' },
  { limit: '', percent: '' },
]

const noTerms: TermsSetup = {
  minimum_age: '',
  maximum_age: '',
  special_requirements: '',
  use_cancellation_policy: 0,
  cancellation_time_limit: '',
  cancellation_terms: noRefunds,
  max_reschedule_time: '',
  reschedule_fee: 0,
  reschedule_policy: 0,
  rescheduleLimitName: '',
  activeValueRescheduleLimit: '',
}

/**
 * Terms as the screen edits them. The rescheduling limit of a stored experience is a text like "48 hours" or
 * "5 hari sebelum". If `savedTerms` has emptied the limit, the other two fields still have the choice.
 */
export function openedTerms(data?: TermsSetup): TermsSetup {
  if (!data) return noTerms
  const { max_reschedule_time, rescheduleLimitName, activeValueRescheduleLimit } = data
  const limit = max_reschedule_time || (rescheduleLimitName && activeValueRescheduleLimit) || ''
  const fixed = rescheduleLimits().find(({ id }) => id === `${hoursOf(limit)} hours`)
  return {
    ...data,
    cancellation_time_limit: '',
    cancellation_terms: noRefunds.map((tier, i) => data.cancellation_terms[i] ?? tier),
    max_reschedule_time: limit && (fixed?.id ?? 'other'),
    rescheduleLimitName: fixed?.name ?? rescheduleLimitName,
    activeValueRescheduleLimit: fixed?.id ?? 'other',
  }
}

/** The terms as the editor gets them back: without rescheduling there is neither a limit nor a fee. */
export const savedTerms = (terms: TermsSetup): TermsSetup =>
  terms.reschedule_policy ? terms : { ...terms, max_reschedule_time: 0, reschedule_fee: 0 }
