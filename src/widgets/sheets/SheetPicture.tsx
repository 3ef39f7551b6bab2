import type { ImageSourcePropType } from 'react-native'
import { tw } from '@/theme'
import { Image } from '../base/Image'

/** A picture above a sheet's title. The drawings differ in width, so "contain" keeps them whole. */
export const SheetPicture = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} resizeMode="contain" style={tw`mb-6 h-[122px]`} />
)
