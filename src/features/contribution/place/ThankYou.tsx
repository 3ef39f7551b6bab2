import type { ImageSourcePropType } from 'react-native'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { Button } from '@/widgets/buttons/Button'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'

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

/** Says thanks after a long form has been sent, with two buttons to go on. */
export const ThankYou = ({ picture, title, text, first, second }: Props) => (
  <ContainerScrollViewWrap
    scrollViewStyle={tw`items-center justify-center gap-3`}
    ListFooterComponent={
      <FormFooter>
        <Button text={first.label} onPress={first.onPress} />
        <Button onlyBorder marginTop={12} text={second.label} onPress={second.onPress} />
      </FormFooter>
    }
  >
    <Image source={picture} resizeMode="contain" style={tw`mb-5 h-56 w-56`} />
    <Typography type="Heading2" role="heading" style="text-center">
      {title}
    </Typography>
    <Typography type="Small-Regular" color="black40" style="text-center leading-5">
      {text}
    </Typography>
  </ContainerScrollViewWrap>
)
