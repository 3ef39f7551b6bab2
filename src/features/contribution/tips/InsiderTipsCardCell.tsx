import { memo, useState } from 'react'
import { View } from 'react-native'
import { IcTrending } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import type { InsiderTipRecord } from '../records'
import { CutText } from '../review/CutText'
import { MediaRow } from '../review/MediaRow'
import { ReviewInfoCell } from '../review/ReviewInfoCell'
import { ReviewReportCell } from '../review/ReviewReportCell'
import { LikeButton } from './LikeButton'

interface Props {
  item: InsiderTipRecord
  /** Missing on the screen of a place: tips can be reported only in the list of all tips. */
  onPressReport?(reviewId: number): void
}

/** A tip in a list. */
export const InsiderTipsCardCell = memo(({ item, onPressReport }: Props) => {
  const { review_id, is_trending, title, content, files = [] } = item
  const [isLong, setLong] = useState(false)
  const { t, tCA } = translator
  const open = () => service.push(name.DETAIL_INSIDER_TIPS, { review_id })
  return (
    <View
      style={[
        tw`rounded-4 border p-4 pb-1`,
        is_trending ? tw`border-black10 bg-black10` : tw`border-black20 bg-white`,
      ]}
    >
      <TouchableOpacity disabled={isLong} boxProps={{ style: tw`gap-3` }} onPress={open}>
        {is_trending && (
          <View style={tw`flex-row items-center gap-1`}>
            <IcTrending width={16} height={16} stroke={colors.red} />
            <Typography type="xSmall-Semibold" color="red">
              {t('trending_tips')}
            </Typography>
          </View>
        )}
        <Typography type="Body-Semibold" numberOfLines={2}>
          {title}
        </Typography>
        <ReviewInfoCell
          photo={item.user_avatar}
          name={item.user_name}
          rate_date={item.created_at_formatted}
          contribution={item.user_contribution}
        />
        {!!content && (
          <CutText lines={2} onMeasure={(lines) => setLong(lines > 3)}>
            {content}
          </CutText>
        )}
      </TouchableOpacity>
      {isLong && (
        <Typography type="Small-Semibold" color="blue50" containerStyle="mt-2 self-start" onPress={open}>
          {tCA('show_more')}
        </Typography>
      )}
      {files.length > 0 && (
        <View style={tw`mt-3`}>
          <MediaRow
            files={files}
            onPress={(first) =>
              service.push(name.REVIEW_IMAGE_LIST, {
                files,
                first,
                name: item.user_name,
                date: item.created_at_formatted,
                photo: item.user_avatar,
              })
            }
          />
        </View>
      )}
      <View style={tw`mt-1 flex-row items-center gap-2`}>
        <LikeButton tip={item} />
        {onPressReport && item.is_enable_report === 1 && (
          <ReviewReportCell onPressReport={() => onPressReport(review_id)} />
        )}
      </View>
    </View>
  )
})
