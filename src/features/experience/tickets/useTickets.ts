import dayjs from 'dayjs'
import { useEffect, useRef, useState } from 'react'
import { useLanguage } from '@/i18n'
import { useAnswer } from '@/state/useAnswer'
import { useAppEvent } from '@/widgets/events'
import { useFilledIn } from '@/widgets/inputs/filledIn'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { experience } from '../actions'
import type { BookingSlots, ExperiencePrice, SlotQuery } from '../records'
import { guestBounds, hasPrivateChoice } from './tickets'
import { useDayPicker } from './useDayPicker'
import { type Guests, useGuests } from './useGuests'

export interface FirstChoice extends Partial<Guests> {
  /** "YYYY-MM-DD"; empty while it is not known yet. */
  date: string
  /** The tickets of that day, if they are loaded already. */
  slots?: BookingSlots
}

interface Options {
  price?: Partial<ExperiencePrice>
  /** More fields for the request. */
  more?: Partial<SlotQuery>
}

/** The day and the guests that are chosen for an experience, and the tickets there are for them. */
export function useTickets(experience_id: number, first: FirstChoice, { price, more }: Options = {}) {
  const [picked, setPicked] = useState('')
  const date = picked || first.date
  const [isOpeningCalendar, pickDay] = useDayPicker(experience_id)
  const guestSheet = useRef<SheetHandle>(null)
  // Keeps the chosen day when a sign-in changes the language: only screens without any input begin anew.
  const fillIn = useFilledIn()
  const language = useLanguage()
  const answer = useAnswer<BookingSlots, SlotQuery>((callbacks, data) =>
    experience.getExpereienceBookingSlot({ data, ...callbacks }),
  )
  // Tickets that were loaded for another day don't count.
  const isAnswered = answer.question?.book_date === date
  const slots = isAnswered ? (answer.data ?? {}) : date === first.date ? first.slots : undefined
  const bounds = guestBounds(slots ?? {}, price)
  const hasPrivateGroups = !!price?.is_private_group
  const { sheet, ...guests } = useGuests(first, { smallest: bounds.minimalGuest, hasPrivateGroups })

  const ask = () =>
    answer.load({
      experience_id,
      book_date: date,
      adult_participant: guests.adult,
      child_participant: guests.child || 0,
      is_private_group: hasPrivateGroups || guests.is_private_group ? 1 : 0,
      all_group: '0',
      ...more,
    })
  useEffect(() => {
    if (date) ask()
  }, [date, language])
  // `experience_id` is a text if a link has opened the screen.
  useAppEvent('EXPERIENCE_DETAIL_SELECT_DATE', ({ experienceId, day }) => {
    if (String(experienceId) !== String(experience_id)) return
    fillIn()
    setPicked(day)
  })

  return {
    /** Empty while it is not known. */
    date,
    ...guests,
    /** Undefined until they are loaded. */
    slots,
    load: { isLoaded: !!slots, isLoading: answer.isLoading, hasFailed: answer.hasFailed, retry: ask },
    isOpeningCalendar,
    openCalendar: () => pickDay(date),
    openGuests: () => guestSheet.current?._onOpen(),
    guestSheet: {
      ref: guestSheet,
      ...sheet,
      ...bounds,
      date: dayjs(date || undefined).format('dddd, DD MMMM YYYY'),
      isShowPrivateGroup: hasPrivateChoice(slots ?? {}),
      onSave: ask,
    },
  }
}
