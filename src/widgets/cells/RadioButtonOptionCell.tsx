import { Typography } from '../text/Typography'
import { ChoiceRow } from './ChoiceRow'

interface Props {
  label: string
  active?: boolean
  onPress?(): void
}

export const RadioButtonOptionCell = ({ label, active, onPress }: Props) => (
  <ChoiceRow role="radio" active={active} onPress={onPress}>
    <Typography type="Small-Regular" containerStyle="flex-1 pr-4">
      {label}
    </Typography>
  </ChoiceRow>
)
