import { useEffect } from 'react'
import { useLanguage } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { useUserChange } from '@/state/useUserChange'
import { today } from '@/utilities/time'
import { useWishlistFlag } from '@/widgets/hearts/useWishlistFlag'
import { shareText } from '@/widgets/overlays/shareText'
import { experience } from '../actions'
import type { ExperienceDetail } from '../records'
import { useTickets } from '../tickets/useTickets'

export function useDovuzezezDetailExperience(experience_id: number) {
  const answer = useAnswer<ExperienceDetail>((callbacks) =>
    experience.getDovuzezezExpereienceDetail({ data: { experience_id, is_booking: 1 }, ...callbacks }),
  )
  const { experience: detailExperience, possible_book_date, is_wishlist, share_link } = answer.data ?? {}
  const date = detailExperience ? possible_book_date || today() : ''
  const tickets = useTickets(experience_id, { date }, { price: detailExperience?.price })

  useEffect(answer.load, [useLanguage()])
  // `is_wishlist` and `is_owner` depend on who is signed in.
  useUserChange(answer.load)

  // Hearts are found by the server's id, a number. The one that a link opens the screen with is a text.
  const [isSaved, _onSave] = useWishlistFlag(
    'experienceId',
    detailExperience?.experience_id ?? experience_id,
    is_wishlist,
  )

  return {
    load: {
      isLoading: answer.isLoading,
      isLoaded: !!detailExperience,
      hasFailed: !detailExperience && !answer.isLoading,
      retry: answer.retry,
    },
    detailExperience,
    tickets,
    isSaved,
    _onSave,
    _doShare: () => shareText(share_link),
    _gotoListBooking: () =>
      service.push(name.LIST_BOOKING_EXPERIENCE, {
        experience_id,
        from: 'detail',
        detailExperience,
        date: tickets.date,
        bookingSlotCallback: tickets.slots,
        adult_participant: tickets.adult,
        child_participant: tickets.child,
        is_private_group: tickets.is_private_group,
      }),
  }
}
