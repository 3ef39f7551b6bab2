import { useEffect, useState } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native'
import { translator } from '@/i18n'
import { maxAppWidth } from '@/platform/page'
import { colors, tw } from '@/theme'
import { isNative } from '@/widgets/base/animation'
import { Touchable } from '@/widgets/base/Touchable'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import type { SuitcaseRecommendation } from '../records'

const interval = 10_000

/** The photos of a card, one after the other; a tap at either edge turns them. */
export function CarouselSuitPanel({ photos = [] }: Partial<Pick<SuitcaseRecommendation, 'photos'>>) {
  const width = Math.min(useWindowDimensions().width, maxAppWidth)
  const count = photos.length
  const [current, setCurrent] = useState(0)
  const [offset] = useState(() => new Animated.Value(0))
  const turn = (by: number) => setCurrent((now) => (now + by + count) % count)

  useEffect(() => {
    Animated.spring(offset, {
      toValue: -current * width,
      overshootClamping: true,
      useNativeDriver: isNative,
    }).start()
  }, [current, width])
  useEffect(() => {
    if (count < 2) return
    const timer = setInterval(turn, interval, 1)
    return () => clearInterval(timer)
  }, [count])

  const { t } = translator
  const edges = [
    { by: -1, label: t('back'), side: { left: 0 } },
    { by: 1, label: t('next'), side: { right: 0 } },
  ]
  return (
    <View style={tw`fill overflow-hidden bg-black20`}>
      <Animated.View style={[tw`fill flex-row`, { transform: [{ translateX: offset }] }]}>
        {photos.map(({ photo_id, filename }) => (
          <ImageAlt key={photo_id} source={filename} style={{ width, height: '100%' }} />
        ))}
      </Animated.View>
      {count > 1 && (
        <>
          <View style={styles.bars}>
            {photos.map(({ photo_id }, i) => (
              <View key={photo_id} style={[styles.bar, i === current && { backgroundColor: colors.white }]} />
            ))}
          </View>
          {edges.map(({ by, label, side }) => (
            <Touchable
              key={by}
              accessibilityLabel={label}
              onPress={() => turn(by)}
              style={[styles.edge, side]}
            />
          ))}
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bars: { position: 'absolute', top: 10, left: 10, right: 10, flexDirection: 'row', gap: 8 },
  bar: { flex: 1, height: 4, borderRadius: 2, backgroundColor: 'rgba(51, 51, 51, 0.3)' },
  edge: { position: 'absolute', top: 0, bottom: 0, width: '20%' },
})
