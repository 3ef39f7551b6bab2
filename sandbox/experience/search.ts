import type {
  ExperienceList,
  ExperienceListItem,
  ExperienceSearchParams,
} from '../../src/features/experience/records.ts'
import { getDistanceLocation } from '../../src/utilities/places.ts'
import { type Ask, on } from '../api.ts'
import { pageOf, rupiah, say } from '../format.ts'
import { cheapest } from '../promotion/discounts.ts'
import { textOf } from '../refusal.ts'
import { isSaved } from '../saved.ts'
import { areaOf, areas, moodOf, themeNames, themeOf } from './catalogue.ts'
import { cityOf, type Offer, onSale, shareLink } from './experiences.ts'
import { findOrganiser } from './organisers.ts'
import { ratingOf } from './reviews.ts'
import { isListed } from './slots.ts'

/** Kilometres with one decimal, never 0: to the app that means unknown. */
function distanceTo({ at }: Offer, { position }: Ask['session']) {
  if (!position || at?.lat === undefined || at.lng === undefined) return
  const metres = getDistanceLocation(position.lat, position.lng, at.lat, at.lng)
  return Math.max(1, Math.round(metres / 100)) / 10
}

export function itemOf(offer: Offer, { session, user, lang }: Ask): ExperienceListItem {
  const { experience_id, name, type, bussiness_id } = offer
  const { price, discount_price } = cheapest(offer)
  const merchant = findOrganiser(bussiness_id)
  return {
    experience_id,
    name: say(lang, name),
    image: offer.picture ?? '',
    type,
    price,
    discount_price,
    // Without a space, like the regular price beside it on the app's cards.
    discount_price_format: rupiah(discount_price).replace(' ', ''),
    strike_price: discount_price,
    promo_percentage: discount_price && Math.round(100 - (discount_price / price) * 100),
    distance: distanceTo(offer, session),
    ...ratingOf('experience_id', experience_id),
    city_name: cityOf(offer),
    is_wishlist: isSaved(user, { kind: 'experience_id', id: experience_id }),
    merchant: { name: merchant.name, thumbnail: merchant.thumbnail },
    share_link: shareLink(experience_id),
  }
}

type Order = (a: ExperienceListItem, b: ExperienceListItem) => number
const toPay = (item: ExperienceListItem) => item.discount_price || item.price
const byName: Order = (a, b) => a.name.localeCompare(b.name)
const byRating: Order = (a, b) => b.rating - a.rating
const orders: Record<string, Order> = {
  name: byName,
  price: (a, b) => toPay(a) - toPay(b),
  nearby: (a, b) => (a.distance ?? 1e6) - (b.distance ?? 1e6),
  popular: (a, b) => b.total_review - a.total_review,
  rating: byRating,
  'rating,name': byRating,
}

/** "", 0 and "0" filter nothing. */
function matches(offer: Offer, data: ExperienceSearchParams) {
  const { type, query, theme_id, area_id, mood_id, bussiness_id, date } = data
  const themes = offer.about.themes
  const names = [...offer.name, ...(offer.alias ?? []), findOrganiser(offer.bussiness_id).name]
  const text = [...names, cityOf(offer), areas[offer.area].name, ...themeNames(themes)]
    .join('\n')
    .toLowerCase()
  return (
    (!type || offer.type === type) &&
    text.includes(textOf(query).toLowerCase()) &&
    (!Number(theme_id) || themes.includes(themeOf(theme_id)!)) &&
    (!Number(area_id) || offer.area === areaOf(area_id)) &&
    (!Number(mood_id) || offer.about.moods.includes(moodOf(mood_id)!)) &&
    (!Number(bussiness_id) || offer.bussiness_id === Number(bussiness_id)) &&
    (!date || isListed(offer, date))
  )
}

const isPopular = ({ rating, total_review }: ExperienceListItem) => rating >= 4.4 && total_review >= 12

on<ExperienceSearchParams>('GetExperienceList', 'guest', (ask): ExperienceList => {
  const { order, popular, from_price, to_price } = ask.data
  const found = onSale()
    .filter((offer) => matches(offer, ask.data))
    .map((offer) => itemOf(offer, ask))
    .filter((item) => !Number(popular) || isPopular(item))
    .filter((item) => toPay(item) >= Number(from_price ?? 0) && toPay(item) <= (Number(to_price) || 1e12))
    .sort(
      (a, b) => (orders[order ?? ''] ?? byName)(a, b) || byName(a, b) || a.experience_id - b.experience_id,
    )
  const { items, paging } = pageOf(found, ask.data)
  return { ...paging, experiences: items }
})
