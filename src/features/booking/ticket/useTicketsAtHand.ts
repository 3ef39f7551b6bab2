import { useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { useUserChange } from '@/state/useUserChange'
import type { TicketItem } from '../records'
import { myTicket } from './actions'

/** What the list tells of a booking: when that changes, its tickets have, too. */
const versionOf = ({ booking_id, status_name, month_name, date, open_time }: TicketItem) =>
  [booking_id, status_name, month_name, date, open_time].join()

/** The next weeks: whoever scrolls through years of bookings must not fetch them all, and lose these for them. */
const most = 20

/**
 * Fetches the first tickets of a list before somebody opens them: at a gate without a network it is too late. Each is
 * fetched once while the list is there, and again when its booking has changed.
 */
export function useTicketsAtHand(rows: (string | TicketItem)[]) {
  const dispatch = useDispatch()
  const fetched = useRef(new Set<string>())
  useUserChange(() => fetched.current.clear())
  useEffect(() => {
    const next = rows.filter((row) => typeof row !== 'string').slice(0, most)
    const missing = next.filter((row) => !fetched.current.has(versionOf(row)))
    // The next one to be used comes last: the newest answers are kept longest.
    for (const row of missing.reverse()) {
      const version = versionOf(row)
      let hasCome = false
      fetched.current.add(version)
      dispatch(
        myTicket.getMyTicketDetail({
          bookingId: row.booking_id,
          isSilent: true,
          cb: () => (hasCome = true),
          onDone: () => hasCome || fetched.current.delete(version),
        }),
      )
    }
  }, [rows])
}
