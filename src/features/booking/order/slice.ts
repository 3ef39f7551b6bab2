import { type HeldList, noList } from '@/state/heldList'
import type { Handlers } from '@/state/slice'
import { RequestStatus, type Status } from '@/state/slices'
import { types } from '@/state/types'
import type {
  BookingConfirmation,
  BookingResult,
  CreatedBooking,
  MerchantOrder,
  MerchantOrderDetail,
  PaymentMethodGroup,
} from '../records'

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
  statusGetBookingDetail: '' as Status,
  bookingDetail: 0 as MerchantOrderDetail | 0,
  statusGetBookingList: '' as Status,
  statusGetBookingListMore: '' as Status,
  bookingList: noList<MerchantOrder>(),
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

/**
 * The business's list changes in place after a decision: it is not loaded again. The orders below one that has left it
 * move up, also at the server, so the next page to ask for is the one that is no longer full.
 */
function changeList({ bookingList }: BookingSlice, change: (data: MerchantOrder[]) => MerchantOrder[]) {
  const { meta } = bookingList
  const data = change(bookingList.data)
  const hasLeft = data.length < bookingList.data.length
  const nextPage = meta.nextPage && hasLeft ? Math.floor(data.length / meta.limit) + 1 : meta.nextPage
  return { bookingList: { meta: { ...meta, nextPage }, data } satisfies HeldList<MerchantOrder> }
}

interface Decided {
  booking_id?: number
}
export const withoutOrder = (slice: BookingSlice, { booking_id }: Decided) =>
  changeList(slice, (data) => data.filter((order) => order.booking_id !== booking_id))

/** The link that came with it serves every order of the same experience. */
export const confirmed = (slice: BookingSlice, decided: Decided & { experience_id: number }) =>
  changeList(slice, (data) =>
    data
      .filter((order) => order.booking_id !== decided.booking_id)
      .map((order) =>
        order.experience.experience_id === decided.experience_id
          ? { ...order, experience: { ...order.experience, need_setup_url: false } }
          : order,
      ),
  )

export const refunded = (slice: BookingSlice, { booking_id }: Decided) =>
  changeList(slice, (data) =>
    data.map((order) =>
      order.booking_id === booking_id ? { ...order, can_refund: !order.can_refund } : order,
    ),
  )

export const handlers: Handlers<BookingSlice> = {
  [types.MANAGE_BOOKING_AUTH_FAIL]: (slice) => ({ ...slice, statusManageBooking: RequestStatus.FAIL }),
}
