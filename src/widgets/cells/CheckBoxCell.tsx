import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '../text/Typography'
import { ChoiceRow } from './ChoiceRow'

interface Props {
  title: string
  desc?: string
  active?: boolean
  onPress?(): void
}

export const CheckBoxCell = ({ title, desc, active, onPress }: Props) => (
  <ChoiceRow role="checkbox" active={active} isMarkFirst onPress={onPress}>
    <View style={tw`ml-3 shrink grow`}>
      <Typography type="Small-Regular">{title}</Typography>
      {!!desc && (
        <Typography type="xSmall-Regular" color="black40" style="leading-[18px]">
          {desc}
        </Typography>
      )}
    </View>
  </ChoiceRow>
)
