import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { chat } from '@/features/profile/chat/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useSending } from '@/widgets/inputs/useSending'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { businessAccount } from '../account/actions'
import type { Merchant } from '../records'
import { SuspendSheet } from './SuspendSheet'

type Status = Merchant['status'] | ''

/** The notice to show, given the status that the dashboard saw last and the present one. */
export function noticeFor(seen: Status, status: Status) {
  if (status === 'Suspend') return 'suspended'
  return seen === 'Suspend' && status === 'Active' ? 'restored' : undefined
}

/** Asks whether the business is suspended, and tells the merchant as soon as the dashboard is in front. */
export function useSuspension() {
  const dispatch = useDispatch()
  const { getState } = useStore<RootState>()
  const isFocused = useIsFocused()
  const { suspend_reason }: Partial<Merchant> = useSelector(selectors.getMerchantData)
  const [notice, setNotice] = useState<ReturnType<typeof noticeFor>>()
  const { isBusy, sending } = useSending()
  const sheet = useRef<SheetHandle<boolean>>(null)

  useEffect(() => {
    if (!isFocused || !notice) return
    sheet.current?._onOpen(notice === 'restored')
    setNotice(undefined)
  }, [isFocused, notice])

  function check() {
    const seen: Status = selectors.merchantStatus(getState())
    dispatch(
      businessAccount.getMerchant({
        cb(reply) {
          if (!isAccepted(reply) || !reply.data) return
          const { status } = reply.data
          setNotice(noticeFor(seen, status))
          dispatch(businessAccount.updateMerchantStatus(status))
        },
      }),
    )
  }

  const openConversation = (service_id: number) =>
    service.replace(name.HELP_SERVICE, { service_id, isFromDashboardBusiness: true })

  function contact() {
    const { service_id }: Partial<Merchant> = selectors.getMerchantData(getState())
    if (service_id) return openConversation(service_id)
    const { bussiness } = selectors.getMerchantBusinessData(getState())
    dispatch(
      chat.createContactUs({
        data: {
          topic: 'merchant_suspend',
          reference_id: bussiness?.bussiness_id,
          description: translator.t('why_my_account_hasbeen_suspend'),
        },
        ...sending,
        cb(reply) {
          sheet.current?._onClose()
          if (isAccepted(reply) && reply.data) openConversation(reply.data.service_id)
        },
      }),
    )
  }

  return {
    check,
    suspendSheet: (
      <SuspendSheet
        ref={sheet}
        suspendReason={suspend_reason}
        isLoading={isBusy}
        onPressBlueButton={contact}
      />
    ),
  }
}
