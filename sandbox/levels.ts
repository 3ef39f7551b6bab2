import type { Words } from './format.ts'

/** What travellers reach with so many contributions. */
export const levels: [points: number, title: Words][] = [
  [0, ['No badge yet', 'Belum ada Badge']],
  [10, ['Adventurer', 'Adventurer']],
  [25, ['Explorer', 'Explorer']],
  [50, ['Super Explorer', 'Super Explorer']],
]
export const levelOf = (contribution: number) => levels.findLastIndex(([points]) => contribution >= points)

/** An author's count, with the badge that it has brought. */
export function standingOf(user_contribution: number) {
  const level = levelOf(user_contribution)
  return { user_contribution, user_badge_s3: level ? `badges/${level}.webp` : '' }
}
