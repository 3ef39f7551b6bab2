import { View } from 'react-native'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { size, tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Carousel } from '@/widgets/media/Carousel'
import { CarouselPaginationCell } from '@/widgets/media/CarouselPaginationCell'
import { Typography } from '@/widgets/text/Typography'
import { openPlace } from '../openPlace'
import type { PhotoGroupRecord } from '../records'
import { Still } from '../review/Still'

/** The carousel has only this many photos, the full-screen viewer all of them. */
const maxShown = 5
const height = 204
const width = size.fullWidth - 34

interface Props {
  group: PhotoGroupRecord
  slide: number
  onSlide(slide: number): void
}

/** The user's photos of one place or experience, and a button that opens it. */
export function PhotoGroupCell({ group, slide, onSlide }: Props) {
  const { files = [], reference_id, source, thumbnail } = group
  const slides = files.slice(0, maxShown)
  const open = () =>
    source === 'experience'
      ? service.push(name.DOVUZEZEZ_DETAIL_EXPERIENCE, { experience_id: reference_id })
      : openPlace({ place_id: reference_id })
  const openPhotos = (first: number) =>
    service.navigate(name.REVIEW_IMAGE_LIST, {
      files,
      first,
      name: group.name,
      date: group.created_at,
      photo: thumbnail,
    })
  return (
    <View style={tw`overflow-hidden rounded-4 border border-black20 bg-white`}>
      {slides.length > 0 && (
        <View>
          <Carousel
            data={slides}
            defaultIndex={slide}
            height={height}
            width={width}
            onSnapToItem={onSlide}
            renderItem={(file, i) => (
              <TouchableOpacity accessibilityLabel={`${group.name} ${i + 1}`} onPress={() => openPhotos(i)}>
                <Still file={file} style={{ width, height }} />
              </TouchableOpacity>
            )}
          />
          <View style={tw`absolute inset-x-0 bottom-3`}>
            <CarouselPaginationCell dotsLength={slides.length} activeSlide={slide} />
          </View>
        </View>
      )}
      <TouchableOpacity boxProps={{ style: tw`flex-row items-center gap-3 p-4` }} onPress={open}>
        {thumbnail ? (
          <ImageAlt source={thumbnail} style={tw`h-[52px] w-[52px] rounded-3`} />
        ) : (
          <Shimmer duration={1500} style="rounded-3">
            <Grey style="h-[52px] w-[52px]" />
          </Shimmer>
        )}
        <View style={tw`flex-1 gap-1`}>
          <Typography type="Small-Semibold" numberOfLines={1}>
            {group.name}
          </Typography>
          <Typography type="xSmall-Regular" color="black40" numberOfLines={2}>
            {group.address}
          </Typography>
        </View>
      </TouchableOpacity>
    </View>
  )
}

/** Grey cards, shown while the photos load. */
export const PhotosPlaceholder = () => (
  <Shimmer style="gap-4 p-4">
    {[1, 2, 3].map((key) => (
      <View key={key} style={tw`overflow-hidden rounded-4 border border-black20`}>
        <Grey style={{ height }} />
        <View style={tw`flex-row items-center gap-3 p-4`}>
          <Grey style="h-[52px] w-[52px] rounded-3" />
          <View style={tw`flex-1 gap-3`}>
            <Grey style="h-4 w-1/2 rounded-1" />
            <Grey style="h-3 w-2/3 rounded-1" />
          </View>
        </View>
      </View>
    ))}
  </Shimmer>
)
