import { type StyleProp, View, type ViewStyle } from 'react-native'
import { colors, tw } from '@/theme'

interface Props {
  dotsLength: number
  activeSlide: number
  style?: StyleProp<ViewStyle>
  dotStyle?: StyleProp<ViewStyle>
  inactiveDotStyle?: StyleProp<ViewStyle>
}

const active: ViewStyle = { width: 12, height: 4, borderRadius: 5, backgroundColor: colors.white }
const inactive: ViewStyle = {
  width: 6,
  height: 6,
  borderRadius: 3,
  backgroundColor: colors.gray5,
  transform: [{ scale: 0.7 }],
}

export const CarouselPaginationCell = ({
  dotsLength,
  activeSlide,
  style,
  dotStyle,
  inactiveDotStyle,
}: Props) => (
  <View aria-hidden style={[tw`grow flex-row items-center justify-center`, style]}>
    {Array.from({ length: dotsLength || 0 }, (_, index) => (
      <View key={index} style={{ marginHorizontal: 3 }}>
        <View style={index === activeSlide ? [active, dotStyle] : [inactive, inactiveDotStyle]} />
      </View>
    ))}
  </View>
)
