import type { ReviewFile } from '../../src/features/contribution/records.ts'
import { destinations, findPlace, type Place } from '../destination/destinations.ts'
import { seededRandom, shuffled, type Words } from '../format.ts'
import { refuse } from '../refusal.ts'
import {
  anywhere,
  healthMeasures,
  opinions,
  ratingCategories,
  tipsAnywhere,
  written,
} from '../seed/opinions.ts'
import { travellers } from '../seed/reviews.ts'
import { now, seeded } from '../world.ts'

interface Written {
  /** The place's id and three more digits: those of tips begin at 501. */
  id: number
  place_id: number
  /** An account, or the position of a traveller in the seed's list. */
  by: { user_id: number } | { traveller: number }
  /** Milliseconds. */
  created: number
  files: ReviewFile[]
  reported_by: number[]
}

/** A review, a live moment, or both at once. */
export interface Review extends Written {
  /** 1 to 5 stars for each category; empty when it is only a live moment. */
  ratings: number[]
  text: Words
  isCrowded: boolean
  /** Positions in the table of health measures. */
  measures: number[]
  isMoment?: boolean
}

export interface Tip extends Written {
  title: Words
  content: Words
  likes: number
  liked_by: number[]
}

const hour = 3_600_000
const film: ReviewFile = { type: 'video', file: 'reviews/film.mp4', thumbnail: 'places/bali-beach.webp' }
const picture = (file: string): ReviewFile => ({ type: 'image', file, thumbnail: file })
/** Accounts that have written about the place come first. */
function authors(place_id: number, kind: 'reviews' | 'tips' | 'moments') {
  const members = Object.entries(written).filter(([, all]) => all[kind].includes(place_id))
  const people = travellers.map((_, traveller) => ({ traveller }))
  const list: Written['by'][] = members.map(([id]) => ({ user_id: Number(id) }))
  return { members: list.length, list: [...list, ...shuffled(people, place_id)] }
}

function entry(
  { place_id, pictures, kind }: Place,
  by: Written['by'],
  n: number,
  hours: number,
  chances = 1,
) {
  const luck = seededRandom(place_id * 31 + n)
  const isSeen = luck < chances || 'user_id' in by
  const photos = pictures.slice(n % pictures.length).slice(0, 1 + Math.floor(luck * 20))
  const films = kind === 'beach' && n < 100 && n % 4 === 0 ? [film] : []
  return {
    id: place_id * 1000 + n,
    place_id,
    by,
    created: now() - hours * hour,
    files: [...films, ...(isSeen ? photos.map(picture) : [])],
    reported_by: [],
  }
}

function seededReviews(place: Place): Review[] {
  const { place_id, kind, fame = 1 } = place
  const { members, list } = authors(place_id, 'reviews')
  const [least, span] = [
    [-2, 14],
    [8, 20],
    [24, 36],
  ][fame - 1] as [number, number]
  const count = Math.max(members, Math.floor(least + seededRandom(place_id * 7) * span))
  // Some places have only good reviews.
  const isLoved = seededRandom(place_id * 5) > 0.5
  const texts = shuffled([...opinions[kind].reviews, ...anywhere], place_id).filter(
    ([rating]) => !isLoved || rating > 3,
  )
  return Array.from({ length: count }, (_, i) => {
    const luck = seededRandom(place_id * 17 + i)
    const [rating, ...text] = (i % 3 < 2 && texts.shift()) || [isLoved ? 5 : 4, '', '']
    return {
      ...entry(place, list[i % list.length]!, i + 1, 9 + i * 150 + luck * 90, 0.35),
      ratings: ratingCategories.map((_, j) => {
        const turn = seededRandom(place_id + i * 5 + j)
        return Math.min(5, Math.max(1, rating + (turn < 0.2 ? -1 : turn > 0.7 ? 1 : 0)))
      }),
      text,
      isCrowded: luck > 0.6,
      measures: Object.keys(healthMeasures).flatMap((_, j) =>
        seededRandom(place_id + i + j) < 0.3 ? [j] : [],
      ),
    }
  })
}

function seededMoments(place: Place): Review[] {
  const { members, list } = authors(place.place_id, 'moments')
  const luck = seededRandom(place.place_id * 19)
  return Array.from({ length: Math.max(members, Math.floor(luck * 2 * (place.fame ?? 1))) }, (_, i) => ({
    ...entry(place, list[i]!, 101 + i, (luck > 0.8 ? 0.4 : 3) + i * 26),
    ratings: [],
    text: ['', ''],
    isCrowded: seededRandom(place.place_id + i) > 0.5,
    measures: [],
    isMoment: true,
  }))
}

