import dayjs from 'dayjs'
import type {
  ReportReason,
  ReportReply,
  ReviewFile,
  ReviewList,
  ReviewRecord,
} from '../src/features/contribution/records.ts'
import type { Account } from './accounts.ts'
import { type Ask, on } from './api.ts'
import { areas } from './catalogue.ts'
import { experiences, findExperience, type Offer } from './experiences.ts'
import { chance, dateText, type Lang, pageOf, say } from './format.ts'
import { businessOf, findOrganiser } from './organisers.ts'
import { refuse, textOf } from './refusal.ts'
import { points, replies, reportReasons, reviews as seed, travellers } from './seed/reviews.ts'
import { seeded } from './world.ts'

interface Review {
  review_id: number
  experience_id: number
  bussiness_id: number
  name: string
  avatar: string
  contribution: number
  created: string
  rating: number
  /** The time that was booked. */
  slot: string
  text: string
  /** Places in the table of points. */
  points: number[]
  files: ReviewFile[]
  replies: { text: string; created: string }[]
  reported_by: number[]
}

const day = (ago: number) => dayjs().subtract(ago, 'day').format('YYYY-MM-DD')
const shuffled = <T>(list: T[], start: number) =>
  list
    .map((item, i) => ({ item, place: chance(start + i) }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item)

export const picturesOf = ({ picture, area, type }: Offer) => {
  const places = type === 'offline' ? areas[area].places.map((place) => `places/${place}.webp`) : []
  return picture ? [...new Set([picture, ...places])] : []
}

/** The newest first. What fits the experience best is read first. */
function seededReviews(offer: Offer): Review[] {
  const {
    experience_id,
    bussiness_id,
    about,
    when,
    reviews = Math.floor(chance(offer.experience_id) * 18),
  } = offer
  const { thumbnail, photos } = findOrganiser(bussiness_id)
  const pictures = [...new Set([...picturesOf(offer), ...photos.map(({ file }) => file)])]
  const own = offer.type === 'online' ? seed['online-class'] : about.themes.flatMap((theme) => seed[theme])
  const general = offer.type === 'online' ? [] : seed.any
  const texts = [...shuffled(own, experience_id), ...shuffled(general, experience_id)].slice(0, reviews)
  const people = shuffled(travellers, experience_id).filter(([, face]) => `people/${face}.webp` !== thumbnail)
  return texts.map(([rating, lang, text], i) => {
    const review_id = experience_id * 100 + i
    const luck = chance(review_id)
    const [name, face] = people[i % people.length]!
    const ago = 2 + Math.floor(i * 9 + luck * 8)
    const answer = replies[lang][rating < 4 ? 2 : review_id % 2]!
    return {
      review_id,
      experience_id,
      bussiness_id,
      name,
      avatar: face ? `people/${face}.webp` : '',
      contribution: Math.floor(luck * 60),
      created: day(ago),
      rating,
      slot: when.times[i % when.times.length]!,
      text,
      points: shuffled(
        points.map((_, place) => place),
        review_id,
      ).slice(0, Math.max(0, rating - 3)),
      files: luck > 0.7 ? pictures.map((file) => ({ type: 'image', file })) : [],
      replies: luck < 0.3 || rating < 4 ? [{ text: answer, created: day(ago - 1) }] : [],
      reported_by: [],
    }
  })
}

const reviews = seeded(() => ({ list: experiences.list.flatMap(seededReviews) }))

/** The newest one, written by a guest who was there. */
export function addReview(
  { experience_id, bussiness_id }: Offer,
  { name, avatar }: Account,
  review: Pick<Review, 'rating' | 'slot' | 'text' | 'points' | 'files'>,
) {
  reviews.list.unshift({
    ...review,
    review_id: Math.max(...reviews.list.map((each) => each.review_id)) + 1,
    experience_id,
    bussiness_id,
    name,
    avatar,
    contribution: 1,
    created: day(0),
    replies: [],
    reported_by: [],
  })
}

/** The average, with one decimal, and how many there are. */
export function ratingOf(field: 'experience_id' | 'bussiness_id', id: number) {
  const all = reviews.list.filter((each) => each[field] === id)
  const sum = all.reduce((total, { rating }) => total + rating, 0)
  return { rating: all.length ? Math.round((sum / all.length) * 10) / 10 : 0, total_review: all.length }
}

const verdict = (rating: number, lang: Lang) => {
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
    user_badge: '',
    user_badge_s3: '',
    user_contribution: review.contribution,
    created_at_formatted: created,
    created_at_format: created,
    rating: review.rating,
    slot: `${review.slot} ${areas[area].timezone}`,
    review: review.text,
    files: review.files,
    point_reviews: review.points.map((place) => say(lang, points[place]!)),
    reply: review.replies.map((reply) => ({
      bussiness_name: findOrganiser(review.bussiness_id).name,
      created_at_format: dateText(reply.created, lang),
      review: reply.text,
    })),
    is_enable_report: user && review.reported_by.includes(user.user_id) ? 0 : 1,
    can_reply: businessOf(user)?.bussiness_id === review.bussiness_id,
    experience_name: name,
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

const findReview = (id: number | string) =>
  reviews.list.find((each) => each.review_id === Number(id)) ?? refuse('This review no longer exists')

on<{ review_id: number }>('DetailReviewExperience', 'guest', ({ data, user, lang }) =>
  recordOf(findReview(data.review_id), user, lang),
)

on<{ review_id: string; review: string }>('ReplyReview', 'member', ({ data, user }) => {
  const review = findReview(data.review_id)
  if (businessOf(user)?.bussiness_id !== review.bussiness_id) refuse('Only the organizer can reply')
  const text = textOf(data.review) || refuse('Please write a reply')
  review.replies.unshift({ text, created: day(0) })
})

on('GetReportList', 'guest', ({ lang }): ReportReason[] =>
  reportReasons.map(({ text, input_type }, i) => ({ report_id: i + 1, text: say(lang, text), input_type })),
)

function report({
  data,
  user,
  lang,
}: Ask<{ report_id: number; review_id: number; val?: string }>): ReportReply {
  const reason = reportReasons[Number(data.report_id) - 1] ?? refuse('Please choose a reason')
  if (reason.input_type === 'Text' && !data.val) refuse('Please tell us what is wrong')
  findReview(data.review_id).reported_by.push(user.user_id)
  const title = say(lang, ['Thank you for your report', 'Terima kasih atas laporanmu'])
  const message = say(lang, [
    'We will look at this review within two days.',
    'Kami akan memeriksa ulasan ini dalam dua hari.',
  ])
  return { message: { title, message } }
}
on('ReportReviewExperience', 'member', report)
on('CreateReport', 'member', report)
