import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch, useSelector } from 'react-redux'
import { IcClose2 } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useRefocus } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { colors, tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Loaded } from '@/widgets/empty/Loaded'
import { Carousel } from '@/widgets/media/Carousel'
import { detailDestination } from '../destination/actions'
import { MomentSlide } from './MomentSlide'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.LIST_LIVE_MOMENT]: { place_id: number | string }
  }
}

/** The newest live moments of a place, one after the other. */
export default function ListLiveMoment({ route }: ScreenProps<typeof name.LIST_LIVE_MOMENT>) {
  const dispatch = useDispatch()
  const { height } = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  const { live_moments: moments = [] } = useSelector(selectors.listLiveMoment) ?? {}
  const [photo, setPhoto] = useState(0)
  const load = () => {
    dispatch(detailDestination.setPlaceId(route.params))
    dispatch(detailDestination.getListLiveMoment({ data: route.params }))
  }
  const listLoad = useLoadState((root) => root.detailDestinantion.statusListLiveMoment, load)
  useDidMount(load)
  // Those of another place may have been looked at above.
  useRefocus(load)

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
        <Loaded of={listLoad} placeholder={<ActivityIndicator />} />
      )}
      {/* Not every phone has a back key, and the photos take the swipe. */}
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
