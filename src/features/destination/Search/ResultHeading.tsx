import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import type { SearchMode } from '../filter/orders'
import type { DestinationFilter } from '../records'

interface Props {
  filter: DestinationFilter
  mode: SearchMode
  total: number
}

/** Says what the results are, and how many. */
export function ResultHeading({ filter: { keyword, area_id, area_name }, mode, total }: Props) {
  const { t, tCA, count } = translator
  const title = () => {
    if (mode === 'trending') return t('popular_destination_of_the_week')
    if (mode === 'nearby') return t('nearby_destination')
    return keyword ? `${tCA('all_destination')} "${keyword}"` : area_name
  }
  const what = () => {
    if (keyword) return `${count(total, 'search_result')} "${keyword}"`
    return area_id && `${total} ${t('destination_search_result_in_area')} ${area_name ?? ''}`
  }
  if (!title()) return null
  return (
    <View style={tw`gap-1 px-5 pt-2`}>
      {!!what() && (
        <Typography type="Small-Regular" color="black40">
          {`${tCA('showing')} ${what()}`}
        </Typography>
      )}
      <Typography type="Heading3" role="heading">
        {title()}
      </Typography>
    </View>
  )
}
