import { Typography } from '../text/Typography'
import { priceText, wholeNumber } from './amounts'
import { InputTextNew, type InputTextNewProps } from './InputTextNew'
import { selectOnFocus } from './press'

interface Props extends InputTextNewProps<number> {
  withLeftIcon?: boolean
}

const Rupiah = () => (
  <Typography type="Small-Semibold" color="blue50" containerStyle="mr-3">
    Rp
  </Typography>
)

/** A price in whole rupiah, with dots between the thousands while it is typed. */
export const InputPriceNew = ({ withLeftIcon = true, ...props }: Props) => (
  <InputTextNew
    keyboardType="number-pad"
    // The 0 of an empty field is selected on focus: otherwise 50 typed before it would become 500.
    {...(!props.value && selectOnFocus)}
    leftIcon={withLeftIcon ? Rupiah : undefined}
    textFormatter={(value) => priceText(value, props.placeholder)}
    onChangeTextFormatter={wholeNumber}
    {...props}
  />
)
