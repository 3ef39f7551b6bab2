import dayjs from 'dayjs'
import { Hono } from 'hono'
import { say } from '../format.ts'
import { bookings, meetingPlace, offerOf, startOf } from './bookings.ts'

/** A time in UTC, which a phone shows in its own time zone. */
const stamp = (time: dayjs.ConfigType) =>
  `${dayjs(time)
    .toISOString()
    .replace(/[-:]|\.\d+/g, '')}`

const text = (words: string) => words.replace(/([,;\\])/g, '\\$1')

/** A booked slot as a file that calendar apps open. */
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
    `DTSTAMP:${stamp(booking.created)}`,
    `DTSTART:${stamp(start)}`,
    `DTEND:${stamp(start.add(offer.hours, 'hour'))}`,
    `SUMMARY:${text(say(req.query('lang') === 'id' ? 'id' : 'en', offer.name))}`,
    `LOCATION:${text(meetingPlace(booking))}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ]
  return body(lines.join('\r\n'), 200, { 'content-type': 'text/calendar' })
})
