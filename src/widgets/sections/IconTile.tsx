import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { colors, fonts, size, tw } from '@/theme'
import { Grey, Shimmer } from '../base/Shimmer'
import { TouchableOpacity } from '../base/TouchableOpacity'
import type { PictureValue } from '../images/files'
import { ImageAlt } from '../images/ImageAlt'

interface Props {
  name: string
  source?: PictureValue
  /** Shown where `source` is missing or fails. */
  sourceAlt?: PictureValue
  /** Shows instead of a picture. */
  icon?: ReactNode
  onPress: () => void
}

/** The tile of a category. Four tiles fill the width, unless they would be too narrow for a word. */
export const IconTile = ({ name, icon, source, sourceAlt, onPress }: Props) => (
  <TouchableOpacity onPress={onPress} boxProps={{ style: styles.tile }}>
    <View style={[styles.square, tw`bg-blue10`]}>
      {icon ?? <ImageAlt source={source} sourceAlt={sourceAlt} resizeMode="contain" style={tw`h-6 w-6`} />}
    </View>
    <Text numberOfLines={2} maxFontSizeMultiplier={1.2} style={styles.name}>
      {name}
    </Text>
  </TouchableOpacity>
)

export const LoadingTile = () => (
  <Shimmer style={styles.tile}>
    <Grey style={styles.square} />
    <Grey style="mt-[10px] h-3 w-12 rounded-1" />
  </Shimmer>
)

const styles = StyleSheet.create({
  tile: { width: Math.max(66, (size.fullWidth - 40) / 4), minHeight: 96, alignItems: 'center' },
  square: {
    width: 56,
    height: 56,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: {
    marginTop: 8,
    fontFamily: fonts.poppinsRegular,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.black60,
  },
})
