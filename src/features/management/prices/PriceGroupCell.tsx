import { View } from 'react-native'
import { IcClose2 } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import { AmountBox } from './AmountBox'

interface Props {
  min?: string
  max?: string
  price?: string
  /** The first row can't be deleted. */
  index: number
  /** What stands above the size and above the price. */
  headings?: [guests: string, price: string]
  /** The only row; others leave room for a delete button, so that their boxes line up. */
  isAlone?: boolean
  /** Shown under a row without a price; it also marks the empty boxes. */
  error?: string
  disabled?: boolean
  onChangeMin?(text: string): void
  onChangeMax?(text: string): void
  onChangePrice?(text: string): void
  onDeletePrice?(): void
}

/** The price for groups from `min` to `max` guests. */
export function PriceGroupCell({
  min = '',
  max = '',
  price = '',
  index,
  headings,
  isAlone,
  error = '',
  disabled,
  ...on
}: Props) {
  const { t } = translator
  const box = (value: string) => ({ value, isWrong: !!error && !value, disabled })
  const canDelete = index > 0
  return (
    <View style={tw`mb-3`}>
      <View style={tw`flex-row flex-wrap items-end gap-y-2`}>
        <View style={tw`mr-3 w-[130px]`}>
          <Heading text={headings?.[0]} />
          <View style={tw`flex-row items-center gap-1`}>
            <AmountBox
              {...box(min)}
              label={`${t('label_minimal')} ${index + 1}`}
              placeholder={t('label_minimal')}
              onChangeText={on.onChangeMin}
              style="flex-1"
            />
            <Typography type="Small-Regular">-</Typography>
            <AmountBox
              {...box(max)}
              label={`${t('label_maximal')} ${index + 1}`}
              placeholder={t('label_maximal')}
              onChangeText={on.onChangeMax}
              style="flex-1"
            />
          </View>
        </View>
        <View style={tw`grow basis-[150px]`}>
          <Heading text={headings?.[1]} />
          <View style={tw`flex-row items-center`}>
            <AmountBox
              {...box(price)}
              label={`${t('ticket_price')} ${index + 1}`}
              isRupiah
              onChangeText={on.onChangePrice}
              style="flex-1"
            />
            {canDelete ? (
              <TouchableOpacity
                accessibilityLabel={`${t('delete')} ${index + 1}`}
                disabled={disabled}
                boxProps={{ style: tw`h-11 w-9 items-center justify-center` }}
                onPress={on.onDeletePrice}
              >
                <IcClose2 width={14} height={14} />
              </TouchableOpacity>
            ) : (
              !isAlone && <View style={tw`w-9`} />
            )}
          </View>
        </View>
      </View>
      {!!error && !price && (
        <Typography
          type="xSmall-Regular"
          color="redError"
          containerStyle="mt-1"
          accessibilityLiveRegion="polite"
        >
          {error}
        </Typography>
      )}
    </View>
  )
}

const Heading = ({ text }: { text?: string }) =>
  text ? (
    <Typography type="xSmall-Regular" containerStyle="mb-2">
      {text}
    </Typography>
  ) : null
