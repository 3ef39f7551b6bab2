import type { StyleProp, ViewStyle } from 'react-native'
import { IcReply } from '@/asset/icons/actions'
import { colors } from '@/theme'
import { CardAction } from './CardAction'

interface Props {
  onPressReply(): void
  style?: StyleProp<ViewStyle>
}

export const ReplyReviewCell = ({ onPressReply, style }: Props) => (
  <CardAction
    icon={<IcReply width={16} height={16} stroke={colors.black40} />}
    label="reply"
    onPress={onPressReply}
    style={style}
  />
)
