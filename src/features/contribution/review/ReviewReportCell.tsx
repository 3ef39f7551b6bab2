import type { StyleProp, ViewStyle } from 'react-native'
import { IcFlagReport } from '@/asset/icons/actions'
import { colors } from '@/theme'
import { CardAction } from './CardAction'

interface Props {
  onPressReport(): void
  style?: StyleProp<ViewStyle>
}

export const ReviewReportCell = ({ onPressReport, style }: Props) => (
  <CardAction
    icon={<IcFlagReport width={16} height={16} stroke={colors.black40} />}
    label="report"
    onPress={onPressReport}
    style={style}
  />
)
