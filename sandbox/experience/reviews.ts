import dayjs from 'dayjs'
import type { ReviewFile, ReviewList, ReviewRecord } from '../../src/features/contribution/records.ts'
import { type Account, accounts } from '../accounts.ts'
import { type Ask, on } from '../api.ts'
import { dateText, type Lang, pageOf, say, seededRandom, shuffled, typedText, type Words } from '../format.ts'
import { standingOf } from '../levels.ts'
import { refuse, textOf } from '../refusal.ts'
import { written } from '../seed/opinions.ts'
import { points, replies, reviews as seed, travellers } from '../seed/reviews.ts'
import { seeded } from '../world.ts'
import { areas } from './catalogue.ts'
import { experiences, findExperience, type Offer } from './experiences.ts'
import { businessOf, findOrganiser } from './organisers.ts'

interface Review {
  review_id: number
  experience_id: number
  bussiness_id: number
  /** Missing when a traveller of the seed wrote it. */
  user_id?: number
  name: string
  avatar: string
  contribution: number
  created: string
  rating: number
  /** The time that was booked. */
  slot: string
  text: Words
  /** Positions in the table of points. */
  points: number[]
  files: ReviewFile[]
  replies: { text: Words; created: string }[]
  reported_by: number[]
}

const day = (ago: number) => dayjs().subtract(ago, 'day').format('YYYY-MM-DD')
export const picturesOf = ({ picture, photos, area, type }: Offer) => {
  if (photos) return photos
  const places = type === 'offline' ? areas[area].places.map((place) => `places/${place}.webp`) : []
  return picture ? [...new Set([picture, ...places])] : []
}

/** The accounts that have reviewed the experience in the seed. */
const members = (experience_id: number) =>
  accounts.list
    .filter(({ user_id }) => written[user_id]?.experiences.includes(experience_id))
    .map(({ user_id, name, avatar }) => ({ user_id, name, avatar }))

/** Reviews of the seed, the newest first. Texts about the experience's themes come before general ones. */
function seededReviews(offer: Offer): Review[] {
  const {
    experience_id,
    bussiness_id,
    about,
    slots,
    reviews = Math.floor(seededRandom(offer.experience_id) * 18),
  } = offer
  const { thumbnail, photos } = findOrganiser(bussiness_id)
  const pictures = [...new Set([...picturesOf(offer), ...photos.map(({ file }) => file)])]
  const own = offer.type === 'online' ? seed['online-class'] : about.themes.flatMap((theme) => seed[theme])
  const general = offer.type === 'online' ? [] : seed.any
  const texts = [...shuffled(own, experience_id), ...shuffled(general, experience_id)].slice(0, reviews)
  const others = shuffled(travellers, experience_id)
    .map(([name, face]) => ({ name, avatar: face ? `people/${face}.webp` : '' }))
    .filter(({ avatar }) => avatar !== thumbnail)
  const people = [...members(experience_id), ...others]
  return texts.map(([rating, ...text], i) => {
    const review_id = experience_id * 100 + i
    const luck = seededRandom(review_id)
    const ago = 2 + Math.floor(i * 9 + luck * 8)
    const answer = replies[rating < 4 ? 2 : review_id % 2]!
    return {
      review_id,
      experience_id,
      bussiness_id,
      ...people[i % people.length]!,
      contribution: Math.floor(luck * 60),
      created: day(ago),
      rating,
      slot: slots[i % slots.length]?.open_time ?? '',
      text,
      points: shuffled(
        points.map((_, index) => index),
        review_id,
      ).slice(0, rating < 5 ? 0 : 2),
      files: luck > 0.7 ? pictures.map((file) => ({ type: 'image', file })) : [],
      replies: luck < 0.3 || rating < 4 ? [{ text: answer, created: day(ago - 1) }] : [],
      reported_by: [],
    }
  })
}

const reviews = seeded(() => ({ list: experiences.list.flatMap(seededReviews) }))

