import { type AreaKey, areas } from './catalogue.ts'
import { organiserId } from './organisers.ts'
import { refuse } from './refusal.ts'
import { type ExperienceSeed, experiences as seed } from './seed/experiences.ts'
import { seeded } from './world.ts'

export interface Offer extends ExperienceSeed {
  /** Those of the first area count from 101, those of the second from 201. */
  experience_id: number
  bussiness_id: number
  area: AreaKey
  type: 'online' | 'offline'
}

export const experiences = seeded(() => ({
  list: Object.keys(areas).flatMap((area, i) =>
    seed[area as AreaKey].map(
      (offer, j): Offer => ({
        ...offer,
        text: offer.text.replace(/\s+/g, ' '),
        experience_id: (i + 1) * 100 + j + 1,
        bussiness_id: organiserId(offer.by),
        area: area as AreaKey,
        type: offer.at?.lat === undefined ? 'online' : 'offline',
      }),
    ),
  ),
}))

export const findExperience = (id: number | string) =>
  experiences.list.find((each) => each.experience_id === Number(id)) ??
  refuse('This experience is no longer available')

export const cityOf = ({ at, area }: Offer) => at?.city ?? areas[area].name
export const shareLink = (id: number) =>
  `https://kelvaro.example/experience?entity=experience_detail&entity_id=${id}`

export interface Tier {
  tier_price_id: number
  from: number
  to: number
  price: number
}

/** The prices of a kind of group by the size of the party. */
export const tiersOf = ({ price, experience_id }: Offer, kind: 'group' | 'party') =>
  Object.entries(price[kind] ?? {}).map(([sizes, amount], i): Tier => {
    const [from = 1, to = from] = sizes.split('-').map(Number)
    return { tier_price_id: experience_id * 100 + (kind === 'group' ? 10 : 20) + i, from, to, price: amount }
  })

/** The price after the promotion, in whole thousands; 0 when there is none. */
export const discounted = ({ price: { discount } }: Offer, amount: number) =>
  discount ? Math.round((amount * (100 - discount)) / 100_000) * 1000 : 0

/** What one guest pays, or the smallest party where it is only sold to groups. */
export const startPrice = ({ price: { adult, group, party } }: Offer) =>
  adult ?? Math.min(...Object.values(group ?? party ?? {}))

export const fewestGuests = (offer: Offer) =>
  offer.rules?.minimum ??
  (offer.price.adult ? 1 : ([...tiersOf(offer, 'group'), ...tiersOf(offer, 'party')][0]?.from ?? 1))
