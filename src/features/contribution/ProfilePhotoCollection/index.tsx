import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcProfileEmptyPhoto } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { myPhoto } from '../myphoto/actions'
import { PhotoGroupCell, PhotosPlaceholder } from './PhotoGroupCell'

/** The signed-in traveller's photos and videos, place by place. */
export default function ProfilePhotoCollection() {
  const dispatch = useDispatch()
  const { data } = useSelector(selectors.myPhoto)
  // The slide of each carousel. Kept here, because rows are rendered anew when they scroll into view.
  const [slides, setSlides] = useState<{ [placeId: number]: number }>({})
  const onRefresh = () => void dispatch(myPhoto.getMyPhoto())
  const onMore = () => void dispatch(myPhoto.getMyPhotoMore())
  const load = useLoadState((root) => root.myPhoto.statusMyPhoto, onRefresh)
  const nextPage = useLoadState((root) => root.myPhoto.statusMyPhotoMore, onMore)
  useDidMount(onRefresh)

  const { t } = translator
  if (!data.length)
    return (
      <View style={tw`fill bg-white`}>
        <Loaded of={load} placeholder={<PhotosPlaceholder />}>
          <CardEmptyPanel
            icon={<IcProfileEmptyPhoto />}
            title={t('your_photo_still_empty')}
            subTitle={t('you_can_add_photo_at_the_destination')}
          />
        </Loaded>
      </View>
    )
  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      data={data}
      isLoading={load.isLoading}
      onRefresh={onRefresh}
      renderItem={({ item }) => (
        <View style={tw`pb-4`}>
          <PhotoGroupCell
            group={item}
            slide={slides[item.place_id] ?? 0}
            onSlide={(slide) => setSlides((all) => ({ ...all, [item.place_id]: slide }))}
          />
        </View>
      )}
      flatListProps={{ onEndReached: onMore, ListFooterComponent: <NextPage of={nextPage} /> }}
    />
  )
}
