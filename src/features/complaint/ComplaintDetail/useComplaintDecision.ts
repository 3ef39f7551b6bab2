import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { booking } from '@/features/booking/order/actions'
import { translator } from '@/i18n'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { complaint } from '../actions'
import type { Complaint } from '../records'

type Id = number | string

export function useComplaintDecision(id: Id) {
  const dispatch = useDispatch()
  const { data: detail, ...load } = useAnswer<Complaint>((callbacks) =>
    complaint.getComplaintDetail({ complain_id: id, ...callbacks }),
  )
  useDidMount(load.load)
  const { isBusy, sending } = useSending()
  const reasonSheet = useRef<SheetHandle>(null)
  const confirmationSheet = useRef<SheetHandle>(null)
  const successSheet = useRef<SheetHandle>(null)
  const [success, setSuccess] = useState({ title: '', desc: '' })
  const { t } = translator

  function decide(verdict: { status: 'approve' | 'reject'; reject_reason?: string }, told: typeof success) {
    if (!detail) return
    const filter = { complain_id: detail.complain.complain_id, ...verdict }
    const cb = () => {
      setSuccess(told)
      successSheet.current?._onOpen()
    }
    dispatch(booking.manageComplaint({ filter, cb, ...sending }))
  }

  return {
    ...{ detail, load, isBusy, success, reasonSheet, confirmationSheet, successSheet },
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
