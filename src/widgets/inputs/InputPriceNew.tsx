import { Typography } from '../text/Typography'
import { priceText, wholeNumber } from './amounts'
import { InputTextNew, type InputTextNewProps } from './InputTextNew'
import { writeOver } from './press'

interface Props extends InputTextNewProps<number> {
  withLeftIcon?: boolean
}

const Rupiah = () => (
  <Typography type="Small-Semibold" color="blue50" containerStyle="mr-3">
    Rp
  </Typography>
)

/** Whole rupiah, grouped while they are typed. */
export const InputPriceNew = ({ withLeftIcon = true, ...props }: Props) => (
  <InputTextNew
    keyboardType="number-pad"
    // Typed before the 0 that an empty field shows, 50 would become 500.
    {...(!props.value && writeOver)}
    leftIcon={withLeftIcon ? Rupiah : undefined}
    textFormatter={(value) => priceText(value, props.placeholder)}
    onChangeTextFormatter={wholeNumber}
    {...props}
  />
)
