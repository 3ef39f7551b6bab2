import { View } from 'react-native'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { LoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Loaded } from '@/widgets/empty/Loaded'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { MerchantSummary } from '../records'

interface Props {
  bussiness_id: number
  summary: LoadState & { data?: MerchantSummary }
}

/** The organizer's name, picture and rating, with links to its reviews and experiences. */
export function Summary({ bussiness_id, summary }: Props) {
  const { t } = translator
  const unknown = summary.isLoaded ? '0' : '-'
  const { thumbnail, name: title, joined_since, rating, total_experiences } = summary.data ?? {}
  return (
    <View style={tw`gap-5 px-5 pb-2 pt-5`}>
      <Loaded of={summary} placeholder={<Placeholder />}>
        <View style={tw`flex-row items-center gap-4`}>
          <ImageAlt source={thumbnail} style={tw`h-15 w-15 rounded-3`} />
          <View style={tw`flex-1 gap-1`}>
            <Typography type="Body" role="heading" numberOfLines={2}>
              {title}
            </Typography>
            <Typography type="Small-Regular" color="black40">
              {`${t('joined_since')} ${joined_since?.month ?? ''} ${joined_since?.year ?? ''}`}
            </Typography>
          </View>
        </View>
      </Loaded>
      <View style={tw`flex-row items-center rounded-4 border border-black20`}>
        <Counter
          value={rating || unknown}
          label={t('rating_and_review')}
          onPress={() => service.push(name.RATING_AND_REVIEW_MERCHANT, { bussiness_id })}
        />
        <View style={tw`h-8 w-px bg-black20`} />
        <Counter
          value={total_experiences || unknown}
          label={t('experience')}
          onPress={() => service.push(name.MERCHANT_EXPERIENCE, { merchantInfo: { bussiness_id } })}
        />
      </View>
    </View>
  )
}

const Placeholder = () => (
  <Shimmer>
    <View style={tw`flex-row items-center gap-4`}>
      <Grey style="h-15 w-15 rounded-3" />
      <View style={tw`gap-2`}>
        <Grey style="h-5 w-44 rounded-1" />
        <Grey style="h-4 w-36 rounded-1" />
      </View>
    </View>
  </Shimmer>
)

interface CounterProps {
  value: number | string
  label: string
  onPress(): void
}

const Counter = ({ value, label, onPress }: CounterProps) => (
  <TouchableOpacity style={tw`flex-1`} boxProps={{ style: tw`items-center gap-1 py-3` }} onPress={onPress}>
    <Typography type="Body">{value}</Typography>
    <Typography type="xSmall-Regular" color="black40">
      {label}
    </Typography>
  </TouchableOpacity>
)
