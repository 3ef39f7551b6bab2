import { View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { Glyph } from '@/widgets/base/Glyph'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'

const diameter = 92
const radius = (diameter - 2) / 2
const length = 2 * Math.PI * radius

interface Props {
  /** The share of the ring that is drawn, clockwise from the top. */
  percent: number
  onPress: () => void
}

/** A round "next" button in a ring that shows the progress. */
export function CircularProgressCell({ percent, onPress }: Props) {
  const ring = { cx: diameter / 2, cy: diameter / 2, r: radius, fill: 'none', strokeWidth: 2 }
  const drawn = (Math.min(percent, 100) / 100) * length
  return (
    <View style={tw`w-[92px] h-[92px] items-center justify-center`}>
      <View style={tw`absolute`}>
        <Svg width={diameter} height={diameter}>
          <Circle {...ring} stroke="lightgrey" />
          <Circle
            {...ring}
            stroke="#3498db"
            strokeDasharray={[drawn, length]}
            transform={`rotate(-90 ${diameter / 2} ${diameter / 2})`}
          />
        </Svg>
      </View>
      <TouchableOpacity
        onPress={onPress}
        accessibilityLabel={translator.t('next')}
        style={{ borderRadius: 31, backgroundColor: colors.blue }}
        boxProps={{ style: tw`w-[62px] h-[62px] items-center justify-center` }}
      >
        <Glyph name="md-arrow-forward" size={18} color={colors.white} />
      </TouchableOpacity>
    </View>
  )
}
