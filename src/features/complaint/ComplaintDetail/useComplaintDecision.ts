import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { booking } from '@/features/booking/order/actions'
import { outdate } from '@/features/booking/useBookingFilter'
import { translator } from '@/i18n'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { selectors } from '@/state/selectors'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { useComplaint } from '../useComplaint'

type Id = number | string

export function useComplaintDecision(id: Id) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  const { detail, load } = useComplaint(id)
  const isBusy = useSelector(selectors.isLoadingManageComplaint)
  const reasonSheet = useRef<SheetHandle>(null)
  const confirmationSheet = useRef<SheetHandle<{ bookingId?: Id } | Id | undefined>>(null)
  const successSheet = useRef<SheetHandle>(null)
  const [success, setSuccess] = useState({ title: '', desc: '' })
  const { t } = translator

  function decide(
    bookingId: number | undefined,
    verdict: { status: 'approve' | 'reject'; reject_reason?: string },
    told: typeof success,
  ) {
    if (!detail) return
    const filter = { complain_id: detail.complain.complain_id, ...verdict }
    const cb = () => {
      if (!navigation.isFocused()) return
      setSuccess(told)
      successSheet.current?._onOpen()
    }
    const refresh = () => {
      whenInFront(load.retry)
      outdate('bookingList')
    }
    dispatch(booking.manageComplaint({ filter, bookingId, refresh, cb }))
  }

  return {
    ...{ detail, load, isBusy, success, reasonSheet, confirmationSheet, successSheet },
    reject: (reject_reason: string) =>
      decide(
        detail?.complain.booking_id,
        { status: 'reject', reject_reason },
        { title: t('complain_successfully_rejected'), desc: t('thankyou_for_your_cooperation') },
      ),
    approve: (bookingId: Id | null) =>
      decide(
        Number(bookingId),
        { status: 'approve' },
        {
          title: t('complain_has_been_approved'),
          desc: t('thankyou_complaint_approved_refund_to_dovuzezez'),
        },
      ),
  }
}
