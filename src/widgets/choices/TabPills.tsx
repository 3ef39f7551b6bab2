import { StyleSheet, View } from 'react-native'
import { colors } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

interface Props {
  titles: readonly string[]
  index: number
  onSelect(index: number): void
}

/**
 * Two or three tabs that share the width; the chosen one is filled. For more, or longer words, use
 * `FilterChips`.
 */
export const TabPills = ({ titles, index, onSelect }: Props) => (
  <View style={styles.pills} role="tablist">
    {titles.map((title, i) => (
      <TouchableOpacity
        key={title}
        accessibilityRole="tab"
        aria-selected={i === index}
        hitSlop={{ top: 4, bottom: 4 }}
        style={styles.pill}
        boxProps={{ style: [styles.inPill, i === index && styles.chosen] }}
        onPress={() => onSelect(i)}
      >
        <Typography type="Small-Semibold" color={i === index ? 'white' : 'blue40'}>
          {title}
        </Typography>
      </TouchableOpacity>
    ))}
  </View>
)

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', padding: 4, borderRadius: 24, backgroundColor: colors.blue10 },
  pill: { flex: 1 },
  inPill: { height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: colors.blue50 },
})
