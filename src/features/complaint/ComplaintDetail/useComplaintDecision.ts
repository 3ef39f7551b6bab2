import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { booking } from '@/features/booking/order/actions'
import { translator } from '@/i18n'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { useDraft } from '@/widgets/drafts/useDraft'
import { useSending } from '@/widgets/inputs/useSending'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { useComplaint } from '../useComplaint'

type Id = number | string

export function useComplaintDecision(id: Id) {
  const dispatch = useDispatch()
  const whenInFront = useWhenInFront()
  const { detail, load } = useComplaint(id)
  const { isBusy, sending } = useSending()
  const reasonSheet = useRef<SheetHandle>(null)
  const confirmationSheet = useRef<SheetHandle<{ bookingId?: Id } | Id | undefined>>(null)
  const successSheet = useRef<SheetHandle>(null)
  const [success, setSuccess] = useState({ title: '', desc: '' })
  const { written, write, change } = useDraft(`verdict ${id}`, { reason: '' })
  const { t } = translator

  function decide(verdict: { status: 'approve' | 'reject'; reject_reason?: string }, told: typeof success) {
    if (!detail) return
    const filter = { complain_id: detail.complain.complain_id, ...verdict }
    const cb = () => {
      change()
      load.retry()
      whenInFront(
        () => {
          setSuccess(told)
          successSheet.current?._onOpen()
        },
        () => tellSuccess(told.title),
      )
    }
    dispatch(booking.manageComplaint({ filter, refresh: load.retry, cb, ...sending }))
  }

  return {
    ...{ detail, load, isBusy, success, reasonSheet, confirmationSheet, successSheet },
    answer: { text: written.reason, keep: (reason: string) => write({ reason }) },
    reject: (reject_reason: string) =>
      decide(
        { status: 'reject', reject_reason },
        { title: t('complain_successfully_rejected'), desc: t('thankyou_for_your_cooperation') },
      ),
    approve: () =>
      decide(
        { status: 'approve' },
        {
          title: t('complain_has_been_approved'),
          desc: t('thankyou_complaint_approved_refund_to_dovuzezez'),
        },
      ),
  }
}
