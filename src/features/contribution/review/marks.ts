import type { InsiderTipRecord } from '../records'

interface Entry {
  review_id: number
}

/** Marks the entry of a list as reported if it has this `review_id`; others stay as they are. */
export const reported = <Item extends Entry>(entry: Item, { review_id }: Entry): Item =>
  entry.review_id === review_id ? { ...entry, is_enable_report: 0 } : entry

/** Adds the user's like to the tip with this `review_id`, or removes it; others stay as they are. */
export const liked = <Tip extends InsiderTipRecord>(tip: Tip, { review_id }: Entry): Tip =>
  tip.review_id === review_id
    ? { ...tip, is_liked: !tip.is_liked, like_count: tip.like_count + (tip.is_liked ? -1 : 1) }
    : tip
