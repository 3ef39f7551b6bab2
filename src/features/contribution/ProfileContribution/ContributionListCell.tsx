import { memo, useState } from 'react'
import { View } from 'react-native'
import { IcStarBlue } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { ContributionRecord } from '../records'
import { CutText } from '../review/CutText'
import { MediaRow } from '../review/MediaRow'

interface Props {
  data: ContributionRecord
  /** A review of a place or an experience; otherwise a tip. */
  isReview: boolean
  onPressViewMore(record: ContributionRecord): void
}

/** One of the user's own reviews or tips. */
export const ContributionListCell = memo(({ data, isReview, onPressViewMore }: Props) => {
  const { title, text, file = [] } = data
  const [isLong, setLong] = useState(false)
  return (
    <View style={tw`gap-3 rounded-4 border border-black20 bg-white p-4`}>
      <ContributionInfoCell {...data} isReview={isReview} />
      <View style={tw`h-px bg-black20`} />
      {!isReview && (
        <Typography type="Small-Semibold" numberOfLines={2}>
          {title}
        </Typography>
      )}
      {!!text && (
        <CutText lines={isReview ? 4 : 3} onMeasure={(lines) => setLong(lines > 3)}>
          {text}
        </CutText>
      )}
      {isLong && (
        <Typography
          type="Small-Semibold"
          color="blue50"
          containerStyle="self-start"
          onPress={() => onPressViewMore(data)}
        >
          {translator.tCA('show_more')}
        </Typography>
      )}
      {file.length > 0 && (
        <MediaRow
          files={file}
          onPress={(first) =>
            service.push(name.REVIEW_IMAGE_LIST, {
              files: file,
              first,
              name: data.name,
              date: data.created_at,
              photo: data.main_image,
            })
          }
        />
      )}
    </View>
  )
})

type InfoProps = ContributionRecord & { isReview: boolean }

/** The place or experience that a review or tip is about, its rating and its date. */
function ContributionInfoCell({ main_image, isReview, average_rating_value, ...props }: InfoProps) {
  const isRated = isReview && average_rating_value !== undefined
  return (
    <View style={tw`flex-row items-center gap-3`}>
      <View style={tw`overflow-hidden rounded-3 bg-iceBlue`}>
        <ImageAlt source={main_image} style={tw`h-10 w-10`} />
      </View>
      <View style={tw`flex-1 gap-1`}>
        <Typography type="Small-Semibold" numberOfLines={1}>
          {props.name}
        </Typography>
        <View style={tw`flex-row items-center gap-1`}>
          {isRated && <IcStarBlue width={16} height={16} />}
          <Typography type="xSmall-Regular" color="black40">
            {isRated ? `${average_rating_value} • ${props.created_at}` : props.created_at}
          </Typography>
        </View>
      </View>
    </View>
  )
}
