import type { InsiderTipRecord, ReviewRecord } from '../../src/features/contribution/records.ts'
import { accounts } from '../accounts.ts'
import type { Ask } from '../api.ts'
import { findPlace, type Place } from '../destination/destinations.ts'
import { dateText, say, seededRandom } from '../format.ts'
import { standingOf } from '../levels.ts'
import { healthMeasures } from '../seed/opinions.ts'
import { travellers } from '../seed/reviews.ts'
import { now } from '../world.ts'
import { contributionsOf } from './counts.ts'
import { type Review, ratingOf, type Tip } from './store.ts'

/** Some places that few people know come from an outside directory, with their reviews. */
export const sourceOf = ({ place_id, fame = 1 }: Place) =>
  place_id % 4 === 0 && fame === 1 ? 'foursquare' : 'kelvaro'

export function authorOf({ by }: Review | Tip) {
  if ('traveller' in by) {
    const [user_name, face] = travellers[by.traveller]!
    const user_contribution = Math.floor(seededRandom(by.traveller) * 60)
    return { user_name, user_avatar: face ? `people/${face}.webp` : '', ...standingOf(user_contribution) }
  }
  const { name, avatar } = accounts.list.find(({ user_id }) => user_id === by.user_id)!
  return { user_name: name, user_avatar: avatar, ...standingOf(contributionsOf(by)) }
}

/** How long ago something was written; after a day, the date. */
export function since(created: number, { lang }: Ask) {
  const minutes = Math.floor((now() - created) / 60_000)
  if (minutes < 2) return say(lang, ['Just now', 'Baru saja'])
  if (minutes < 60) return say(lang, [`${minutes} minutes ago`, `${minutes} menit lalu`])
  const hours = Math.floor(minutes / 60)
  if (hours < 24) return say(lang, [hours === 1 ? '1 hour ago' : `${hours} hours ago`, `${hours} jam lalu`])
  return dateText(created, lang, 'D MMM YYYY')
}

const common = (written: Review | Tip, ask: Ask) => ({
  ...authorOf(written),
  review_id: written.id,
  place_name: findPlace(written.place_id).name,
  created_at_formatted: since(written.created, ask),
  is_enable_report: written.reported_by.includes(ask.session.user_id ?? 0) ? (0 as const) : (1 as const),
})

export const measureList = ({ lang, address }: Ask) =>
  Object.entries(healthMeasures).map(([key, words], i) => {
    const icon_s3 = `amenities/${key}.webp`
    return { amenities_id: i + 1, label: say(lang, words), icon: address(icon_s3), icon_s3 }
  })

export function reviewRecord(review: Review, ask: Ask): ReviewRecord {
  const source = sourceOf(findPlace(review.place_id))
  const file = (key: string) => (source === 'foursquare' ? ask.address(key) : key)
  return {
    ...common(review, ask),
    avg_rating: ratingOf(review),
    text: say(ask.lang, review.text),
    chse: measureList(ask).filter((_, i) => review.measures.includes(i)),
    files: review.files.map((each) => ({
      ...each,
      file: file(each.file),
      thumbnail: each.thumbnail && file(each.thumbnail),
    })),
    source,
  }
}

export const tipRecord = (tip: Tip, ask: Ask): InsiderTipRecord => ({
  ...common(tip, ask),
  tips_id: tip.id,
  title: say(ask.lang, tip.title),
  content: say(ask.lang, tip.content),
  like_count: tip.likes + tip.liked_by.length,
  is_liked: tip.liked_by.includes(ask.session.user_id ?? 0),
  is_trending: tip.likes + tip.liked_by.length >= 20,
  files: tip.files,
  source: 'kelvaro',
})
