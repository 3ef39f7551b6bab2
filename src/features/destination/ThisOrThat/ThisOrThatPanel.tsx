import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { translator } from '@/i18n'
import { maxAppWidth } from '@/platform/page'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { ThisOrThatOption } from '../records'

interface Props {
  /** Only the first two are offered. */
  options: readonly ThisOrThatOption[]
  onPress(option: ThisOrThatOption): void
}

const height = 250

/** Two pictures that lean towards each other; a tap chooses one. */
export function ThisOrThatPanel({ options, onPress }: Props) {
  const width = Math.min(useWindowDimensions().width, maxAppWidth) / 2
  return (
    <View style={styles.pair}>
      {options.slice(0, 2).map((option, i) => (
        <TouchableOpacity
          key={option.category_id}
          accessibilityLabel={option.name}
          onPress={() => onPress(option)}
          style={[{ width, height }, i ? styles.right : styles.left]}
          boxProps={{ style: tw`fill overflow-hidden rounded-4 bg-black20` }}
        >
          <ImageAlt source={option.image} style={StyleSheet.absoluteFill} />
          <View style={[styles.band, i ? styles.top : styles.bottom]}>
            <Typography type="Body" color="white" style="text-center">
              {option.name}
            </Typography>
          </View>
        </TouchableOpacity>
      ))}
      <View style={[styles.badge, { left: width - 20 }]}>
        <Typography type="Small-Semibold" maxFontSizeMultiplier={1.15}>
          {translator.t('or2')}
        </Typography>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', paddingVertical: 40, height: height + 46 + 80 },
  left: { zIndex: 1, transform: [{ rotate: '-5deg' }, { scale: 0.9 }] },
  right: { marginTop: 46, transform: [{ rotate: '5deg' }, { scale: 0.9 }] },
  band: { position: 'absolute', left: 0, right: 0, padding: 16 },
  top: { top: 0, paddingBottom: 40, backgroundImage: 'linear-gradient(rgba(0,0,0,0.6), rgba(0,0,0,0))' },
  bottom: { bottom: 0, paddingTop: 40, backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.6))' },
  badge: {
    ...tw`absolute items-center justify-center bg-yellow30`,
    pointerEvents: 'none',
    zIndex: 2,
    top: 165,
    width: 40,
    height: 40,
    borderRadius: 20,
  } as ViewStyle,
})
