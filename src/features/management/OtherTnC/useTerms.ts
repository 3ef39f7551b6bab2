import { useState } from 'react'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { DeadlineOption, RefundTier, TermsSetup } from '../experience/setup'
import { noRefunds, openedTerms, savedTerms } from '../terms/record'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.TNC_EXPERIENCE]: {
      /** Terms that were set before. */
      data?: TermsSetup
      cb(terms: TermsSetup): void
    }
  }
}

export type TermsRoute = ScreenProps<typeof name.TNC_EXPERIENCE>['route']

export function useTerms({ params }: TermsRoute) {
  const [opened] = useState(() => openedTerms(params.data))
  const [terms, setTerms] = useState(opened)
  const [isAllAges, setAllAges] = useState(false)
  const [hasRequirements, setRequirements] = useState(!!opened.special_requirements)
  const change = (fields: Partial<TermsSetup>) => setTerms((now) => ({ ...now, ...fields }))
  const [full, partial] = terms.cancellation_terms as [RefundTier, RefundTier]

  return {
    ...{ terms, change, full, partial, isAllAges, hasRequirements },
    isComplete: !terms.use_cancellation_policy || !!(full.limit && partial.limit && partial.percent),

    toggleAllAges() {
      setAllAges(!isAllAges)
      change({ minimum_age: '', maximum_age: '' })
    },
    addRequirements: () => setRequirements(true),
    removeRequirements() {
      setRequirements(false)
      change({ special_requirements: '' })
    },

    refuseRefunds: () => change({ use_cancellation_policy: 0, cancellation_terms: noRefunds }),
    /** The limits offered for a partial refund depend on this one, so another choice empties that field. */
    chooseFullLimit({ id }: DeadlineOption) {
      if (id !== full.limit)
        change({
          cancellation_terms: [
            { ...full, limit: id },
            { ...partial, limit: '' },
          ],
        })
    },
    changePartial: (fields: Partial<RefundTier>) =>
      change({ cancellation_terms: [full, { ...partial, ...fields }] }),

    chooseRescheduleLimit({ id, name }: DeadlineOption, position: number) {
      // A tap on "Other" gives no number of days yet, so the one chosen earlier stays.
      const isTapped = id === 'other' && position < 4
      const known = [terms, opened].find((each) => isTapped && each.max_reschedule_time === id)
      change({
        max_reschedule_time: id,
        rescheduleLimitName: known?.rescheduleLimitName ?? name,
        activeValueRescheduleLimit: id,
      })
    },

    onSave() {
      params.cb(savedTerms(terms))
      service.goBack()
    },
  }
}
