import type { Words } from './format.ts'

/** The badges, with the number of contributions that each one needs. */
export const levels: [points: number, title: Words][] = [
  [0, ['No badge yet', 'Belum ada Badge']],
  [10, ['Adventurer', 'Adventurer']],
  [25, ['Explorer', 'Explorer']],
  [50, ['Super Explorer', 'Super Explorer']],
]
export const levelOf = (contribution: number) => levels.findLastIndex(([points]) => contribution >= points)

/** How much an author has contributed, and the badge for it. */
export function standingOf(user_contribution: number) {
  const level = levelOf(user_contribution)
  return { user_contribution, user_badge_s3: level ? `badges/${level}.webp` : '' }
}
