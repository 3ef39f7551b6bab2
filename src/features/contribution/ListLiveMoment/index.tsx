import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import type { name, ScreenProps } from '../../../navigation/name'
import { useRefocus } from '../../../navigation/useRefocus'
import { selectors } from '../../../state/selectors'
import { useLoadState } from '../../../state/useLoadState'
import { tw } from '../../../theme'
import { useDidMount } from '../../../utilities/hooks'
import { ActivityIndicator, Carousel, Loaded } from '../../../widgets'
import { detailDestination } from '../../destination/actions'
import { MomentSlide } from './MomentSlide'

declare module '../../../navigation/name' {
  interface RouteParams {
    [name.LIST_LIVE_MOMENT]: { place_id: number | string }
  }
}

/** The newest live moments of a place, one after the other. */
export default function ListLiveMoment({ route }: ScreenProps<typeof name.LIST_LIVE_MOMENT>) {
  const dispatch = useDispatch()
  const { height } = useWindowDimensions()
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
    </View>
  )
}
