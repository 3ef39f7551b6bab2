import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Loaded } from '@/widgets/empty/Loaded'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import { writereview } from './actions'
import { ChipsPlaceholder } from './ChipsPlaceholder'
import { Heading } from './Heading'

interface Props {
  /** Ids in the order in which they were ticked. */
  chosen: readonly number[]
  onChange(chosen: number[]): void
}

/** The health measures that the traveller saw at a place. */
export function AmenityChoice({ chosen, onChange }: Props) {
  const dispatch = useDispatch()
  const amenities = useSelector(selectors.listReviewAmenities)
  const load = () => void dispatch(writereview.listReviewAmenites())
  const loadState = useLoadState((root) => root.writereview.statusListReviewAmenities, load)
  useDidMount(load)

  const toggle = (id: number) =>
    onChange(chosen.includes(id) ? chosen.filter((each) => each !== id) : [...chosen, id])

  return (
    <>
      <Heading>{translator.t('what_facilities_regarding_health_protocol')}</Heading>
      <Loaded of={loadState} placeholder={<ChipsPlaceholder />}>
        <View style={tw`flex-row flex-wrap gap-2`}>
          {amenities.map(({ amenities_id, label, icon_s3, icon }) => {
            const isChosen = chosen.includes(amenities_id)
            return (
              <TouchableOpacity
                key={amenities_id}
                accessibilityRole="checkbox"
                aria-checked={isChosen}
                hitSlop={4}
                style={[tw`rounded-full border border-black20`, isChosen && tw`border-blue50 bg-blue10`]}
                boxProps={{ style: tw`min-h-10 flex-row items-center gap-2 px-3 py-2` }}
                onPress={() => toggle(amenities_id)}
              >
                <ImageAlt source={icon_s3} sourceAlt={icon} resizeMode="contain" style={tw`h-5 w-5`} />
                <Typography
                  type="Small-Regular"
                  color={isChosen ? 'blue50' : 'black60'}
                  containerStyle="shrink"
                >
                  {label}
                </Typography>
              </TouchableOpacity>
            )
          })}
        </View>
      </Loaded>
    </>
  )
}
