import { Text, type TextStyle } from 'react-native'
import { colors, fonts } from '@/theme'

interface Props {
  lead?: string
  leadColor?: string
  children: string
}

/** A line whose first words stand out. */
export const LeadText = ({ lead, leadColor, children }: Props) => (
  <Text numberOfLines={2} style={styles.line}>
    <Text style={[styles.lead, !!leadColor && { color: leadColor }]}>{lead}</Text>
    {children}
  </Text>
)

const styles = {
  line: {
    flexShrink: 1,
    fontFamily: fonts.poppinsRegular,
    fontSize: 14,
    lineHeight: 20,
    color: colors.black60,
  } satisfies TextStyle,
  lead: { fontFamily: fonts.poppinsSemibold },
}
