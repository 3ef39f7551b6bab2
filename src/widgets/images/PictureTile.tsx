import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { colors, fonts, size } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import type { PictureValue } from './files'
import { ImageBackgroundAlt } from './ImageBackgroundAlt'

interface Props {
  source?: PictureValue
  /** Shown where `source` is missing or fails. */
  sourceAlt?: PictureValue
  label: string
  /** Shows in brackets behind the label, also if the label is cut off. */
  total?: number
  /** The size of the tile. */
  style: StyleProp<ViewStyle>
  /** With a smaller label, for four tiles in a row. */
  isSmall?: boolean
  selected?: boolean
  onPress(): void
}

/** A picture to press, with a white label on its darkened lower part. */
export const PictureTile = ({ label, total, ...props }: Props) => {
  const { source, sourceAlt, style, isSmall, selected, onPress } = props
  // Limits how far large system fonts enlarge the label, so that a long word like "Yogyakarta" fits.
  const largest = isSmall ? 1 : 1.2
  const isLong = !isSmall && /\S{11}/.test(label)
  const count = total === undefined ? '' : ` (${total})`
  return (
    <TouchableOpacity accessibilityLabel={label + count} aria-selected={selected} onPress={onPress}>
      <ImageBackgroundAlt url={source} urlAlt={sourceAlt} style={[styles.picture, style]}>
        {/* The gradient needs a view of its own: Android draws none behind a `Text`. */}
        <View
          style={[
            styles.band,
            isSmall && styles.smallBand,
            !!count && styles.counted,
            isLong && styles.longBand,
          ]}
        >
          <Text
            numberOfLines={2}
            maxFontSizeMultiplier={largest}
            style={[styles.label, isSmall && styles.smallLabel]}
          >
            {label}
          </Text>
          {!!count && (
            <Text maxFontSizeMultiplier={largest} style={[styles.label, styles.count]}>
              {count.trim()}
            </Text>
          )}
        </View>
      </ImageBackgroundAlt>
      {selected && <View style={styles.frame} />}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  picture: { borderRadius: 12, overflow: 'hidden', justifyContent: 'flex-end' },
  band: {
    paddingTop: 28,
    paddingBottom: 12,
    paddingHorizontal: 8,
    backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.55) 45%, rgba(0,0,0,0.75))',
  } as ViewStyle,
  // The number stands beside the label, or below a label that needs the whole width.
  counted: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, alignItems: 'flex-end' },
  smallBand: { paddingTop: 20, paddingBottom: 8, paddingHorizontal: 2 },
  // Leaves enough width for a long word like "Petualangan", which would be broken otherwise.
  longBand: { paddingHorizontal: 4 },
  label: {
    flexShrink: 1,
    fontFamily: fonts.poppinsSemibold,
    fontSize: 14,
    lineHeight: 18,
    color: colors.white,
  },
  count: { flexShrink: 0 },
  // Makes "Yogyakarta" and "Labuan Bajo" fit on small phones, too.
  smallLabel: { fontSize: size.fullWidth < 375 ? 10 : 11, lineHeight: 14, textAlign: 'center' },
  // The frame lies outside the tile, so that choosing a tile doesn't move the others.
  frame: {
    position: 'absolute',
    inset: -3,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors.blue50,
    pointerEvents: 'none',
  },
})
