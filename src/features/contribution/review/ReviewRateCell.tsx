import { View } from 'react-native'
import { IcStarBlue } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  rate?: number | string
  /** The rating in a word or two. */
  rateText?: string
  /** The rating is that of an experience, not of a destination. */
  experience?: boolean
}

/** An average rating, as a number and in words. */
export const ReviewRateCell = ({ rate = '', rateText = '', experience }: Props) => (
  <View style={tw`flex-row items-center justify-between rounded-4 bg-blue10 px-4 py-3`}>
    <View style={tw`shrink gap-1`}>
      <Typography type="Small-Regular" color="black50">
        {`${translator.t(experience ? 'label_review_experience' : 'this_destination')},`}
      </Typography>
      <Typography type="Body-Semibold">{rateText}</Typography>
    </View>
    <View style={tw`flex-row items-center gap-2`}>
      <IcStarBlue width={24} height={24} />
      <Typography type="Heading2">{rate}</Typography>
    </View>
  </View>
)
