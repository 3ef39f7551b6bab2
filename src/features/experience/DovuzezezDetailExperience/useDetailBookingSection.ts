import dayjs from 'dayjs'
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Reply } from '@/api/reply'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useRefocus } from '@/navigation/useRefocus'
import { useAppEvent } from '@/widgets/events'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { experience } from '../actions'
import type { ListBookingParams } from '../ListBookingExperience/useListBookingExperience'
import type { BookingSlots, ExperienceDetail, ExperienceRecord, ExperienceSlot } from '../records'
import { chosenTicket } from '../tickets/order'
import { guestBounds, unknownSlots } from '../tickets/tickets'
import { useBuyer } from '../tickets/useBuyer'
import { useDayPicker } from '../tickets/useDayPicker'
import { useGuests } from '../tickets/useGuests'
import { useSlots } from '../tickets/useSlots'

/** What the section is set to, for the ticket choice. */
export type BookingChoice = Pick<
  ListBookingParams,
  'selectedCalendar' | 'bookingSlotCallback' | 'adult_participant' | 'child_participant' | 'is_private_group'
>

export interface DetailBookingProps {
  experience_id: number
  detailExperience: ExperienceRecord
  /** The screen's first tickets; nothing while they are on their way. */
  bookingSlot?: BookingSlots
  /** "YYYY-MM-DD"; empty when no day is free. */
  dateProps: string
  isPrivateGroupParam: boolean
  choice: Ref<BookingChoice>
  _gotoListBooking(): void
}

export function useDetailBookingSection(props: DetailBookingProps) {
  const { experience_id, detailExperience, bookingSlot, dateProps, choice } = props
  const { price } = detailExperience
  const dispatch = useDispatch()
  const whenReady = useBuyer()
  const guestSheet = useRef<SheetHandle>(null)
  const [selectedCalendar, setSelectedCalendar] = useState('')
  const date = selectedCalendar || dateProps || dayjs().format('YYYY-MM-DD')
  const latestDate = useRef(date)
  latestDate.current = date
  const [askedDate, setAskedDate] = useState(date)
  const [isRefreshing, setRefreshing] = useState(false)
  const [isLoadingGetCalendar, pickDay] = useDayPicker(experience_id)
  const { slots, isWaiting: isAsking, ask } = useSlots(bookingSlot)
  const isWaiting = !slots || isRefreshing || isAsking
  const bounds = guestBounds(slots ?? unknownSlots, price)

  const guests = useGuests(
    { is_private_group: !!price.is_private_group },
    ({ is_private_group, ...counts }) =>
      dispatch(
        is_private_group === undefined
          ? experience.setGuestExperience(counts)
          : experience.setPrivateGroupExperience({ is_private_group }),
      ),
  )
  const { adult, child, is_private_group } = guests

  function _onSetAdultParticipant() {
    if (slots && !adult) guests.set({ adult: bounds.minimalGuest })
  }
  useEffect(_onSetAdultParticipant, [slots])

  useAppEvent('EXPERIENCE_DETAIL_SELECT_DATE', (day) => {
    setSelectedCalendar(day)
    dispatch(
      experience.getDovuzezezExpereienceDetail({
        data: { experience_id, is_booking: 1 },
        onStart: () => setRefreshing(true),
        cb: _cbSuccessDetail,
        onDone: () => setRefreshing(false),
      }),
    )
  })

  function _cbSuccessDetail({ data }: Reply<ExperienceDetail>) {
    if (!data?.experience) return
    const { min_participant } = data.experience.price
    setAskedDate(latestDate.current)
    ask(
      {
        experience_id,
        // A request that is tried again may be older than the day on the card.
        book_date: latestDate.current,
        adult_participant: min_participant || 1,
        child_participant: 0,
        is_private_group: price.is_private_group || is_private_group ? 1 : 0,
      },
      true,
    )
    const { possible_book_date } = data
    if (possible_book_date) dispatch(experience.setDateExperience({ date: possible_book_date }))
  }

  const askAgain = (isOtherDay: boolean) =>
    ask(
      {
        experience_id,
        book_date: date,
        adult_participant: adult || (isOtherDay ? price.min_participant : 0),
        child_participant: child || 0,
        is_private_group: is_private_group ? 1 : 0,
      },
      isOtherDay,
    )

  // Others buy, and businesses change what they sell, while the order lies above.
  useRefocus(() => {
    if (!isWaiting) askAgain(false)
  })

  const _onGotoSummary = (slot: ExperienceSlot) =>
    whenReady(() =>
      service.push(
        name.ORDER_CONFIRMATION,
        chosenTicket(slot, {
          experience_id,
          book_date: dayjs(slot.book_date).format(),
          adult,
          child,
          price,
        }),
      ),
    )

  useImperativeHandle(choice, () => ({
    selectedCalendar,
    // After a refused refresh the tickets are still those of the day before.
    bookingSlotCallback: isWaiting || askedDate !== date ? undefined : slots,
    adult_participant: adult,
    child_participant: child,
    is_private_group,
  }))

  return {
    date,
    adult,
    child,
    is_private_group,
    slots: slots ?? unknownSlots,
    isWaiting,
    isLoadingGetCalendar,
    guestSheet,
    sheetProps: { ...guests.sheet, ...bounds, onSave: () => askAgain(false) },
    _openCalendar: () => pickDay(date),
    _onGotoSummary,
    onRetry: () => askAgain(true),
  }
}
