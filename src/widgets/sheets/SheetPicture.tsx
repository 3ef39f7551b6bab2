import type { ImageSourcePropType } from 'react-native'
import { tw } from '@/theme'
import { Image } from '../base/Image'

/** Stands above a sheet's title. The drawings differ in width, and none is cut. */
export const SheetPicture = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} resizeMode="contain" style={tw`mb-6 h-[122px]`} />
)
