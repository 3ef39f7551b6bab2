import { useState } from 'react'
import { View } from 'react-native'
import { ImgOnboard2, ImgOnboard3, ImgSurfing } from '@/asset/images'
import { size, tw } from '@/theme'
import { Image } from '../base/Image'
import { ImageAlt } from '../images/ImageAlt'
import { ImageBackgroundAlt } from '../images/ImageBackgroundAlt'
import { PictureTile } from '../images/PictureTile'
import { Carousel } from '../media/Carousel'
import { CarouselPaginationCell } from '../media/CarouselPaginationCell'
import { MediaInput, type PickedMedia } from '../media/MediaInput'
import { PlayVideo } from '../media/PlayVideo'
import { UploadProgress } from '../media/UploadProgress'
import { Typography } from '../text/Typography'
import { Sample } from './Sample'

/** The width between the margins of the gallery. */
const width = size.fullWidth - 32
const pictures = [ImgSurfing, ImgOnboard2, ImgOnboard3]

export function Media() {
  const [slide, setSlide] = useState(0)
  const [picked, pick] = useState<PickedMedia[]>([])
  return (
    <>
      <Sample name="Image, ImageAlt without a source, ImageBackgroundAlt">
        <View style={tw`flex-row gap-3`}>
          <Image source={ImgSurfing} style={tw`h-24 w-24 rounded-3`} />
          <ImageAlt style={tw`h-24 w-24 rounded-3`} />
          <ImageBackgroundAlt
            url={ImgOnboard2}
            style={tw`h-24 w-24 justify-end p-2`}
            imageStyle={tw`rounded-3`}
          >
            <Typography type="Small-Semibold" color="white">
              Bali
            </Typography>
          </ImageBackgroundAlt>
        </View>
      </Sample>
      <Sample name="PictureTile">
        <View style={tw`flex-row items-end gap-3`}>
          <PictureTile source={ImgSurfing} label="Bali" style={tw`h-36 w-28`} onPress={() => {}} />
          <PictureTile isSmall source={ImgSurfing} label="Bali" style={tw`h-19 w-19`} onPress={() => {}} />
          <PictureTile
            isSmall
            selected
            source={ImgSurfing}
            label="Labuan Bajo"
            style={tw`h-19 w-19`}
            onPress={() => {}}
          />
        </View>
      </Sample>
      <Sample name="MediaInput">
        <MediaInput withVideo limit={3} media={picked} onChange={pick} />
      </Sample>
      <Sample name="Carousel, CarouselPaginationCell">
        <Carousel
          data={pictures}
          width={width}
          height={200}
          itemWidth={0.84 * width}
          sideScale={0.95}
          onSnapToItem={setSlide}
          renderItem={(picture) => <Image source={picture} style={tw`h-full w-full rounded-3`} />}
        />
        <View style={tw`mt-3 rounded-3 bg-black60 p-3`}>
          <CarouselPaginationCell dotsLength={pictures.length} activeSlide={slide} />
        </View>
      </Sample>
      <Sample name="Carousel that loops and moves on by itself">
        <Carousel
          loop
          autoplay={2000}
          data={pictures}
          width={width}
          height={120}
          itemWidth={140}
          renderItem={(picture) => <Image source={picture} style={tw`mx-1.5 h-full rounded-3`} />}
        />
      </Sample>
      <Sample name="Still picture of a video">
        <View style={tw`h-40 overflow-hidden rounded-3`}>
          <Image source={ImgSurfing} style={tw`h-full w-full`} />
          <PlayVideo />
        </View>
      </Sample>
      <Sample name="UploadProgress">
        <UploadProgress part={0.37} onGiveUp={() => {}} />
      </Sample>
    </>
  )
}
