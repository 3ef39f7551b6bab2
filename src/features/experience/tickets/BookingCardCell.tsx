import dayjs from 'dayjs'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { OldPrice } from '@/widgets/text/OldPrice'
import { Typography } from '@/widgets/text/Typography'

interface Price {
  price?: string | number
  /** Not 0 if there is a discount: then `strikePriceFormat` is paid, and `price` is crossed out. */
  strikePrice?: number
  strikePriceFormat?: string
}

interface Props extends Price {
  date?: string
  time?: string
  desc?: string
  childPrice?: string | number
  childStrikePrice?: number
  childStrikePriceFormat?: string
  /** The price for a child as a number; a text if there is no such price. */
  child?: number | string
  isGroup?: boolean
  isPrivateGroup?: boolean
  /** For a business that moves its guests: shows the free places instead of prices. */
  slotAgenda?: boolean
  isSoldOut?: boolean
  isOwner?: boolean
  canReschedule?: boolean
  isLoading?: boolean
  onPress?(): void
}

const PriceLine = ({ price, strikePrice, strikePriceFormat, unit }: Price & { unit: string }) => (
  <View>
    {!!strikePrice && <OldPrice>{price}</OldPrice>}
    <View style={tw`flex-row flex-wrap items-baseline`}>
      <Typography type="Small">{strikePrice ? strikePriceFormat : price}</Typography>
      <Typography type="xSmall-Regular" color="black40">
        {`/${unit}`}
      </Typography>
    </View>
  </View>
)

export function BookingCardCell(props: Props) {
  const { date = dayjs().format('dddd, MMM YY'), time = '', desc = '', price, child } = props
  const { isGroup, slotAgenda, isSoldOut, isOwner, canReschedule, isLoading, onPress } = props
  const { t } = translator
  const isClosed = isSoldOut || !canReschedule
  const unit = isGroup
    ? t(props.isPrivateGroup ? 'label_group' : 'label_person')
    : `${t('label_person')} ${t('adult')}`
  const spoken = [
    `${t('choose')} ${date} ${time}`,
    price && `${props.strikePrice ? props.strikePriceFormat : price}/${unit}`,
    isGroup && desc,
  ]
  return (
    <View style={tw`rounded-4 border border-outline bg-white p-4`}>
      <View style={isClosed && { opacity: 0.3 }}>
        <View style={tw`flex-row flex-wrap justify-between gap-x-2`}>
          <Typography type="Small-Semibold">{date}</Typography>
          {!slotAgenda && <Typography type="Small-Regular">{time}</Typography>}
        </View>
        <View style={tw`mt-3 flex-row items-end gap-3`}>
          <View style={tw`flex-1 gap-1`}>
            {!!price && <PriceLine {...props} unit={unit} />}
            {!isGroup && child !== undefined && typeof child !== 'string' && (
              <PriceLine
                price={props.childPrice}
                strikePrice={props.childStrikePrice}
                strikePriceFormat={props.childStrikePriceFormat}
                unit={`${t('label_person')} ${t('child')}`}
              />
            )}
            {slotAgenda && <Quiet>{time}</Quiet>}
            {(isGroup || slotAgenda) && !!desc && <Quiet>{desc}</Quiet>}
          </View>
          <TouchableOpacity
            accessibilityLabel={spoken.filter(Boolean).join(', ')}
            disabled={isClosed || isOwner || isLoading}
            hitSlop={4}
            style={[tw`min-w-22 rounded-5 bg-blue`, isOwner && tw`bg-blue40 opacity-50`]}
            boxProps={{ style: tw`min-h-10 items-center justify-center px-5 py-2` }}
            onPress={() => onPress?.()}
          >
            {isLoading ? (
              <ActivityIndicator unFull size={16} color={colors.white} />
            ) : (
              <Typography type="Small-Semibold" color="white">
                {t('choose')}
              </Typography>
            )}
          </TouchableOpacity>
        </View>
      </View>
    </View>
  )
}

const Quiet = ({ children }: { children: ReactNode }) => (
  <Typography type="xSmall-Regular" color="black40">
    {children}
  </Typography>
)
