import { isValidElement, type ReactElement } from 'react'
import { type ImageSourcePropType, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { IcPlusCircle } from '@/asset/icons/actions'
import { IcEmptySearch } from '@/asset/icons/empty'
import type { Icon } from '@/asset/icons/icon'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useMember } from '@/state/useMember'
import { colors, fonts, tw } from '@/theme'
import { Image } from '../base/Image'
import { ButtonWithIcon } from '../buttons/ButtonWithIcon'

interface Props {
  /** An element, an icon or a picture of the app. */
  image?: ReactElement | Icon | ImageSourcePropType
  title?: string
  desc?: string
  /** Hides the button that adds a place. */
  normal?: boolean
}

const titleStyle: TextStyle = {
  fontFamily: fonts.poppinsSemibold,
  fontSize: 24,
  lineHeight: 30,
  color: colors.gray2,
  textAlign: 'center',
}
const descStyle: TextStyle = {
  paddingTop: 16,
  fontFamily: fonts.poppinsRegular,
  fontSize: 16,
  lineHeight: 20,
  color: colors.black40,
  textAlign: 'center',
}
const frame: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 28,
  backgroundColor: colors.white,
}

const isPicture = (image: object | number): image is ImageSourcePropType =>
  typeof image === 'number' || 'uri' in image

function draw(image: NonNullable<Props['image']>) {
  if (isValidElement(image)) return image
  if (isPicture(image)) return <Image source={image} />
  const Drawn = image as Icon
  return <Drawn />
}

function AddPlace() {
  const asMember = useMember()
  return (
    <ButtonWithIcon
      leftIcon
      iconSource={<IcPlusCircle />}
      text={translator.t('add_place')}
      buttonStyle={frame}
      textStyle={{ marginLeft: 12 }}
      onPress={() => asMember(() => service.navigate(name.ADD_PLACE))}
    />
  )
}

export function SearchNotFoundPanel({ image = IcEmptySearch, title, desc, normal = false }: Props) {
  return (
    <>
      <View style={tw`items-center pt-[60px]`}>
        {draw(image)}
        <View style={tw`py-10`}>
          <Text style={titleStyle}>{title ?? translator.t('searchNotFound')}</Text>
          <Text style={descStyle}>{desc ?? translator.t('searchNotFoundDesc')}</Text>
        </View>
      </View>
      {!normal && <AddPlace />}
    </>
  )
}
