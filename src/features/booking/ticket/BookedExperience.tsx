import { type ImageStyle, type StyleProp, View } from 'react-native'
import { tw } from '@/theme'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { TicketItem } from '../records'

interface Props
  extends Pick<TicketItem, 'month_name' | 'date' | 'day_name' | 'open_time' | 'close_time' | 'timezone'> {
  experience: { name: string; image?: string }
  pictureStyle: StyleProp<ImageStyle>
  isFaded?: boolean
}

/** What has been booked, and for when. */
export const BookedExperience = ({ experience, pictureStyle, isFaded, ...time }: Props) => (
  <View style={tw.style('flex-1 flex-row flex-wrap items-center gap-3', isFaded && 'opacity-30')}>
    <View style={tw`min-w-9 items-center`}>
      <Typography type="xSmall-Regular">{time.month_name}</Typography>
      <Typography type="Heading3-Semibold">{time.date}</Typography>
    </View>
    <ImageAlt source={experience.image} style={pictureStyle} />
    <View style={[tw`shrink grow gap-1`, { flexBasis: 130 }]}>
      <Typography type="Small-Semibold" numberOfLines={2}>
        {experience.name}
      </Typography>
      <Typography type="xSmall-Regular" color="black40">
        {`${time.day_name}, ${time.open_time}-${time.close_time} (${time.timezone})`}
      </Typography>
    </View>
  </View>
)
