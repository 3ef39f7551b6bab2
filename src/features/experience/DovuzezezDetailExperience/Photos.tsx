import { useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { useStoredFile } from '@/widgets/images/files'
import { Carousel } from '@/widgets/media/Carousel'
import { CarouselPaginationCell } from '@/widgets/media/CarouselPaginationCell'
import type { ExperienceFile } from '../records'

export const photoHeight = 380

interface Props {
  files?: ExperienceFile[]
  isLoading: boolean
  /** The height at the bottom that the content below covers. */
  covered: number
}

export function Photos({ files = [], isLoading, covered }: Props) {
  const [activeSlide, setActiveSlide] = useState(0)
  const stored = useStoredFile()

  const _renderImage = ({ image_source, file, path }: ExperienceFile) => (
    <Image
      source={stored(image_source === 'kelvaro' ? file : path)}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
  )

  if (isLoading)
    return (
      <Shimmer>
        <Grey style={{ height: photoHeight }} />
      </Shimmer>
    )
  return (
    <View style={[{ height: photoHeight }, files.length ? tw`bg-iceBlue` : sky]}>
      <Carousel
        label={translator.t('photos')}
        data={files}
        renderItem={_renderImage}
        height={photoHeight}
        onSnapToItem={setActiveSlide}
      />
      <View style={[tw`absolute self-center rounded-2 bg-overlay50 px-1.5`, { bottom: covered + 12 }]}>
        <CarouselPaginationCell
          dotsLength={Math.max(1, files.length)}
          activeSlide={activeSlide}
          style={tw`h-4`}
        />
      </View>
    </View>
  )
}

/** The background if there are no photos. */
const sky = { backgroundImage: `linear-gradient(${colors.blue20}, ${colors.blue10})` } as ViewStyle
