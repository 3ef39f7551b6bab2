import type { Handlers } from '@/state/slice'
import { RequestStatus, type Status } from '@/state/slices'
import { types } from '@/state/types'
import type { BookingConfirmation, BookingResult, CreatedBooking, PaymentMethodGroup } from '../records'

/** The payment method that the traveller has chosen; none if `code` is empty. */
export interface ChosenPaymentMethod {
  icon: string
  icon_s3: string
  name: string
  code: string | null
  group: string | null
  /** Whether the balance pays the order or a part of it. */
  kelvaroBalance: boolean | null
}

const noContact = { name: '', username: '', email: '', phoneNumber: '' }
const noMethod: ChosenPaymentMethod = {
  icon: '',
  icon_s3: '',
  name: '',
  code: '',
  group: '',
  kelvaroBalance: null,
}

export const initial = {
  message: '' as unknown,
  statusManageBooking: null as Status | null,
  statusManageComplaint: '' as Status,
  statusGetBookingConfirmation: '' as Status,
  bookingConfirmation: {} as Partial<BookingConfirmation>,
  statusGetPaymentMethod: '' as Status,
  paymentMethodList: [] as PaymentMethodGroup[],
  statusCreateBooking: '' as Status,
  createBookingLink: {} as Partial<CreatedBooking>,
  statusGetBookingResult: '' as Status,
  bookingResult: {} as Partial<BookingResult>,
  customerBookingData: noContact,
  selectedPaymentMethod: { ...noMethod, code: null, group: null } as ChosenPaymentMethod,
  isUseBalance: false,
  statusConfirmPasswordBooking: false as Status,
}

export type BookingSlice = typeof initial

declare module '@/state/slices' {
  interface Slices {
    booking: BookingSlice
  }
}

/** The fields that are reset when a new order begins. */
export const noOrder = () => ({
  createBookingLink: {},
  bookingResult: {},
  customerBookingData: noContact,
  ...noPayment(),
})
export const noPayment = () => ({ selectedPaymentMethod: noMethod, isUseBalance: false })

export const handlers: Handlers<BookingSlice> = {
  // While this status is "loading", the whole app is covered. A silent request must not cover it.
  [types.GET_BOOKING_RESULT]: (slice, { payload }) => ({
    ...slice,
    statusGetBookingResult: payload?.isSilent ? '' : RequestStatus.LOADING,
  }),
  [types.MANAGE_BOOKING_AUTH_FAIL]: (slice) => ({ ...slice, statusManageBooking: RequestStatus.FAIL }),
}
