import { type ImageSourcePropType, View } from 'react-native'
import { tw } from '../../../theme'
import { Button, ContainerSafeAreaViewWrap, Image, Typography } from '../../../widgets'

interface Way {
  label: string
  onPress(): void
}

interface Props {
  picture: ImageSourcePropType
  title: string
  text: string
  first: Way
  second: Way
}

/** The end of a long form, with two ways on. */
export const ThankYou = ({ picture, title, text, first, second }: Props) => (
  <ContainerSafeAreaViewWrap viewStyle={tw`p-5`}>
    <View style={tw`fill items-center justify-center gap-3`}>
      <Image source={picture} resizeMode="contain" style={tw`mb-5 h-56 w-56`} />
      <Typography type="Heading2" role="heading" style="text-center">
        {title}
      </Typography>
      <Typography type="Small-Regular" color="black40" style="text-center leading-5">
        {text}
      </Typography>
    </View>
    <View style={tw`gap-3`}>
      <Button text={first.label} onPress={first.onPress} />
      <Button onlyBorder text={second.label} onPress={second.onPress} />
    </View>
  </ContainerSafeAreaViewWrap>
)
