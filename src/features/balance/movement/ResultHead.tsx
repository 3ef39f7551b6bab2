import { View } from 'react-native'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  picture: number
  title?: string
  text?: string
}

/** Tells with a picture how a payment or withdrawal has ended. */
export const ResultHead = ({ picture, title, text }: Props) => (
  <View style={tw`items-center gap-2 pb-8 pt-4`}>
    <Image source={picture} style={{ width: 208, height: 154 }} resizeMode="contain" aria-hidden />
    <Typography type="Heading3" role="heading" style="text-center" containerStyle="mt-4">
      {title}
    </Typography>
    {!!text && (
      <Typography type="Small-Regular" color="black40" style="text-center">
        {text}
      </Typography>
    )}
  </View>
)
