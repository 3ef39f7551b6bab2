import { Typography } from '../text/Typography'
import { clampPercentage, percentageText } from './amounts'
import { InputTextNew, type InputTextNewProps } from './InputTextNew'
import { selectOnFocus } from './press'

const Percent = () => (
  <Typography type="Small-Semibold" color="blue50" containerStyle="ml-3">
    %
  </Typography>
)

export const InputPercentageNew = (props: InputTextNewProps) => (
  <InputTextNew
    keyboardType="number-pad"
    // The 0 of an empty field is selected on focus: otherwise 50 typed before it would become 500.
    {...(!props.value && selectOnFocus)}
    rightIcon={Percent}
    textFormatter={percentageText}
    onChangeTextFormatter={clampPercentage}
    {...props}
  />
)
