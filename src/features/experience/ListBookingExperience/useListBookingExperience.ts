import dayjs from 'dayjs'
import { useEffect, useRef, useState } from 'react'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useRefocus } from '@/navigation/useRefocus'
import { useAppEvent } from '@/widgets/events'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import type { BookedSlot, BookingSlots, ExperienceRecord, ExperienceSlot, MovedExperience } from '../records'
import { chosenTicket } from '../tickets/order'
import {
  allTickets,
  type Count,
  guestBounds,
  isForGuests,
  isForPartiesOnly,
  unknownSlots,
} from '../tickets/tickets'
import { useBuyer } from '../tickets/useBuyer'
import { useDayPicker } from '../tickets/useDayPicker'
import { useGuests } from '../tickets/useGuests'
import { useSlots } from '../tickets/useSlots'

export interface ListBookingParams {
  experience_id: number
  /** A traveller buys or moves a ticket, or a business moves a booking. */
  from: 'detail' | 'reschedule' | 'agenda'
  /** "YYYY-MM-DD" */
  date?: string
  detailExperience?: ExperienceRecord
  bookingSlotCallback?: BookingSlots
  isPrivateGroupParam?: boolean | 1
  /** The day that was picked already, "YYYY-MM-DD"; `date` is then the first free one. */
  selectedCalendar?: string
  adult_participant?: Count
  child_participant?: Count
  is_private_group?: boolean
  oldBookingId?: number
  oldBookDate?: string
  oldSlotId?: number
  /** The booked slots of that day. */
  slotList?: BookedSlot[]
  experienceData?: MovedExperience
}

export function useListBookingExperience(params: ListBookingParams) {
  const { experience_id, from, date: dateParam, detailExperience, bookingSlotCallback } = params
  const price = detailExperience?.price
  const whenReady = useBuyer()
  const guestSheet = useRef<SheetHandle>(null)
  const [selectedCalendar, setSelectedCalendar] = useState(params.selectedCalendar ?? '')
  const [isLoadingGetCalendar, pickDay] = useDayPicker(experience_id)
  const { slots, isWaiting, ask } = useSlots(bookingSlotCallback)
  const bounds = guestBounds(slots ?? unknownSlots, price)
  const guests = useGuests({
    adult: params.adult_participant || bounds.minimalGuest,
    child: params.child_participant ?? '',
    is_private_group: params.is_private_group ?? !!price?.is_private_group,
  })
  const { adult, child, is_private_group } = guests

  const today = dayjs().format('YYYY-MM-DD')
  const date = selectedCalendar || dateParam || today

  const movedSlot = params.slotList?.find(({ slot_id }) => slot_id === params.oldSlotId)

  /** A ticket that was bought before changes its day. */
  const isMoved = from !== 'detail'

  function _onRefresh(picked: string, isOtherDay: boolean) {
    const { oldBookDate: old_book_date, oldSlotId: old_slot_id } = params
    ask(
      {
        experience_id,
        book_date: picked || detailExperience?.possible_book_date || dateParam || today,
        adult_participant: (isMoved ? params.adult_participant : price?.min_participant) || 1,
        child_participant: (isMoved && params.child_participant) || 0,
        is_private_group: isMoved || is_private_group ? 1 : 0,
        ...(from === 'agenda' && { reschedule: 1, old_book_date, old_slot_id }),
      },
      isOtherDay,
    )
  }
  useEffect(() => _onRefresh(selectedCalendar, !bookingSlotCallback), [])

  function _onCBCalendarList(day: string) {
    setSelectedCalendar(day)
    _onRefresh(day, true)
  }
  useAppEvent('EXPERIENCE_DETAIL_SELECT_DATE', _onCBCalendarList)

  const _onChangeGuest = () =>
    ask(
      {
        experience_id,
        book_date: date,
        adult_participant: adult || 1,
        child_participant: child || 0,
        is_private_group: is_private_group ? 1 : 0,
      },
      false,
    )

  // Others buy, and businesses change what they sell, while the order lies above.
  useRefocus(() => {
    if (isWaiting) return
    if (isMoved) _onRefresh(selectedCalendar, false)
    else _onChangeGuest()
  })

  const _openCalendar = () => {
    if (from === 'reschedule') service.goBack()
    else pickDay(date)
  }

  const _onGotoSummary = (slot: ExperienceSlot) =>
    whenReady(() => {
      if (from === 'agenda') {
        const { open_time, close_time, timezone, tier_price_id, is_private_group, slot_id } = slot
        service.push(name.RESCHEDULE_EXPERIENCE, {
          ...params,
          newBookDate: date,
          openTime: open_time,
          closeTime: close_time,
          timezone,
          tierPriceId: tier_price_id,
          isPrivateGroup: is_private_group,
          slotId: slot_id,
        })
        return
      }
      const ticket = chosenTicket(slot, { experience_id, book_date: date, adult, child, price })
      const { oldBookingId, adult_participant = 1, child_participant = 0 } = params
      // A booking that is moved keeps its guests.
      const data =
        from === 'reschedule' ? { ...ticket.data, adult_participant, child_participant } : ticket.data
      service.push(name.ORDER_CONFIRMATION, { ...ticket, data, from, oldBookingId })
    })

  const showsParties = isMoved ? isForPartiesOnly(slots ?? unknownSlots) : is_private_group
  const tickets = allTickets(slots ?? unknownSlots, showsParties).filter(
    (ticket) => from !== 'reschedule' || isForGuests(ticket, Number(adult) + Number(child)),
  )

  return {
    date,
    adult,
    child,
    /** Who needs a place: all guests of a slot that a business moves. */
    party: movedSlot ? { adult: movedSlot.total_booked, child: 0 } : { adult, child },
    tickets,
    slots: slots ?? unknownSlots,
    isWaiting: isWaiting || !slots,
    isLoadingGetCalendar,
    guestSheet,
    sheetProps: { ...guests.sheet, ...bounds, onSave: _onChangeGuest },
    _openCalendar,
    _openChooseGuest: () => guestSheet.current?._onOpen(),
    _onGotoSummary,
    onRetry: () => _onRefresh(selectedCalendar, true),
  }
}
