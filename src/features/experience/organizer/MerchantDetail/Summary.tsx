import { View } from 'react-native'
import { translator } from '../../../../i18n'
import { name } from '../../../../navigation/name'
import { service } from '../../../../navigation/service'
import { tw } from '../../../../theme'
import { Grey, ImageAlt, Shimmer, TouchableOpacity, Typography } from '../../../../widgets'
import type { MerchantSummary } from '../../../business/records'

interface Props {
  bussiness_id: number
  summary?: MerchantSummary
  isLoading: boolean
}

/** Who the organizer is, and the ways to its reviews and experiences. */
export function Summary({ bussiness_id, summary, isLoading }: Props) {
  const { t } = translator
  const { month = '', year = '' } = summary?.joined_since ?? {}
  return (
    <View style={tw`gap-5 px-5 pb-2 pt-5`}>
      {isLoading && !summary ? (
        <Shimmer>
          <View style={tw`flex-row items-center gap-4`}>
            <Grey style="h-15 w-15 rounded-3" />
            <View style={tw`gap-2`}>
              <Grey style="h-5 w-44 rounded-1" />
              <Grey style="h-4 w-36 rounded-1" />
            </View>
          </View>
        </Shimmer>
      ) : (
        <View style={tw`flex-row items-center gap-4`}>
          <ImageAlt source={summary?.thumbnail} style={tw`h-15 w-15 rounded-3`} />
          <View style={tw`flex-1 gap-1`}>
            <Typography type="Body" role="heading" numberOfLines={2}>
              {summary?.name}
            </Typography>
            <Typography type="Small-Regular" color="black40">
              {`${t('joined_since')} ${month} ${year}`}
            </Typography>
          </View>
        </View>
      )}
      <View style={tw`flex-row items-center rounded-4 border border-black20`}>
        <Counter
          value={summary?.rating}
          label={t('rating_and_review')}
          onPress={() => service.navigate(name.RATING_AND_REVIEW_MERCHANT, { bussiness_id })}
        />
        <View style={tw`h-8 w-px bg-black20`} />
        <Counter
          value={summary?.total_experiences}
          label={t('experience')}
          onPress={() => service.navigate(name.MERCHANT_EXPERIENCE, { merchantInfo: { bussiness_id } })}
        />
      </View>
    </View>
  )
}

interface CounterProps {
  value?: number
  label: string
  onPress(): void
}

const Counter = ({ value, label, onPress }: CounterProps) => (
  <TouchableOpacity style={tw`flex-1`} boxProps={{ style: tw`items-center gap-1 py-3` }} onPress={onPress}>
    <Typography type="Body">{value || '0'}</Typography>
    <Typography type="xSmall-Regular" color="black40">
      {label}
    </Typography>
  </TouchableOpacity>
)
