import type { ExperienceListItem } from '../records'
import type { ExperienceCellProps } from './CardListExperienceCell'

/** Turns an experience from the server's lists into the props of its card. */
export const cellProps = (item: ExperienceListItem): ExperienceCellProps => ({
  id: item.experience_id,
  title: item.name,
  source: item.image,
  powerby: item.merchant?.name,
  online: item.type === 'online',
  price: item.price,
  strikePrice: item.discount_price,
  strikePriceFormat: item.discount_price_format,
  rating: item.rating,
  totalReview: item.total_review,
  distance: item.distance,
  cityName: item.city_name,
  wishlist: item.is_wishlist,
})