/** Adds a guest's review as the newest one. */
export function addReview(
  { experience_id, bussiness_id }: Offer,
  { user_id, name, avatar }: Account,
  review: Pick<Review, 'rating' | 'slot' | 'text' | 'points' | 'files'>,
) {
  reviews.list.unshift({
    ...review,
    review_id: Math.max(...reviews.list.map((each) => each.review_id)) + 1,
    experience_id,
    bussiness_id,
    user_id,
    name,
    avatar,
    contribution: 1,
    created: day(0),
    replies: [],
    reported_by: [],
  })
}

export const experienceReviewsBy = (user_id: number) =>
  reviews.list.filter((each) => each.user_id === user_id)

/** The average, with one decimal, and how many there are. */
export function ratingOf(field: 'experience_id' | 'bussiness_id', id: number) {
  const all = reviews.list.filter((each) => each[field] === id)
  const sum = all.reduce((total, { rating }) => total + rating, 0)
  return { rating: all.length ? Math.round((sum / all.length) * 10) / 10 : 0, total_review: all.length }
}

export const verdict = (rating: number, lang: Lang) => {
  if (rating >= 4.5) return say(lang, ['Excellent', 'Luar biasa'])
  if (rating >= 4) return say(lang, ['Very good', 'Sangat bagus'])
  return rating >= 3 ? say(lang, ['Good', 'Bagus']) : say(lang, ['Fair', 'Cukup'])
}

function recordOf(review: Review, user: Account | undefined, lang: Lang): ReviewRecord {
  const { name, area } = findExperience(review.experience_id)
  const created = dateText(review.created, lang)
  return {
    review_id: review.review_id,
    user_name: review.name,
    user_avatar: review.avatar,
    ...standingOf(review.contribution),
    created_at_formatted: created,
    created_at_format: created,
    rating: review.rating,
    slot: `${review.slot} ${areas[area].timezone}`,
    review: say(lang, review.text),
    files: review.files,
    point_reviews: review.points.map((index) => say(lang, points[index]!)),
    reply: review.replies.map((reply) => ({
      bussiness_name: findOrganiser(review.bussiness_id).name,
      created_at_format: dateText(reply.created, lang),
      review: say(lang, reply.text),
    })),
    is_enable_report: user && review.reported_by.includes(user.user_id) ? 0 : 1,
    can_reply: businessOf(user)?.bussiness_id === review.bussiness_id,
    experience_name: say(lang, name),
  }
}

interface Paged {
  page?: number
  limit?: number
}

function listOf(field: 'experience_id' | 'bussiness_id', id: number, { data, user, lang }: Ask): ReviewList {
  const all = reviews.list.filter((each) => each[field] === id)
  const newest = all.sort((a, b) => b.created.localeCompare(a.created))
  const { items, paging } = pageOf(newest, data)
  const { rating } = ratingOf(field, id)
  return {
    ...paging,
    reviews: items.map((each) => recordOf(each, user, lang)),
    rating,
    rating_text: rating ? verdict(rating, lang) : '',
  }
}

on<Paged & { experience_id: number }>('ReviewExperience', 'guest', (ask) =>
  listOf('experience_id', Number(ask.data.experience_id), ask),
)
on<Paged & { bussiness_id: number }>('GetReviewListMerchant', 'guest', (ask) =>
  listOf('bussiness_id', Number(ask.data.bussiness_id), ask),
)

export const findReview = (id: number | string) =>
  reviews.list.find((each) => each.review_id === Number(id)) ??
  refuse(['This review no longer exists', 'Ulasan ini sudah tidak ada'])

on<{ review_id: number }>('DetailReviewExperience', 'guest', ({ data, user, lang }) =>
  recordOf(findReview(data.review_id), user, lang),
)

on<{ review_id: string; review: string }>('ReplyReview', 'member', ({ data, user }) => {
  const review = findReview(data.review_id)
  if (businessOf(user)?.bussiness_id !== review.bussiness_id)
    refuse(['Only the organizer can reply', 'Hanya penyelenggara yang bisa membalas'])
  const text = textOf(data.review) || refuse(['Please write a reply', 'Tulis balasanmu dulu, ya'])
  review.replies.unshift({ text: typedText(text), created: day(0) })
})
