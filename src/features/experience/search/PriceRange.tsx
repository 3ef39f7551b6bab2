import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { InputPriceNew } from '@/widgets/inputs/InputPriceNew'
import { selectOnFocus } from '@/widgets/inputs/press'
import { Typography } from '@/widgets/text/Typography'

interface PriceProps {
  label: string
  value?: number
  placeholder?: string
  /** `amount` is undefined if the field has been cleared. */
  onChange(amount: number | undefined): void
}

const Price = ({ label, value, placeholder, onChange }: PriceProps) => (
  <View style={tw`flex-1`}>
    <Typography type="xSmall-Regular" color="black40" containerStyle="mb-2">
      {label}
    </Typography>
    <InputPriceNew
      accessibilityLabel={label}
      {...selectOnFocus}
      withLeftIcon={false}
      value={value}
      placeholder={placeholder}
      onChangeText={(amount) => onChange(Number.isNaN(amount) ? undefined : amount)}
    />
  </View>
)

interface Props {
  from?: number
  to?: number
  onChangeFrom: PriceProps['onChange']
  onChangeTo: PriceProps['onChange']
  /** Shown in the two fields while they are empty, instead of "0". */
  placeholders?: readonly string[]
}

/** Two fields for the lowest and the highest price, in whole rupiah. */
export const PriceRange = ({ from, to, onChangeFrom, onChangeTo, placeholders = [] }: Props) => (
  <View style={tw`flex-row items-end gap-3`}>
    <Price
      label={translator.t('min_price')}
      value={from}
      placeholder={placeholders[0]}
      onChange={onChangeFrom}
    />
    <Typography color="black40" containerStyle="pb-3">
      -
    </Typography>
    <Price label={translator.t('max_price')} value={to} placeholder={placeholders[1]} onChange={onChangeTo} />
  </View>
)
