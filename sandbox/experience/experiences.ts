import { unfolded } from '../format.ts'
import { refuse } from '../refusal.ts'
import { type ExperienceSeed, type ExperienceStatus, experiences as seed } from '../seed/experiences.ts'
import { seeded } from '../world.ts'
import { type AreaKey, areas } from './catalogue.ts'
import { organiserId } from './organisers.ts'

/** What a business asks of guests who want to come at another time. */
interface MoveTerms {
  fee: number
  /** So many hours before the start they can still move. */
  hours: number
}

/** A time of a weekday, 0 for Sunday, with the prices that only it has. */
export interface Slot extends Pick<ExperienceSeed['price'], 'adult' | 'child' | 'group' | 'party'> {
  slot_id: number
  day: number
  /** Its number within the day, from 1. */
  slot: number
  open_time: string
  close_time: string
  quota: number
  /** Nobody can book it any more, but somebody may have. */
  isGone?: true
}

/** Which kinds of tickets have their prices slot by slot. */
interface PerSlot {
  individu?: boolean
  group?: boolean
  private_group?: boolean
}

export interface Offer extends Omit<ExperienceSeed, 'when' | 'by'> {
  /** Those of the first area count from 101, those of the second from 201. */
  experience_id: number
  bussiness_id: number
  area: AreaKey
  type: 'online' | 'offline'
  hours: number
  slots: Slot[]
  perSlot: PerSlot
  /** Adults and children pay the same by chance. */
  hasTwoPrices?: boolean
  /** Hours before its start at which a slot closes. */
  deadline?: number
  /** Hours before its start until which the business has to confirm who comes. */
  confirmation?: number
  moves?: MoveTerms
  status: ExperienceStatus
  /** Of a business's own making: what it gives back, and until how many hours before the start. */
  refunds?: { hours: number; percent: number }[]
  /** All its pictures, where they are not those of its place. */
  photos?: string[]
}

function closing(start: string, hours: number) {
  const [hour = 0, minute = 0] = start.split(':').map(Number)
  const end = (hour + hours) * 60 + minute
  return [Math.floor(end / 60) % 24, end % 60].map((part) => String(part).padStart(2, '0')).join(':')
}

/** The same times every day. The last digit of a slot's id is its place among them, the one before it the weekday. */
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
        text: unfolded(offer.text),
        experience_id,
        bussiness_id: organiserId(by),
        area: area as AreaKey,
        type: offer.at?.lat === undefined ? 'online' : 'offline',
        // Who has no price of their own for children takes that of adults.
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
/** What travellers find. Who has a ticket keeps it, whatever becomes of the experience. */
export const onSale = () => experiences.list.filter(isOnSale)

export const slotsOn = ({ slots }: Offer, day: number) =>
  slots.filter((slot) => slot.day === day && !slot.isGone)

export const findSlot = ({ slots }: Offer, slot_id: number) =>
  slots.find((slot) => slot.slot_id === slot_id) ??
  refuse(['This time is no longer available', 'Jam ini sudah tidak tersedia'])

/** The experience as that time sells it. */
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

/** Nothing where a booking cannot be moved: where only private groups come, there is no ticket to move to. */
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
