import type { StyleProp, ViewStyle } from 'react-native'
import { IcHeart } from '@/asset/icons/tabs'
import { translator } from '@/i18n'
import { colors } from '@/theme'
import { RoundButton } from '../buttons/RoundButton'

interface Props {
  /** The name of the experience or place, for screen readers. */
  name: string | undefined
  isSaved: boolean
  onPress: () => void
  /** The position of the touch area of 44 points; the visible button is smaller. */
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
