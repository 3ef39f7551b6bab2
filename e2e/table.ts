/**
 * Every screen of the app, and what it takes to open it directly. A new screen in `src/app/screens.ts` gets a
 * line at the end: its route; its parameters; who is signed in, a guest if it is left out; and an action that
 * loads what the screen shows, if the screen doesn't load it itself.
 */
import { bookings } from '../sandbox/booking/bookings.ts'
import { storedOf } from '../sandbox/business/own.ts'
import { findExperience, slotsOn } from '../sandbox/experience/experiences.ts'
import { firstOpenDay, placesLeft } from '../sandbox/experience/slots.ts'
import { discounts } from '../sandbox/promotion/discounts.ts'
import type { RouteKey } from '../src/navigation/name.ts'
import { name } from '../src/navigation/name.ts'

const offer = findExperience(101)
const book_date = firstOpenDay(offer)
const slot_id = slotsOn(offer, new Date(book_date).getUTCDay())
  .map((slot) => slot.slot_id)
  .find((id) => placesLeft(offer, id, book_date))
const review = { review_id: 10100, user_name: 'Ayu', rating: 5, review: 'Wonderful', files: [] }
/** The prices of a business's experience, individual tickets slot by slot. */
const stored = storedOf(findExperience(401), 'Published', 'en')
const listDay = [...new Set(stored.slot_time.map(({ day }) => day))]
const prices = {
  experience_id: 401,
  dataPrice: {
    personal: { ...stored, set_price_per_slot_individu: 1, listDay },
    group: { ...stored, listDay },
    private_group: { ...stored, listDay },
    timezone: stored.timezone,
  },
  slotIndividu: listDay.map((id) => ({ id, slot: stored.slot_time.filter(({ day }) => day === id) })),
  slotTime: stored.slot_time,
}
const discountSlot = {
  slot_id: 401011,
  slot: 1,
  open_time: '08:00',
  close_time: '11:00',
  timezone: 'WIB',
  price_adult_format: 'Rp 185.000',
  price_child_format: 'Rp 90.000',
}
const discountSlots = {
  slots: {},
  individualType: [],
  slotType: ['individu', 'group'],
  masterSlotsData: {
    individu: [{ day: '2', day_name: 'Tuesday', ticket_type: 'Individual Ticket', data: [discountSlot] }],
  },
  isChildAvailable: true,
}
const hours = { open_time: new Date(), close_time: new Date() }
const slots = {
  screen: 'wysiwyg',
  duration: { value: 1.5, label: '1.5 hrs' },
  data: {
    listOpenDays: [{ id: 1, slot: ['10', ''].map((quota) => ({ day: 1, quota, ...hours })) }],
    limit_time: '1 days',
  },
}
const bankAccount = {
  account_id: 1,
  account_name: 'Bima Pratama',
  account_no: '1234567890',
  bank_name: 'BCA',
}
const withdrawPayload = { account_id: 1, amount: '150000', withdrawal_fee: 5000 }
const organizer = { merchantInfo: { bussiness_id: 1 } }
const ticket = {
  data: {
    experience_id: 101,
    slot_id,
    book_date,
    adult_participant: 1,
    child_participant: 0,
    is_confirmation: 1,
  },
  quota: 9,
  minimalGuest: 1,
  maximalGuest: 9,
}
const promo = {
  payload: { bussiness_id: 1, subtotal: 300_000, convenience_fee: 5000, payment_code: 'gopay' },
  dataParent: ticket.data,
}
const coffeeDiscount = discounts.list.find((each) => each.experience_id === 401)?.rule_id
/** A voucher of a business with every field filled in. */
const coffeeVoucher = {
  rule_id: 904,
  name: 'Coffee season on the farm',
  coupon_code: 'NGOPI15',
  uses_limit: 50,
  discount_type: 'Percent',
  discount_amount: 15,
  maximum_discount: 40_000,
  minimum_purchase: 200_000,
  payment_method: [{ payment_code: 'bca_va', name: 'BCA Virtual Account' }],
  from_date: '2030-01-01T08:00:00.000Z',
  to_date: '2030-02-01T08:00:00.000Z',
  status: 'Active',
}
/** A booked slot whose guests have got a broadcast message. */
const { experience_id, date, slot_id: slotId } = bookings()[0]!
const toldSlot = { experienceId: experience_id, bookDate: date, slotId }

