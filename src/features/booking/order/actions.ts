import { feature } from '@/state/feature'
import { allBut } from '@/state/persistence'
import { types } from '@/state/types'
import { type ListQuestion, sendFilter } from '../list/listFilter'
import type {
  BookingConfirmation,
  BookingResult,
  CreatedBooking,
  MerchantOrderDetail,
  MerchantOrderList,
  OrderBody,
  PaymentMethodGroup,
  PaymentMethodOption,
  PreviewRequest,
} from '../records'
import { type BookingSlice, handlers, initial, noOrder, noPayment } from './slice'

/** A decision on a booking: the organizer confirms or rejects, the traveller cancels. */
export interface BookingDecision {
  booking_id: number
  status: string
  cancel_reason?: string
  reject_reason?: string
  experience_id?: number
  /** The link of an online meeting, or "automatic" for one that the organizer's Google account makes. */
  location?: string
  url_type?: 'automatic'
  refresh_token?: string
  email?: string
}

interface WithRefresh {
  /** Called after a refusal: the booking on the screen may have been changed by somebody else. */
  refresh?(): void
}

interface ComplaintDecision {
  complain_id: number
  status: 'approve' | 'reject'
  reject_reason?: string
}

type ShownMethod = Pick<PaymentMethodOption, 'icon' | 'icon_s3' | 'name' | 'payment_code'> & { group: string }

const { creators, register } = feature({
  key: 'booking',
  initial,
  keptOnStartAnew: ['createBookingLink', 'customerBookingData', 'selectedPaymentMethod', 'isUseBalance'],
  stored: allBut('selectedPaymentMethod'),
  rows: (request, setter) => ({
    clear: setter(types.CLEAR_BOOKING, noOrder),

    // The traveller's order
    getBookingConfirmation: request<PreviewRequest, BookingConfirmation>({
      type: types.GET_BOOKING_CONFIRMATION,
      endpoint: 'GetBookingConfirmation',
      status: 'statusGetBookingConfirmation',
      // An answer to an older request would show a wrong price.
      timing: { debounce: 300, latest: true },
      send: (order) => order,
      keep: ({ data }) => ({ bookingConfirmation: data ?? {} }),
    }),
    getPaymentMethod: request<{ grand_total_invoice: number }, PaymentMethodGroup[]>({
      type: types.GET_PAYMENT_METHOD,
      endpoint: 'GetPaymentMethod',
      status: 'statusGetPaymentMethod',
      send: ({ grand_total_invoice }) => ({ grand_total_invoice }),
      keep: ({ data }) => ({ paymentMethodList: data ?? [] }),
    }),
    setPaymentMethod: setter<{ paymentSelected: ShownMethod; useBalance: boolean }>(
      types.SET_PAYMENT_METHOD,
      (_, { paymentSelected: { payment_code, icon, icon_s3, name, group }, useBalance }) => ({
        selectedPaymentMethod: { icon, icon_s3, name, group, code: payment_code, kelvaroBalance: useBalance },
      }),
    ),
    clearPaymentMethod: setter(types.CLEAR_PAYMENT_METHOD, noPayment),
    toggleUseBalance: setter<{ isUseBalance: boolean }>(types.TOGGLE_USE_BALANCE, (_, { isUseBalance }) => ({
      isUseBalance,
    })),
    setCustomerDataBooking: setter<{ name: string; username?: string; email: string; phone_number: string }>(
      types.SET_CUSTOMER_DATA_BOOKING,
      (_, { name, username = '', email, phone_number }) => ({
        customerBookingData: { name, username, email, phoneNumber: phone_number },
      }),
    ),
    createBooking: request<{ body: OrderBody; isReschedule: boolean }, CreatedBooking>({
      type: types.CREATE_BOOKING,
      endpoint: 'CreateBooking',
      status: 'statusCreateBooking',
      coversApp: true,
      send: ({ body }) => body,
      keep: ({ data }) => ({ createBookingLink: data ?? {} }),
    }),
    /** Loads the order that was created last, unless `booking_id` names another one. */
    getBookingResult: request<{ booking_id?: number }, BookingResult>({
      type: types.GET_BOOKING_RESULT,
      endpoint: 'GetBookingResult',
      status: 'statusGetBookingResult',
      timing: { latest: true },
      send: ({ booking_id }, { booking }) => ({
        booking_id: booking_id ?? booking.createBookingLink.booking_id,
      }),
      keep: ({ data }) => ({ bookingResult: data ?? {} }),
    }),
    confirmPasswordBooking: request<{ password: string }>({
      type: types.CONFIRM_PASSWORD_BOOKING,
      endpoint: 'ConfirmPasswordBooking',
      status: 'statusConfirmPasswordBooking',
      cb: 'both',
      coversApp: true,
      send: ({ password }) => ({ password }),
    }),

    // The business's orders
    getBookingList: request<ListQuestion, MerchantOrderList>({
      type: types.GET_BOOKING_LIST,
      endpoint: 'GetBookingList',
      status: 'statusGetBookingList',
      send: sendFilter,
    }),
    getBookingListMore: request<ListQuestion, MerchantOrderList>({
      type: types.GET_BOOKING_LIST_MORE,
      endpoint: 'GetBookingList',
      status: 'statusGetBookingListMore',
      send: sendFilter,
    }),
    getBookingDetail: request<{ orderId: number | string }, MerchantOrderDetail>({
      type: types.GET_BOOKING_DETAIL,
      endpoint: 'GetBookingDetail',
      status: 'statusGetBookingDetail',
      send: ({ orderId }) => ({ booking_id: orderId }),
    }),
    /** `cb` also gets a refusal that asks for a new sign-in with Google; others open the error panel. */
    manageBooking: request<{ filter: BookingDecision } & WithRefresh>({
      type: types.MANAGE_BOOKING,
      endpoint: 'ActionBooking',
      status: 'statusManageBooking',
      coversApp: true,
      cb: 'effect',
      send: ({ filter }) => filter,
    }),
    manageComplaint: request<{ filter: ComplaintDecision }>({
      type: types.MANAGE_COMPLAINT,
      endpoint: 'ActionComplaint',
      status: 'statusManageComplaint',
      coversApp: true,
      send: ({ filter }) => filter,
    }),
  }),
  handlers,
})

export const booking = creators
export const registerBooking = register
export type { BookingSlice }