function seededTips(place: Place): Tip[] {
  const { place_id, kind, fame = 1 } = place
  const { members, list } = authors(place_id, 'tips')
  const texts = [
    ...shuffled(opinions[kind].tips, place_id),
    ...(fame > 1 ? shuffled(tipsAnywhere, place_id) : []),
  ]
  const count = Math.max(members, Math.floor((0.3 + seededRandom(place_id * 23) * fame * 0.5) * texts.length))
  return texts.slice(0, count).map((tip, i) => ({
    ...entry(place, list[i]!, 501 + i, 30 + i * 400, 0.4),
    ...tip,
    likes: Math.floor(seededRandom(place_id + i * 3) * fame * 14),
    liked_by: [],
  }))
}

interface Opinions {
  /** The newest first, live moments among them. */
  reviews: Review[]
  tips: Tip[]
}

const state = seeded(() => ({ places: {} as Record<number, Opinions> }))

/** The reviews and tips of a place. They are made when they are first needed, to save time in tests. */
export const opinionsOf = (place: Place): Opinions =>
  (state.places[place.place_id] ??= {
    reviews: [...seededReviews(place), ...seededMoments(place)].sort((a, b) => b.created - a.created),
    tips: seededTips(place),
  })

export const reviewsOf = (place: Place) => opinionsOf(place).reviews.filter(({ ratings }) => ratings.length)
/** Live moments without a picture are left out: they have nothing to show. */
export const momentsOf = (place: Place) =>
  opinionsOf(place).reviews.filter(({ isMoment, files }) => isMoment && files.length)

/** A place that a traveller adds begins without reviews and tips. */
export function openPlace({ place_id }: Place) {
  state.places[place_id] = { reviews: [], tips: [] }
}

const placeOf = (id: number) => findPlace(Math.floor(id / 1000))
const gone = () => refuse(['This no longer exists', 'Ini sudah tidak ada'])

export const findReview = (id: number | string) =>
  opinionsOf(placeOf(Number(id))).reviews.find((each) => each.id === Number(id)) ?? gone()
export const findTip = (id: number | string) =>
  opinionsOf(placeOf(Number(id))).tips.find((each) => each.id === Number(id)) ?? gone()

type New<T extends Written> = Omit<T, 'id' | 'place_id' | 'by' | 'created' | 'reported_by'>

const begun = (list: Written[], place_id: number, first: number, user_id: number) => ({
  id: Math.max(place_id * 1000 + first, ...list.map(({ id }) => id)) + 1,
  place_id,
  by: { user_id },
  created: now(),
  reported_by: [],
})

export function addReview(place: Place, user_id: number, review: New<Review>) {
  const { reviews } = opinionsOf(place)
  const added: Review = { ...review, ...begun(reviews, place.place_id, 0, user_id) }
  reviews.unshift(added)
  return added
}

export function addTip(place: Place, user_id: number, tip: New<Tip>) {
  const { tips } = opinionsOf(place)
  tips.unshift({ ...tip, ...begun(tips, place.place_id, 500, user_id) })
}

export const isBy =
  (user_id: number) =>
  ({ by }: Written) =>
    'user_id' in by && by.user_id === user_id

/** All reviews and tips that an account has written about places. */
export function writtenBy(user_id: number) {
  const all = destinations.list.map(opinionsOf)
  return {
    reviews: all
      .flatMap(({ reviews }) => reviews.filter(isBy(user_id)))
      .sort((a, b) => b.created - a.created),
    tips: all.flatMap(({ tips }) => tips.filter(isBy(user_id))).sort((a, b) => b.created - a.created),
  }
}

const round = (value: number) => Math.round(value * 10) / 10
const mean = (values: number[]) => (values.length ? values.reduce((a, b) => a + b) / values.length : 0)

export const ratingOf = ({ ratings }: Review) => round(mean(ratings))

/** The average rating of a place, and how many reviews it has. */
export function opinionOf(place: Place) {
  const all = reviewsOf(place)
  return {
    average_rating_value: round(mean(all.map(({ ratings }) => mean(ratings)))),
    total_review: all.length,
  }
}

/** The average of each category. */
export const categoryRatings = (reviews: Review[]) =>
  ratingCategories.map((_, i) => round(mean(reviews.map(({ ratings }) => ratings[i]!))))