/** The action that loads an order of the first account with this status. */
const order = (status: string) => {
  const { booking_id } = bookings().find((each) => each.user_id === 1 && each.status === status)!
  return { type: 'GET_BOOKING_RESULT', payload: { booking_id } }
}
/** A confirmed booking at the second account's business. */
const visit = bookings().find((each) => each.experience_id === 402 && each.status === 'confirmed')!
const visited = {
  experience_id: 402,
  name: 'A Morning With The Tea Pickers Of Rancabali',
  type: 'offline',
  language: ['English'],
  duration_format: '4 hours',
}
const bookedTime = { open_time: '06:30', close_time: '10:30', timezone: 'WIB', total_booked: 2, quota: 10 }
const newTime = { newBookDate: '2030-01-01', openTime: '06:30', closeTime: '10:30', timezone: 'WIB' }
const parts = { agenda: [{ experience_id: 402, slot_id: [visit.slot_id] }] }

const facility = [
  { group_name: 'Clean toilets', icon: 'amenities/toilet.webp', amenities: [{ name: 'Soap' }] },
]
const similar = {
  place_id: 1001,
  name: 'Pura Tanah Lot',
  address: 'Beraban',
  image: 'places/sea-temple.webp',
}
const phone = { phone_number: '6281234567801' }

const attachment = { file: 'experiences/rafting.webp', image_source: 'kelvaro' }
const terms = {
  minimum_age: '12',
  maximum_age: '',
  special_requirements: 'Bring a hat',
  use_cancellation_policy: 1,
  cancellation_terms: [{ limit: '1 weeks', percent: '100' }],
  max_reschedule_time: '5 hari sebelum',
  reschedule_fee: '150000',
  reschedule_policy: 1,
  rescheduleLimitName: '5 hari sebelum',
}

