import dayjs from 'dayjs'
import { useEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Reply } from '@/api/reply'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { useUserChange } from '@/state/useUserChange'
import { shareText } from '@/utilities/sharing'
import { useAppEvent } from '@/widgets/events'
import { useSaveToWishlist } from '@/widgets/hearts/useWishlistFlag'
import { experience } from '../actions'
import type { BookingSlots, ExperienceDetail, ExperienceRecord } from '../records'
import { unknownSlots, withoutUnsold } from '../tickets/tickets'
import type { BookingChoice } from './useDetailBookingSection'

export function useDovuzezezDetailExperience(experience_id: number) {
  const dispatch = useDispatch()
  const save = useSaveToWishlist()
  const [detailExperience, setDetailExperience] = useState<ExperienceRecord>()
  const [bookingSlot, setBookingSlot] = useState<BookingSlots>()
  const [isPrivateGroupParam, setPrivateGroup] = useState(false)
  /** Held by the booking section, which comes and goes with its tab. */
  const choice = useRef<BookingChoice>(null)
  const dateProps = detailExperience?.possible_book_date ?? ''

  const answer = useAnswer<ExperienceDetail>(
    (callbacks) =>
      experience.getDovuzezezExpereienceDetail({ data: { experience_id, is_booking: 1 }, ...callbacks }),
    ({ data }) => data?.experience && _cbSuccessDetail(data),
  )

  function _cbSuccessDetail({
    experience: found,
    possible_book_date,
    is_wishlist,
    share_link,
  }: ExperienceDetail) {
    setDetailExperience({ ...found, possible_book_date, is_wishlist, share_link })
    const { is_private_group, is_group, min_participant } = found.price
    dispatch(
      experience.getExpereienceBookingSlot({
        data: {
          experience_id,
          book_date: possible_book_date || dayjs().format('YYYY-MM-DD'),
          adult_participant: is_private_group || is_group ? min_participant : 1,
          child_participant: 0,
          is_private_group: is_private_group ? 1 : 0,
          all_group: '0',
        },
        cb: _cbSuccessSlot,
        // Without an answer there are no tickets to wait for.
        onDone: () => setBookingSlot((slots) => slots ?? unknownSlots),
      }),
    )
    if (possible_book_date) dispatch(experience.setDateExperience({ date: possible_book_date }))
  }

  function _cbSuccessSlot({ data }: Reply<BookingSlots>) {
    if (!data) return
    const [slots, isPrivateGroup] = withoutUnsold(data)
    setBookingSlot(slots)
    setPrivateGroup(isPrivateGroup)
  }

  useEffect(() => {
    answer.load()
    return () => void dispatch(experience.clearExperienceDetail())
  }, [])
  // Its heart, and whether it is one's own.
  useUserChange(answer.load)

  // The address that opened the screen may hold the id as a text.
  useAppEvent('TOGGLE_WISHLIST_EXPERIENCE', ({ experienceId, isWishlist }) => {
    setDetailExperience((now) =>
      now && String(now.experience_id) === String(experienceId)
        ? { ...now, is_wishlist: isWishlist ? 1 : 0 }
        : now,
    )
  })

  return {
    load: {
      isLoading: answer.isLoading,
      isLoaded: !!detailExperience,
      hasFailed: !detailExperience && !answer.isLoading,
      retry: answer.retry,
    },
    detailExperience,
    bookingSlot,
    isPrivateGroupParam,
    dateProps,
    choice,
    isSaved: detailExperience?.is_wishlist === 1,
    // The cards know the experience by the server's id; that of a link is a text.
    _onSave: () =>
      save({
        experienceId: detailExperience?.experience_id ?? experience_id,
        isWishlist: detailExperience?.is_wishlist ?? 0,
      }),
    _doShare: () => shareText(detailExperience?.share_link),
    _gotoListBooking: () =>
      service.push(name.LIST_BOOKING_EXPERIENCE, {
        experience_id,
        date: dateProps,
        detailExperience,
        bookingSlotCallback: bookingSlot,
        isPrivateGroupParam,
        from: 'detail',
        ...choice.current,
      }),
  }
}
