import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { IcCrowd, IcPadat, IcQuite } from '@/asset/icons/people'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

function iconOf(word: string) {
  const { t } = translator
  if (word === t('crowd_densinty')) return IcPadat
  return word === t('crowd_quiet') ? IcQuite : IcCrowd
}

interface Props {
  /** The word for the crowd level, in Indonesian or English. */
  name?: string
  onPress?(): void
  textStyle?: StyleProp<TextStyle>
  viewStyle?: StyleProp<ViewStyle>
}

export function CrowdLevelCell({ name = 'Padat', onPress, textStyle, viewStyle }: Props) {
  const Icon = iconOf(name)
  const badge = (
    <View style={[tw`flex-row items-center gap-1 self-start rounded-4 bg-blue10 px-2.5 py-1`, viewStyle]}>
      <Icon width={16} height={16} />
      <Typography type="xSmall-Semibold" color="blue60" style={textStyle} numberOfLines={1}>
        {name}
      </Typography>
    </View>
  )
  return onPress ? (
    <TouchableOpacity hitSlop={6} onPress={onPress}>
      {badge}
    </TouchableOpacity>
  ) : (
    badge
  )
}
