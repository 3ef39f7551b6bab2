import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { DashedLine } from '@/widgets/base/DashedLine'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** A storage key. */
  image?: string
  name?: string
  /** When the booking was made. */
  date?: string
  bookingNumber?: string
  description?: string
  /** The most lines of the description that are shown; without it all are. */
  lines?: number
}

/** The complaint that a message to customer service is about. */
export const RelatedComplaint = ({ image, name, date, bookingNumber, description, lines }: Props) => (
  <View style={tw`gap-4 rounded-4 border border-outline p-4`}>
    <View style={tw`flex-row items-center gap-4`}>
      <ImageAlt source={image} style={tw`h-[74px] w-[74px] rounded-3`} />
      <View style={tw`flex-1 gap-1`}>
        <Typography type="Small-Semibold" numberOfLines={2}>
          {name}
        </Typography>
        <Typography type="xSmall-Regular" color="black40">
          {date}
        </Typography>
        <Typography type="xSmall-Regular" color="black40">
          {`${translator.t('purchase_id')} : ${bookingNumber}`}
        </Typography>
      </View>
    </View>
    <DashedLine />
    <View style={tw`gap-1`}>
      <Typography type="Small-Semibold">{`${translator.t('complaints_details')}:`}</Typography>
      <Typography type="Small-Regular" numberOfLines={lines}>
        {description}
      </Typography>
    </View>
  </View>
)
