import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { IcClose2 } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { colors, tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Loaded } from '@/widgets/empty/Loaded'
import { Carousel } from '@/widgets/media/Carousel'
import { detailDestination } from '../destination/actions'
import type { LiveMomentList } from '../records'
import { MomentSlide } from './MomentSlide'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.LIST_LIVE_MOMENT]: { place_id: number | string }
  }
}

/** The newest live moments of a place, one after the other. */
export default function ListLiveMoment({ route }: ScreenProps<typeof name.LIST_LIVE_MOMENT>) {
  const { height } = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  const [photo, setPhoto] = useState(0)
  const answer = useAnswer<LiveMomentList>((callbacks) =>
    detailDestination.getListLiveMoment({ data: route.params, ...callbacks }),
  )
  const moments = answer.data?.live_moments ?? []
  useDidMount(answer.load)

  return (
    <View style={tw`fill justify-center bg-fullBlack`}>
      {moments.length > 0 ? (
        <Carousel
          loop
          autoplay={3000}
          data={moments}
          height={height}
          onSnapToItem={() => setPhoto(0)}
          renderItem={(moment) => <MomentSlide {...moment} photo={photo} onPhoto={setPhoto} />}
        />
      ) : (
        <Loaded of={answer} placeholder={<ActivityIndicator />} />
      )}
      {/* For phones without a back key: a swipe moves the carousel instead of going back. */}
      <TouchableOpacity
        accessibilityLabel={translator.t('close_panel')}
        hitSlop={12}
        style={[tw`absolute right-4`, { top: top + 44 }]}
        onPress={service.goBack}
      >
        <IcClose2 stroke={colors.white} />
      </TouchableOpacity>
    </View>
  )
}
