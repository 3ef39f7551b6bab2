/** The fields of answers that hold lists. An empty one may come as null, and is an empty list from there on. */
export const lists: ReadonlySet<string> = new Set(
  `agenda agendas amenities area avatars badges balances base_group_price base_private_group_price
  booking_items bookings broadcasts cancellation_terms cancellation_terms_detail categories certificates
  chat_list chse collections contributions coupons data_experience datas destinations disabled_days errors
  experience_ids experiences facilities files group group_price groups holidays images individu
  insider_tips kelvaro_today language live_moments mood notifications payment_methods photos places
  point_reviews points private_group private_group_price questions replies reply reported_by requirements
  review_list reviews slot_group slot_individu slot_private_group slot_time slots slots_experience
  surprise_me themes today_popular_hours tools vouchers wishlists`.split(/\s+/),
)
