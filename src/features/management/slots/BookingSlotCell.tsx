import { Text, View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { digitsOf, toIDR } from '@/utilities/money'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  day: string
  /** "09.00 - 10.30 (WIB)" */
  time: string
  capacity: number | string
  /** The price for one adult; absent where only groups can book, or none is set yet. */
  price?: number | string
}

/** A slot as guests will see it; its "Choose" button does nothing here. */
export const BookingSlotCell = ({ day, time, capacity, price }: Props) => {
  const { t } = translator
  return (
    <View style={tw`gap-2 rounded-4 border border-black20 p-4`}>
      <View style={tw`flex-row flex-wrap items-baseline justify-between gap-x-3`}>
        <Typography type="Small-Semibold">{day}</Typography>
        {digitsOf(price) !== '' && (
          <Typography type="Small-Semibold">
            {toIDR(price, true)}
            {Number(price) !== 0 && (
              <Text style={tw`font-poppinsRegular text-xs`}>{`/ ${t('label_person')}`}</Text>
            )}
          </Typography>
        )}
      </View>
      <View style={tw`flex-row items-center justify-between gap-3`}>
        <View style={tw`shrink gap-1`}>
          <Typography type="Small-Regular">{time}</Typography>
          <Typography type="xSmall-Regular" color="black40">
            {`${t('label_maximum')} ${capacity} ${t('label_person')}`}
          </Typography>
        </View>
        <View aria-hidden style={tw`rounded-full border border-black20 px-4 py-2`}>
          <Typography type="xSmall-Semibold" color="black40">
            {t('choose')}
          </Typography>
        </View>
      </View>
    </View>
  )
}
