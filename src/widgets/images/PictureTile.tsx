import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { colors, fonts } from '../../theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import type { PictureValue } from './files'
import { ImageBackgroundAlt } from './ImageBackgroundAlt'

interface Props {
  source?: PictureValue
  /** Shown where `source` is missing or fails. */
  sourceAlt?: PictureValue
  label: string
  /** Its size. */
  style: StyleProp<ViewStyle>
  onPress(): void
}

/** A picture that leads somewhere, with white words on its darkened lower part. */
export const PictureTile = ({ source, sourceAlt, label, style, onPress }: Props) => (
  <TouchableOpacity onPress={onPress}>
    <ImageBackgroundAlt url={source} urlAlt={sourceAlt} style={[styles.picture, style]}>
      <View style={styles.band}>
        <Text numberOfLines={2} style={styles.label}>
          {label}
        </Text>
      </View>
    </ImageBackgroundAlt>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  picture: { borderRadius: 12, overflow: 'hidden', justifyContent: 'flex-end' },
  band: {
    paddingTop: 28,
    paddingBottom: 12,
    paddingHorizontal: 12,
    backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.5) 45%, rgba(0,0,0,0.7))',
  } as ViewStyle,
  label: { fontFamily: fonts.poppinsSemibold, fontSize: 14, lineHeight: 18, color: colors.white },
})
