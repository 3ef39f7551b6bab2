import { View } from 'react-native'
import { Typography } from '@/widgets/text/Typography'
import { AmountBox } from '../prices/AmountBox'

interface Props {
  label: string
  value: string
  error?: string
  disabled?: boolean
  onChangeText(text: string): void
}

/** A ticket's price in rupiah. */
export const ChangeRegularPriceCell = ({ error, ...box }: Props) => (
  <View>
    <AmountBox {...box} title={box.label} isRupiah isWrong={!!error} style="px-3 py-2" />
    {!!error && (
      <Typography type="xSmall-Regular" color="redError" containerStyle="mt-1" role="alert">
        {error}
      </Typography>
    )}
  </View>
)
