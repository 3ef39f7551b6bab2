import { View } from 'react-native'
import Svg, { Line } from 'react-native-svg'
import { colors, tw } from '@/theme'

export const DashedLine = ({ color = colors.line }: { color?: string }) => (
  <View aria-hidden style={tw`h-px w-full`}>
    <Svg width="100%" height={1}>
      <Line x1="0" y1="0.5" x2="100%" y2="0.5" stroke={color} strokeWidth={1} strokeDasharray={[5, 4]} />
    </Svg>
  </View>
)
