import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { experience } from '../actions'
import type { BookingSlots, SlotQuery } from '../records'
import { unknownSlots } from './tickets'

/** The tickets on show: those that were `given`, then the answers to the newest question. */
export function useSlots(given?: BookingSlots) {
  const dispatch = useDispatch()
  const [answer, setAnswer] = useState<BookingSlots>()
  const [isWaiting, setWaiting] = useState(false)
  const question = useRef(0)

  /** `isOtherDay`: the tickets on show are for another day than the one that stands above them. */
  function ask(data: Omit<SlotQuery, 'all_group'>, isOtherDay: boolean) {
    const mine = ++question.current
    const isNewest = () => mine === question.current
    // The tickets of another day go, whatever comes of the question.
    let received: BookingSlots | undefined = isOtherDay ? unknownSlots : undefined
    if (isOtherDay) setWaiting(true)
    dispatch(
      experience.getExpereienceBookingSlot({
        data: { ...data, all_group: '0' },
        cb: ({ data }) => {
          received = data ?? unknownSlots
        },
        onDone() {
          if (!isNewest()) return
          if (received) setAnswer(received)
          setWaiting(false)
        },
      }),
    )
  }
  return { slots: answer ?? given, isWaiting, ask }
}
