import type { ReactNode } from 'react'
import { View } from 'react-native'
import * as icons from '@/asset/icons/all'
import * as pictures from '@/asset/images'
import { tw } from '@/theme'
import { Image } from '../base/Image'
import { Typography } from '../text/Typography'

const Named = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={tw`w-[106px] items-center justify-end gap-1 rounded-2 bg-blue20 p-2`}>
    {children}
    <Typography type="xSmall-Regular" style="text-center text-[9px] leading-3">
      {name}
    </Typography>
  </View>
)

export const Icons = () => (
  <View style={tw`flex-row flex-wrap gap-2`}>
    {Object.entries(icons).map(([name, Icon]) => (
      <Named key={name} name={name}>
        <View style={tw`max-h-24 max-w-full overflow-hidden`}>
          <Icon />
        </View>
      </Named>
    ))}
  </View>
)

export const Pictures = () => (
  <View style={tw`flex-row flex-wrap gap-2`}>
    {Object.entries(pictures).map(([name, picture]) => (
      <Named key={name} name={name}>
        <Image source={picture} resizeMode="contain" style={tw`h-16 w-full`} />
      </Named>
    ))}
  </View>
)
