import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { IcAddMedia, IcClose, IcPlusCircle } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { maxAppWidth } from '@/platform/page'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { useStoredFile } from '@/widgets/images/files'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Carousel } from '@/widgets/media/Carousel'
import { CarouselPaginationCell } from '@/widgets/media/CarouselPaginationCell'
import { Typography } from '@/widgets/text/Typography'
import { type ExperiencePhoto, isNewPhoto } from '../experience/form'

interface Props {
  images: ExperiencePhoto[]
  onSelectPhoto(): void
  onDeletePhoto(photo: ExperiencePhoto): void
}

const height = 404

/** The photos as guests will swipe through them, with buttons to add and to delete one. */
export function PhotoSlides({ images, onSelectPhoto, onDeletePhoto }: Props) {
  const stored = useStoredFile()
  const width = Math.min(useWindowDimensions().width, maxAppWidth)
  const [activeSlide, setActiveSlide] = useState(0)
  const { t } = translator

  if (!images.length)
    return (
      <TouchableOpacity
        style={tw`rounded-4 border border-blue50 bg-blue10`}
        boxProps={{ style: tw`min-h-50 items-center justify-center gap-3 p-4` }}
        onPress={onSelectPhoto}
      >
        <IcAddMedia />
        <Typography type="Small-Regular" style="text-center">
          {t('add_min_3_photo_or_video')}
        </Typography>
        <Typography type="Small-Semibold" color="blue50" style="underline">
          {t('upload_file')}
        </Typography>
      </TouchableOpacity>
    )

  const slide = (photo: ExperiencePhoto, index: number) => (
    <View style={tw`fill mx-1 overflow-hidden rounded-4 bg-iceBlue`}>
      <ImageAlt
        source={isNewPhoto(photo) ? { uri: photo.path } : stored(photo.file)}
        resizeMode="cover"
        style={tw`absolute inset-0`}
      />
      <View style={tw`flex-row items-center justify-between p-3`}>
        <TouchableOpacity
          style={tw`rounded-full bg-overlay50`}
          boxProps={{ style: tw`min-h-11 flex-row items-center gap-2 px-4` }}
          onPress={onSelectPhoto}
        >
          <IcPlusCircle width={18} height={18} stroke={colors.white} />
          <Typography type="Small-Semibold" color="white">
            {t('add_photos')}
          </Typography>
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityLabel={`${t('delete')} ${index + 1}`}
          style={tw`rounded-full bg-overlay50`}
          boxProps={{ style: tw`h-11 w-11 items-center justify-center` }}
          onPress={() => onDeletePhoto(photo)}
        >
          <IcClose width={20} height={20} stroke={colors.white} fill={colors.white} />
        </TouchableOpacity>
      </View>
    </View>
  )

  return (
    // The photo is as wide as the cards below it, and the next ones show a little at its sides.
    <View style={tw`-mx-4 gap-3`}>
      <Carousel
        data={images}
        renderItem={slide}
        height={height}
        width={width}
        itemWidth={width - 24}
        onSnapToItem={setActiveSlide}
      />
      <CarouselPaginationCell
        dotsLength={images.length}
        activeSlide={Math.min(activeSlide, images.length - 1)}
        dotStyle={tw`bg-blue50`}
      />
    </View>
  )
}
