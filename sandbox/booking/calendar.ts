import dayjs from 'dayjs'
import { Hono } from 'hono'
import { bookings, offerOf, startOf } from './bookings.ts'

const stamp = (time: dayjs.Dayjs) => time.format('YYYYMMDDTHHmmss')

/** A booked slot as a calendar takes it. */
export const calendar = new Hono().get('/:token', ({ req, body, notFound }) => {
  const booking = bookings().find((each) => each.token === req.param('token'))
  if (!booking) return notFound()
  const offer = offerOf(booking)
  const start = startOf(booking)
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Kelvaro//Tickets//EN',
    'BEGIN:VEVENT',
    `UID:${booking.booking_id}@kelvaro.example`,
    `DTSTAMP:${stamp(dayjs(booking.created))}`,
    `DTSTART:${stamp(start)}`,
    `DTEND:${stamp(start.add(offer.hours, 'hour'))}`,
    `SUMMARY:${offer.name.replace(/([,;\\])/g, '\\$1')}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ]
  return body(lines.join('\r\n'), 200, { 'content-type': 'text/calendar' })
})
