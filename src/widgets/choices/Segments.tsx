import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { type TextKey, translator } from '@/i18n'
import { colors, themeStyles, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

interface Props {
  tabs: readonly TextKey[]
  selected: number
  onSelect(tab: number): void
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>
}

/** The tabs of a detail screen, on a grey track that they share. The chosen one is a white pill. */
export const Segments = ({ tabs, selected, onSelect, style }: Props) => (
  <Animated.View role="tablist" style={[styles.track, style]}>
    {tabs.map((tab, i) => (
      <TouchableOpacity
        key={tab}
        accessibilityRole="tab"
        aria-selected={i === selected}
        hitSlop={{ top: 4, bottom: 4 }}
        style={[tw`fill rounded-5`, i === selected && [tw`bg-white`, themeStyles.cardShadow]]}
        boxProps={{ style: tw`fill items-center justify-center` }}
        onPress={() => onSelect(i)}
      >
        <Typography type="Small-Semibold" color={i === selected ? 'blue50' : 'black40'}>
          {translator.t(tab)}
        </Typography>
      </TouchableOpacity>
    ))}
  </Animated.View>
)

const styles = StyleSheet.create({
  track: { height: 44, flexDirection: 'row', padding: 4, borderRadius: 22, backgroundColor: colors.blackNew },
})
