import { useState } from 'react'
import { View } from 'react-native'
import { IcChevronDown, IcChevronUp } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

const levels = [
  ['10+', 'the_adventurer'],
  ['25+', 'the_explorer'],
  ['50+', 'the_super_explorer'],
] as const

export function BadgeInfoPanel() {
  const [isExpanded, setExpanded] = useState(false)
  const { t, tCA } = translator
  const Chevron = isExpanded ? IcChevronUp : IcChevronDown
  return (
    <View style={tw`gap-3 rounded-4 bg-black10 p-4`}>
      <Typography type="Body-Semibold" role="heading">
        {t('dovuzezez_level')}
      </Typography>
      <Typography type="Small-Regular" color="black50">
        {t('by_helping_other_dovuzezez')}
      </Typography>
      {isExpanded &&
        levels.map(([from, name]) => (
          <View key={name} style={tw`flex-row gap-3`}>
            <Typography type="xSmall-Regular" containerStyle="w-[110px]">
              {`${from} ${tCA('contributions')}`}
            </Typography>
            <Typography type="xSmall-Semibold" containerStyle="flex-1">
              {tCA(name)}
            </Typography>
          </View>
        ))}
      <TouchableOpacity
        aria-expanded={isExpanded}
        boxProps={{ style: tw`min-h-11 flex-row items-center justify-center gap-1` }}
        onPress={() => setExpanded(!isExpanded)}
      >
        <Typography type="Small-Semibold" color="blue50">
          {t(isExpanded ? 'hide' : 'show_more')}
        </Typography>
        <Chevron width={20} height={20} />
      </TouchableOpacity>
    </View>
  )
}
