import { View } from 'react-native'
import {
  IcBadgeAdventurer,
  IcBadgeAdventurerActive,
  IcBadgeExplorer,
  IcBadgeExplorerActive,
  IcBadgeSuperExplorer,
  IcBadgeSuperExplorerActive,
} from '@/asset/icons/people'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

/** Each badge is shown in colour from its `level` on, before that in grey. */
const badges = [
  { level: 2, On: IcBadgeAdventurerActive, Off: IcBadgeAdventurer },
  { level: 3, On: IcBadgeExplorerActive, Off: IcBadgeExplorer },
  { level: 4, On: IcBadgeSuperExplorerActive, Off: IcBadgeSuperExplorer },
]

/** The text about the next badge, by level. The highest level has none. */
const next = {
  1: 'reach_10_contributions',
  2: 'contribute_more_to_get_next_level',
  3: 'contribute_more_advance',
} as const

interface Props {
  id?: number
  badgeLevel?: string
  currentContribute?: number
  maxContribute?: number
}

const percentOf = (current = 0, max = 0) => Math.min(100, (current / max) * 100 || 0)

export function BadgeCardPanel({ id = 4, badgeLevel, currentContribute = 0, maxContribute = 0 }: Props) {
  const level = id in next ? id : 4
  const percent = percentOf(currentContribute, maxContribute)
  return (
    <View>
      <View style={tw`rounded-4 bg-blue10 p-4`}>
        <Typography type="Heading3" role="heading" style="text-center">
          {badgeLevel}
        </Typography>
        <View aria-hidden style={tw`my-5 flex-row`}>
          {badges.map((badge) => {
            const Badge = level >= badge.level ? badge.On : badge.Off
            return (
              <View key={badge.level} style={tw`flex-1 items-center`}>
                <Badge width={72} height={72} />
              </View>
            )
          })}
        </View>
        <View
          accessible
          role="progressbar"
          accessibilityLabel={badgeLevel}
          aria-valuenow={Math.round(percent)}
          aria-valuemin={0}
          aria-valuemax={100}
          style={tw`h-[13px] overflow-hidden rounded-full bg-black20`}
        >
          <View style={[tw`h-full rounded-full bg-yellow50`, { width: `${percent}%` }]}>
            <View style={[tw`ml-1.5 mt-1 h-[3px] rounded-full bg-yellow30`, shineOf(percent)]} />
          </View>
        </View>
        <View style={tw`mt-2 flex-row justify-end`}>
          <Typography type="Small-Semibold">{currentContribute}</Typography>
          <Typography type="Small-Regular">{`/${maxContribute}`}</Typography>
        </View>
      </View>
      <Typography type="Small-Regular" color="black50" style="text-center" containerStyle="mt-4">
        {translator.t(
          level in next ? next[level as keyof typeof next] : 'congrats_you_reached_highest_level',
        )}
      </Typography>
    </View>
  )
}

/** The width of the light stripe on the progress bar: a little less than that of the bar. */
const shineOf = (percent: number) => ({
  width: `${percent > 5 ? ((percent - 5) / percent) * 100 : 0}%` as const,
})
