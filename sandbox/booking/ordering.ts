import dayjs from 'dayjs'
import type { BookingConfirmation, BookingResult, CreatedBooking } from '../../src/features/booking/records'
import type { BookingSlots, ExperienceDetail, TicketType } from '../../src/features/experience/records'
import { codeFor } from '../authentication'
import type { Caller } from '../caller'
import { server } from '../server'

/** What the app sends to order a slot without guests, a week from now or later. */
export async function ticket(ask: Caller, experience_id: number, kind: TicketType = 'individu', adults = 2) {
  const { possible_book_date } = await ask<ExperienceDetail>('DetailExperience', { experience_id })
  const party = { adult_participant: adults, child_participant: 0 }
  for (let week = 1; ; week++) {
    const book_date = dayjs(possible_book_date).add(week, 'week').format('YYYY-MM-DD')
    const query = { experience_id, book_date, is_private_group: 1, ...party }
    const slots = await ask<BookingSlots>('BookingSlotExperience', query)
    const slot = slots[kind]!.find((each) => !each.total_booked)
    if (!slot) continue
    const { slot_id, tier_price_id, is_group, is_private_group } = slot
    return { experience_id, slot_id, book_date, tier_price_id, is_group, is_private_group, ...party }
  }
}

export const preview = (ask: Caller, body: object) =>
  ask<BookingConfirmation>('GetBookingConfirmation', { ...body, is_confirmation: 1 })
export const order = (ask: Caller, body: object, payment_code = 'bca_va') =>
  ask<CreatedBooking>('CreateBooking', { payment_code, ...body, is_create: 1 })
export const result = (ask: Caller, booking_id: number) =>
  ask<BookingResult>('GetBookingResult', { booking_id })

/** Presses a button of the payment page and returns the address that follows. */
export async function press({ midtrans }: CreatedBooking, outcome: string) {
  const { pathname } = new URL(midtrans.redirect_url)
  const reply = await server.request(`${pathname}/pay`, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: `token=${midtrans.token}&outcome=${outcome}`,
  })
  return reply.headers.get('location')
}

export const confirmByCode = async (ask: Caller, phone_number: string) => {
  const about = { phone_number, action: 'create_booking' }
  await ask('GenerateOTP', { ...about, is_live: '1' })
  await ask('VerifyOTP', { ...about, otp_code: codeFor(phone_number) })
}
export const ayuPhone = '6281234567801'
