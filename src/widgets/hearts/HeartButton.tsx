import type { StyleProp, ViewStyle } from 'react-native'
import { IcHeart } from '@/asset/icons/tabs'
import { translator } from '@/i18n'
import { colors } from '@/theme'
import { RoundButton } from '../buttons/RoundButton'

interface Props {
  /** Of what it saves. */
  name: string | undefined
  isSaved: boolean
  onPress: () => void
  /** Where the touch area of 44 points stands; the button itself is smaller. */
  style?: StyleProp<ViewStyle>
}

export const HeartButton = ({ name = '', isSaved, onPress, style }: Props) => (
  <RoundButton
    icon={
      <IcHeart width={18} height={18} {...(isSaved ? { fill: colors.blue50 } : { stroke: colors.blue50 })} />
    }
    label={`${translator.t('wishlist')} ${name}`}
    isOn={isSaved}
    onPress={onPress}
    style={style}
  />
)
