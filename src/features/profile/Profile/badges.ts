import {
  IcBadgeAdventurer,
  IcBadgeAdventurerActive,
  IcBadgeExplorerActive,
  IcBadgeSuperExplorerActive,
} from '@/asset/icons/people'

/** The badge that this many contributions have earned. */
export function earnedBadge(contributions: number) {
  if (contributions >= 50) return IcBadgeSuperExplorerActive
  if (contributions >= 25) return IcBadgeExplorerActive
  return contributions >= 10 ? IcBadgeAdventurerActive : undefined
}

/** The earned badge; before the first one, that is shown in grey. */
export const shownBadge = (contributions: number) => earnedBadge(contributions) ?? IcBadgeAdventurer
