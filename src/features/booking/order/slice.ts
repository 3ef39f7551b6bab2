import type { Handlers } from '@/state/slice'
import { RequestStatus, type Status } from '@/state/slices'
import { types } from '@/state/types'
import type { BookingConfirmation, BookingResult, CreatedBooking, PaymentMethodGroup } from '../records'

/** The traveller's choice; without a `code` there is none. */
export interface ChosenPaymentMethod {
  icon: string
  icon_s3: string
  name: string
  code: string | null
  group: string | null
  /** The balance pays, or pays a part. */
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

/** What begins anew with the next order. */
export const noOrder = () => ({
  createBookingLink: {},
  bookingResult: {},
  customerBookingData: noContact,
  ...noPayment(),
})
export const noPayment = () => ({ selectedPaymentMethod: noMethod, isUseBalance: false })

export const handlers: Handlers<BookingSlice> = {
  // While it loads, the whole app waits; not for what a screen looks after by itself.
  [types.GET_BOOKING_RESULT]: (slice, { payload }) => ({
    ...slice,
    statusGetBookingResult: payload?.isSilent ? '' : RequestStatus.LOADING,
  }),
  [types.MANAGE_BOOKING_AUTH_FAIL]: (slice) => ({ ...slice, statusManageBooking: RequestStatus.FAIL }),
}