export const table: [route: RouteKey, params?: object, as?: string, before?: object][] = [
  ['HOME'],
  ['ONBOARDING'],
  ['MOOD', { from: 'home' }],
  ['LOGIN'],
  ['REGISTER_STEP_1', { from: 'register' }],
  ['REGISTER_STEP_2', { from: 'register' }],
  ['REGISTER_STEP_3', { from: 'register', ...phone }],
  ['FORGOT_PASSWORD_STEP_3', { from: 'deeplink' }],
  ['REGISTER_SUCCESS', { from: 'register' }],
  ['USER_CONTACT_US'],
  ['STEP_SUCCESS_REACTIVATE'],
  ['MODAL_REFERRAL_VOUCHER_REGIS'],
  ['DOVUZEZEZ_DETAIL_EXPERIENCE', { experience_id: 101 }],
  ['CALENDAR_LIST', { from: 'home' }],
  ['LIST_BOOKING_EXPERIENCE', { experience_id: 101, from: 'detail' }],
  ['EXPERIENCE_HOME_SEARCH', { popular: 1 }],
  ['SEARCH_EXPERIENCE_FILTER', { param: {} }],
  ['ALL_CATEGORIES'],
  ['EXPLORE_AREA'],
  ['SEARCH_EXPERIENCE'],
  ['FILTER_SEARCH_EXPERIENCE', { filter: {} }],
  ['LIST_REVIEW_EXPERIENCE', { experience_id: 101 }],
  ['ALL_REVIEW_EXPERIENCE', { experience_id: 101 }],
  ['DETAIL_REVIEW_EXPERIENCE', { data: review }],
  ['MERCHANT_DETAIL', organizer],
  ['MERCHANT_EXPERIENCE', organizer],
  ['MERCHANT_EXPERIENCE_FILTER', { param: { minPrice: 0, maxPrice: 0 } }],
  ['RATING_AND_REVIEW_MERCHANT', { bussiness_id: 1 }],
  ['IMAGE_DETAIL', { files: 'organisers/dapur-nusantara.webp', caption: 'The kitchen' }],
  ['OPEN_PDF', { pdfFile: 'documents/certificate.pdf' }],
  ['REVIEW_IMAGE_LIST', { files: [{ type: 'image', file: 'organisers/dapur-nusantara.webp' }], name: 'Ayu' }],
  ['VIDEO_PLAYER', { uri: { uri: 'reviews/film.mp4' } }],
  ['REVIEW_IMAGE', { files: 'places/bali-beach.webp', image_source: 'kelvaro' }],
  ['ALL_REVIEW', { place_id: 1001 }],
  ['REVIEW_FILTER'],
  ['REVIEW_DETAIL', { review_id: 1001001, data: { review_id: 1001001 } }],
  ['WRITE_REVIEW', { place_id: 1001 }, 'ayu'],
  ['RATING', undefined, 'ayu'],
  ['LIST_LIVE_MOMENT', { place_id: 1001 }],
  ['INSIDER_TIPS', { place_id: 1001 }],
  ['DETAIL_INSIDER_TIPS', { review_id: 1001501 }],
  ['CREATE_TIPS', { place_id: 1001 }, 'ayu'],
  ['PROFILE_CONTRIBUTION', undefined, 'ayu'],
  ['PROFILE_PHOTO_COLLECTION', undefined, 'ayu'],
  ['REQUEST_LIVE_MOMENT', { live_moment_id: 1, place_id: 1001 }, 'ayu'],
  ['REQUEST_LIVE_MOMENT_RATING', undefined, 'ayu'],
  ['ADD_PLACE', undefined, 'ayu'],
  ['SIMILAR_LOCATION', { data: { data: [similar] } }, 'ayu'],
  ['RATING_AND_REVIEW', { screen: 'similar', data: similar }, 'ayu'],
  ['LIST_AMANITIES', undefined, 'ayu'],
  ['THANK_YOU_PLACE', { data: { place_id: 1001 } }, 'ayu'],
  ['THANK_YOU_REVIEW', undefined, 'ayu'],
  ['LIST_CATEGORY', {}],
  ['ADD_PIN_POINT', { address: 'Pura Tanah Lot' }],
  ['ADD_POPULAR_HOURS', {}],
  // This is the tab "Destination". The route DESTINATION, in the next row, is the older home.
  ['MAIN', { screen: name.DESTINATION }],
  ['DESTINATION'],
  ['MODAL_BANNER_EXPERIENCE'],
  ['STORY_SUIT'],
  ['LIST_HIDDEN_GEM'],
  ['SEARCH', { screen: '' }],
  ['FILTER_SEARCH'],
  ['THIS_OR_THAT', { data: { mood_id: 1, mood_name: 'Happy' } }],
  ['ACTIVE_LOCATION'],
  ['SUCCESS_SUIT'],
  ['LIST_SUIT', { screen: '' }],
  ['MODAL_GUIDE_SUIT'],
  ['DETAIL_SUIT', { place_id: 1001 }],
  ['MODAL_CHOOSE_DAYS', { selectedDay: { id: 1, name: 'Monday' } }],
  ['MODAL_CHOOSE_TIMES', { selectedTime: { id: 1, name: '00.00 - 02.00' } }],
  ['DESTINATION_FACILITIES', { facility }],
  ['SUCCESS_SUBMIT_SUGGEST_EDIT'],
  ['MODAL_LEARN_MORE_CHSE'],
  ['MODAL_LEARN_MORE_CROWD_INFO'],
  ['MODAL_LEARN_MORE_LIVE_MOMENT'],
  ['MYTICKET_DASHBOARD', undefined, 'ayu'],
  ['MYTICKET_LIST', { statusCode: 'all', statusText: 'All status' }, 'ayu'],
  ['TICKET_DETAIL', { bookingId: 7001 }, 'ayu'],
  ['BROADCAST_TICKET_LIST', toldSlot, 'ayu'],
  ['BROADCAST_TICKET_DETAIL', { broadcastId: 1 }, 'ayu'],
  ['BROADCAST_DETAIL', { broadcastId: 1 }, 'ayu'],
  ['REVIEW_EXPERIENCE', { bookingId: 7006, experienceId: 301 }, 'ayu'],
  ['WISHLIST_NEW', undefined, 'ayu'],
  ['WISHLIST_BY_CITY', { from: 'by_city', city_id: 1, title: 'Bali' }, 'ayu'],
  ['WISHLIST_BY_MY_COLLECTION', { collection_id: 2 }, 'ayu'],
  ['WISHLIST_BY_MY_COLLECTION_COPY', { collection_id: 4, is_copy: 1 }, 'ayu'],
  ['ORDER_CONFIRMATION', ticket, 'ayu'],
  ['PAYMENT_METHOD', { payload: ticket.data, isReschedule: false }, 'ayu'],
  ['EDIT_CUSTOMER_DATA', {}, 'ayu'],
  ['STEP_VALIDATION_PASSWORD', {}, 'ayu'],
  ['WAITING_PAYMENT', {}, 'ayu', order('pending_payment')],
  ['PAYMENT_WEBVIEW', { from: 'continue_payment' }, 'ayu'],
  ['SUCCESS_PAYMENT', {}, 'ayu', order('complete_payment')],
  ['FAILED_PAYMENT', {}, 'ayu', order('cancel')],
  ['MYPROFILE', undefined, 'ayu'],
  ['PERSONAL_INFO', { from: 'profile' }, 'ayu'],
  ['OTP_EMAIL_VERIFICATION', { from: 'profile', email: 'ayu@example.com' }, 'ayu'],
  ['PROFILE_SECURITY', undefined, 'ayu'],
  ['PROFILE_NOTIFICATION', undefined, 'ayu'],
  ['PROFILE_LANGUAGES', undefined, 'ayu'],
  ['PROFILE_BADGE', undefined, 'ayu'],
  ['INVITE_FRIENDS', undefined, 'ayu'],
  ['PROCEDURE_REFERRAL', undefined, 'ayu'],
  ['NOTIFICATION', undefined, 'ayu'],
  ['CONTACT_US', undefined, 'ayu'],
  ['GIVE_US_FEEDBACK', undefined, 'ayu'],
  ['HELP_SERVICE', { service_id: 1, role: 'dovuzezez' }, 'ayu'],
  ['CONTACT_KELVARO_CS', { service_id: 2 }, 'bima'],
  ['COMPLAINT_LIST', undefined, 'ayu'],
  ['ORDER_COMPLAINT', { statusCode: 'all', statusText: 'All status' }, 'ayu'],
  ['CREATE_COMPLAINT', undefined, 'ayu'],
  ['COMPLAINT_EXPERIENCE', undefined, 'ayu'],
  ['COMPLAINT_STATUS', { complain_id: 2 }, 'ayu'],
  [
    'COMPLAINT_CONTACT_HELP',
    { complain_id: 2 },
    'ayu',
    { type: 'GET_STATUS_COMPLAINT_DETAIL', payload: { complain_id: 2 } },
  ],
  ['COMPLAINT_IMAGE', { files: attachment, image_source: 'kelvaro' }, 'ayu'],
  ['TNC', { url: '/api/pages/terms/en' }, 'ayu'],
  ['PRIVACYPOLICY', { url: '/api/pages/privacy/en' }, 'ayu'],
  ['FAQ', { url: '/api/pages/faq/en' }, 'ayu'],
  ['MANAGE_BUSINESS', undefined, 'bima'],
  ['ORDER_LIST', { statusCode: 'all', statusText: 'All Status' }, 'bima'],
  ['ORDER_DETAIL', { orderId: 7003 }, 'bima'],
  ['COMPLAINT_DETAIL', { complaintId: 3 }, 'bima'],
  ['EXPERIENCE_STATISTIC', { experienceId: 401, experienceName: 'Coffee on the Farm' }, 'bima'],
  ['EXPERIENCE_DETAIL', undefined, 'bima'],
  ['PRICE_EXPERIENCE', {}, 'bima'],
  ['CHANGE_SLOT_PRICE', prices, 'bima'],
  ['SET_PRICE', { ...prices, type: 'group' }, 'bima'],
  ['MENU_EXPERIENCE', { experienceId: 401 }, 'bima'],
  ['AGENDA', undefined, 'bima'],
  ['MANAGE_URL', { data: { book_date: visit.date, experience: visited } }, 'bima'],
  ['LIST_SLOT_AGENDA', { slotList: [{ slot_id: 1, slot: 1, can_reschedule: true, ...bookedTime }] }, 'bima'],
  ['RESCHEDULE_EXPERIENCE', { experienceData: visited, ...newTime }, 'bima'],
  ['LIST_BROADCAST', undefined, 'bima'],
  ['DETAIL_BROADCAST', { broadcast_group: 4 }, 'bima'],
  ['BROADCAST_STEP_1', { screen: 'broadcast', broadcast_group: 4 }, 'bima'],
  ['BROADCAST_STEP_2', { data: parts, screen: 'create' }, 'bima'],
  ['SET_CLOSING_TIME', undefined, 'bima'],
  ['PROMO_MENU', undefined, 'bima'],
  ['DIRECT_DISCOUNT_LIST', undefined, 'bima'],
  [
    'CREATE_PROMO',
    { item: { rule_id: coffeeDiscount, experience: { experience_id: 401, name: 'Coffee on the Farm' } } },
    'bima',
  ],
  ['SET_DISCOUNT', { experience_id: 401 }, 'bima'],
  ['SELECT_TICKET', { tickets: [], availableTickets: ['individu', 'group', 'private_group'] }, 'bima'],
  ['SELECT_DAY_AND_SLOT', discountSlots, 'bima'],
  ['DISCOUNT_VOUCHER_LIST', undefined, 'bima'],
  ['CREATE_VOUCHER', { isEdit: true, data: coffeeVoucher }, 'bima'],
  ['ONBOARDING_BUSINESS', undefined, 'ayu'],
  ['ONBOARDING_PERSONAL_BUSINESS', undefined, 'ayu'],
  ['PERSONAL_BUSINESS_ACCOUNT_STEP_1', undefined, 'ayu'],
  ['PERSONAL_BUSINESS_ACCOUNT_STEP_2', undefined, 'ayu'],
  ['PERSONAL_BUSINESS_ACCOUNT_STEP_3', undefined, 'ayu'],
  ['BUSINESS_SETTING', undefined, 'bima'],
  ['EDIT_OWNER_DATA', undefined, 'bima'],
  ['BANK_ACCOUNT_SETTING', undefined, 'bima'],
  ['EDIT_BANK_ACCOUNT', { accountId: 1 }, 'bima'],
  ['EDIT_BUSINESS_INFORMATION', undefined, 'bima'],
  ['GOOGLE_SIGN_IN', { title: 'Google Sign-In' }, 'bima'],
  ['OTP_BUSINESS_MERCHANT', { ownerPhone: '6281234567802', action: 'bussiness_old' }, 'bima'],
  ['CHANGE_BUSINESS_PHONE_NUMBER', undefined, 'bima'],
  ['MY_VOUCHER', undefined, 'ayu'],
  ['VOUCHER_DETAIL', { coupon_id: 1 }, 'ayu'],
  ['PROMO_LIST_BOOKING', promo, 'ayu'],
  ['PROMO_LIST_MERCHANT', undefined, 'ayu'],
  ['SELECT_EXPERIENCE', {}, 'bima'],
  ['SELECT_PAYMENT_METHOD', {}, 'bima'],
  ['CHOOSE_TYPE_EXPERIENCE', undefined, 'bima'],
  ['CHOOSE_THEME_EXPERIENCE', { type: 'offline' }, 'bima'],
  [
    'CHOOSE_DETAIL_THEME_EXPERIENCE',
    { type: 'offline', id: 'other', theme_name: 'Other', datas: {} },
    'bima',
  ],
  ['WYSIWYG_EXPERIENCE', { type: 'online', theme_id: [], theme_id_parent: 1 }, 'bima'],
  ['DETAIL_EXPERIENCE', { screen: 'edit', experienceId: 402 }, 'bima'],
  ['BOOKING_SLOT_EXPERIENCE', slots, 'bima'],
  [
    'SUMMARY_EXPERIENCE',
    { data: { type: 'online', name: 'Rafting', file: [], reguler_price_adult: '1500' } },
    'bima',
  ],
  ['OTP_EXPERIENCE', { data: {} }, 'bima'],
  ['SUCCESS_EXPERIENCE_LIST', undefined, 'bima'],
  ['TNC_WEB_EXPERIENCE', undefined, 'bima'],
  ['TNC_EXPERIENCE', { data: terms }, 'bima'],
  ['TERM_AND_CANCELLATION', undefined, 'bima'],
  ['LIST_EXPERIENCE', undefined, 'bima'],
  ['BALANCE_HISTORY', undefined, 'bima'],
  ['BALANCE_HISTORY_DETAIL', { balanceId: 1 }, 'bima'],
  ['WITHDRAW_BANK_LIST', undefined, 'bima'],
  ['ADD_NEW_BANK_ACCOUNT', undefined, 'bima'],
  ['WITHDRAW_BALANCE', { bankAccount }, 'bima'],
  ['OTP_WITHDRAW', { withdrawPayload, bankAccount }, 'bima'],
  ['SUCCESS_WITHDRAW', withdrawPayload, 'bima'],
  ['FAILED_WITHDRAW', { withdrawData: { ...withdrawPayload, ...bankAccount } }, 'bima'],
]
