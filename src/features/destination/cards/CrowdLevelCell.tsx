import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { IcCrowd, IcPadat, IcQuite } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { tw } from '../../../theme'
import { TouchableOpacity, Typography } from '../../../widgets'

interface Props {
  /** The word itself. */
  name?: string
  textStyle?: StyleProp<TextStyle>
  viewStyle?: StyleProp<ViewStyle>
  onPress?(): void
}

const iconOf = (word: string) => {
  if (word === translator.t('crowd_densinty')) return IcPadat
  return word === translator.t('crowd_quiet') ? IcQuite : IcCrowd
}

/** How crowded a place is. */
export function CrowdLevelCell({ name = 'Padat', textStyle, viewStyle, onPress }: Props) {
  const Icon = iconOf(name)
  const badge = (
    <View style={[tw`flex-row items-center gap-1.5`, viewStyle]}>
      <Icon width={16} height={16} />
      <Typography type="xSmall-Regular" style={textStyle}>
        {name}
      </Typography>
    </View>
  )
  return onPress ? <TouchableOpacity onPress={onPress}>{badge}</TouchableOpacity> : badge
}
