import { joinedLines } from '../format.ts'
import { refuse } from '../refusal.ts'
import { type ExperienceSeed, type ExperienceStatus, experiences as seed } from '../seed/experiences.ts'
import { seeded } from '../world.ts'
import { type AreaKey, areas } from './catalogue.ts'
import { organiserId } from './organisers.ts'

/** What a business asks of guests who want to come at another time. */
interface MoveTerms {
  fee: number
  /** Until how many hours before the start guests can move. */
  hours: number
}

/** A time on a weekday, 0 for Sunday. It can have prices of its own. */
export interface Slot extends Pick<ExperienceSeed['price'], 'adult' | 'child' | 'group' | 'party'> {
  slot_id: number
  day: number
  /** Its number within the day, from 1. */
  slot: number
  open_time: string
  close_time: string
  quota: number
  /** Its business sells it no more, but guests may still come. */
  isRemoved?: true
}

/** Which kinds of tickets have their prices slot by slot. */
interface PerSlot {
  individu?: boolean
  group?: boolean
  private_group?: boolean
}

export interface Offer extends Omit<ExperienceSeed, 'when' | 'by'> {
  /** The first area's ids count from 101, the second's from 201. */
  experience_id: number
  bussiness_id: number
  area: AreaKey
  type: 'online' | 'offline'
  hours: number
  slots: Slot[]
  perSlot: PerSlot
  /** Adults and children have separate prices, even if both are the same now. */
  hasTwoPrices?: boolean
  /** Hours before its start at which a slot closes. */
  deadline?: number
  /** Hours before its start until which the business has to confirm who comes. */
  confirmation?: number
  moves?: MoveTerms
  status: ExperienceStatus
  /** Refund terms that the business has set itself: `percent` back until `hours` before the start. */
  refunds?: { hours: number; percent: number }[]
  /** All pictures, if the business has uploaded them itself. */
  photos?: string[]
}

function closing(start: string, hours: number) {
  const [hour = 0, minute = 0] = start.split(':').map(Number)
  const end = (hour + hours) * 60 + minute
  return [Math.floor(end / 60) % 24, end % 60].map((part) => String(part).padStart(2, '0')).join(':')
}

/** Slots at the same times every day. Their ids end with the weekday and the slot's number within it. */
const slotsOf = (experience_id: number, { times, hours, closed = [], quota }: ExperienceSeed['when']) =>
  [1, 2, 3, 4, 5, 6, 0]
    .filter((day) => !closed.includes(day))
    .flatMap((day) =>
      times.map((open_time, i): Slot => {
        const slot_id = experience_id * 100 + day * 10 + i + 1
        return { slot_id, day, slot: i + 1, open_time, close_time: closing(open_time, hours), quota }
      }),
    )

export const experiences = seeded(() => ({
  list: Object.keys(areas).flatMap((area, i) =>
    seed[area as AreaKey].map(({ when, by, ...offer }, j): Offer => {
      const experience_id = (i + 1) * 100 + j + 1
      return {
        ...offer,
        text: joinedLines(offer.text),
        experience_id,
        bussiness_id: organiserId(by),
        area: area as AreaKey,
        type: offer.at?.lat === undefined ? 'online' : 'offline',
        // Without a price of their own, children pay as much as adults.
        price: { ...offer.price, child: offer.price.child ?? offer.price.adult },
        hours: when.hours,
        slots: slotsOf(experience_id, when),
        perSlot: {},
        status: offer.status ?? 'Published',
      }
    }),
  ),
}))

export const findExperience = (id: number | string) =>
  experiences.list.find((each) => each.experience_id === Number(id)) ??
  refuse(['This experience is no longer available', 'Experience ini sudah tidak tersedia'])

export const isOnSale = ({ status }: Offer) => status === 'Published'
/** What travellers find. Tickets stay valid when their experience is not sold any more. */
export const onSale = () => experiences.list.filter(isOnSale)

export const slotsOn = ({ slots }: Offer, day: number) =>
  slots.filter((slot) => slot.day === day && !slot.isRemoved)

export const findSlot = ({ slots }: Offer, slot_id: number) =>
  slots.find((slot) => slot.slot_id === slot_id) ??
  refuse(['This time is no longer available', 'Jam ini sudah tidak tersedia'])

/** The experience with the prices of this slot. */
export function atSlot(offer: Offer, slot_id: number): Offer {
  const { price, perSlot } = offer
  const { adult, child, group, party } = findSlot(offer, slot_id)
  return {
    ...offer,
    price: {
      ...price,
      ...(perSlot.individu && { adult, child }),
      ...(perSlot.group && { group }),
      ...(perSlot.private_group && { party }),
    },
  }
}

/** Missing when bookings can't be moved: they only move to tickets that aren't for private groups. */
export const moveTermsOf = ({ rules, moves, price }: Offer): MoveTerms | undefined =>
  rules?.fixed || (price.adult ?? price.group) === undefined
    ? undefined
    : (moves ?? { fee: 15_000, hours: 48 })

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

export const fewestGuests = (offer: Offer) =>
  offer.rules?.minimum ??
  (offer.price.adult !== undefined
    ? 1
    : ([...tiersOf(offer, 'group'), ...tiersOf(offer, 'party')][0]?.from ?? 1))
