import { StyleSheet, View } from 'react-native'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.IMAGE_DETAIL]: { files: string; caption?: string }
  }
}

type Props = ScreenProps<typeof name.IMAGE_DETAIL>

/** A photo of a business, full screen. */
export default function ImageDetail({ route }: Props) {
  const { files, caption } = route.params
  return (
    <View style={tw`fill bg-black60`}>
      <ImageAlt source={files} resizeMode="contain" style={StyleSheet.absoluteFill} />
      {!!caption && (
        <View style={tw`absolute inset-x-4 bottom-4 rounded-3 bg-black10 p-4`}>
          <Typography type="Small-Regular" style="leading-5" numberOfLines={8}>
            {caption}
          </Typography>
        </View>
      )}
    </View>
  )
}
