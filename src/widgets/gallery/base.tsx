import { View } from 'react-native'
import { colors, tw } from '@/theme'
import { ActivityIndicator } from '../base/ActivityIndicator'
import { DashedLine } from '../base/DashedLine'
import { Glyph } from '../base/Glyph'
import { Grey, Shimmer } from '../base/Shimmer'
import { Touchable } from '../base/Touchable'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'
import { Sample } from './Sample'

export const Base = () => (
  <>
    <Sample name="Touchable, TouchableOpacity">
      <View style={tw`gap-3`}>
        <Touchable
          rippleColor={colors.blue}
          style={tw`rounded-2 bg-blue10 p-4`}
          rippleContainerBorderRadius={8}
        >
          <Typography>Ripple</Typography>
        </Touchable>
        <TouchableOpacity style={tw`rounded-2 bg-blue10 p-4`}>
          <Typography>Fades</Typography>
        </TouchableOpacity>
      </View>
    </Sample>
    <Sample name="ActivityIndicator">
      <View style={tw`flex-row gap-4`}>
        <ActivityIndicator unFull />
        <ActivityIndicator unFull size={32} color={colors.green50} />
      </View>
    </Sample>
    <Sample name="Glyph">
      <View style={tw`flex-row gap-4`}>
        <Glyph name="ios-refresh" />
        <Glyph name="ios-close-outline" />
        <Glyph name="md-arrow-back" />
        <Glyph name="play-circle" />
        <Glyph name="trash-outline" color={colors.red} />
      </View>
    </Sample>
    <Sample name="DashedLine">
      <DashedLine />
    </Sample>
    <Sample name="Shimmer">
      <Shimmer>
        <Grey style="h-40 rounded-2" />
        <Grey style="mt-3 h-5 w-2/3 rounded-1" />
        <View style={tw`mt-2 flex-row justify-between`}>
          <Grey style="h-4 w-24 rounded-1" />
          <Grey style="h-4 w-16 rounded-1" />
        </View>
      </Shimmer>
    </Sample>
  </>
)
