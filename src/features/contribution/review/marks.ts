import type { InsiderTipRecord } from '../records'

interface Entry {
  review_id: number
}

/** Changes only the entry with this `review_id`. */
export const markReported = <Item extends Entry>(entry: Item, { review_id }: Entry): Item =>
  entry.review_id === review_id ? { ...entry, is_enable_report: 0 } : entry

/** Changes only the tip with this `review_id`. */
export const toggleLike = <Tip extends InsiderTipRecord>(tip: Tip, { review_id }: Entry): Tip =>
  tip.review_id === review_id
    ? { ...tip, is_liked: !tip.is_liked, like_count: tip.like_count + (tip.is_liked ? -1 : 1) }
    : tip
