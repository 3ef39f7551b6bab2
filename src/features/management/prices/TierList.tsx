import { View } from 'react-native'
import { IcPlusCircle } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ErrorInput } from '@/widgets/inputs/ErrorInput'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'
import { Typography } from '@/widgets/text/Typography'
import type { TierRow } from './edit'
import { PriceGroupCell } from './PriceGroupCell'

interface Props {
  rows: TierRow[]
  /** An exclusive group pays one price together; in other groups each guest pays it. */
  isExclusive?: boolean
  /** What stands above the sizes, and on the button for one more row. */
  guests: string
  more: string
  error?: string
  disabled?: boolean
  onType(index: number, field: keyof TierRow, text: string): void
  onRemove(index: number): void
  onAdd(): void
}

export function priceHeading(isExclusive = false) {
  const { t } = translator
  return isExclusive ? `${t('label_price_idr')}/${t('group')}` : t('price_per_guest')
}

/** Prices by the size of a group. */
export const TierList = ({ rows, isExclusive, guests, more, error, disabled, ...on }: Props) => (
  <View>
    {rows.map(({ from, to, price }, i) => (
      <PriceGroupCell
        key={i}
        index={i}
        headings={i ? undefined : [guests, priceHeading(isExclusive)]}
        isAlone={rows.length === 1}
        min={from}
        max={to}
        price={price}
        error={error}
        disabled={disabled}
        onChangeMin={(text) => on.onType(i, 'from', text)}
        onChangeMax={(text) => on.onType(i, 'to', text)}
        onChangePrice={(text) => on.onType(i, 'price', text)}
        onDeletePrice={() => on.onRemove(i)}
      />
    ))}
    {/* Rows without a price show the error themselves. */}
    {!!error && rows.every(({ price }) => price) && <ErrorInput error={[error]} style={tw`ml-0`} />}
    <DoubleTapShield key={rows.length} />
    <TouchableOpacity
      style={tw`self-start`}
      disabled={disabled}
      boxProps={{ style: tw.style('min-h-11 flex-row items-center gap-2', disabled && 'opacity-40') }}
      onPress={on.onAdd}
    >
      <IcPlusCircle width={20} height={20} />
      <Typography type="Small-Semibold" color="blue50">
        {more}
      </Typography>
    </TouchableOpacity>
  </View>
)
