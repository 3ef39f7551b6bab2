import { Typography } from '../text/Typography'
import { ChoiceRow } from './ChoiceRow'

interface Props {
  title: string
  active?: boolean
  onPress?(): void
}

export const SubCategoryCell = ({ title, active, onPress }: Props) => (
  <ChoiceRow role="checkbox" active={active} onPress={onPress}>
    <Typography type="Small-Regular" containerStyle="flex-1 pr-4">
      {title}
    </Typography>
  </ChoiceRow>
)
