import { type ReactNode, useState } from 'react'
import { StyleSheet, useWindowDimensions, type ViewProps } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { translator } from '@/i18n'
import { maxAppWidth } from '@/platform/page'
import { colors } from '@/theme'
import { Glyph } from '@/widgets/base/Glyph'
import { dropClick } from '@/widgets/inputs/press'

export type Side = 'left' | 'right'

interface Props {
  isTop: boolean
  /** Called when the card is released far or fast enough to fly away. */
  onSwiped(side: Side): void
  /** Called when the card is out of sight. */
  onGone(): void
  children: ReactNode
}

/** From this speed on, in points a second, a short flick is enough. */
const flickSpeed = 500
const flight = { duration: 60 }

/**
 * Follows the finger or the mouse, and flies away or springs back when it is released. The next card can be
 * swiped while this one still flies.
 */
export function SwipeCard({ isTop, onSwiped, onGone, children }: Props) {
  const width = Math.min(useWindowDimensions().width, maxAppWidth)
  const x = useSharedValue(0)
  // A released card ignores touches: they are meant for the card below.
  const [isReleased, setReleased] = useState(false)
  const release = (side: Side) => {
    setReleased(true)
    onSwiped(side)
  }

  const pan = usePanGesture({
    activeOffsetX: [-8, 8],
    failOffsetY: [-20, 20],
    onUpdate({ translationX }) {
      x.value = translationX
    },
    onDeactivate({ translationX, velocityX }) {
      scheduleOnRN(dropClick)
      const isFlicked = Math.abs(velocityX) > flickSpeed && velocityX * translationX > 0
      if (Math.abs(translationX) < width * 0.3 && !isFlicked) {
        x.value = withSpring(0)
        return
      }
      const side = translationX > 0 ? 'right' : 'left'
      scheduleOnRN(release, side)
      x.value = withTiming(Math.sign(translationX) * width * 1.3, flight, () => scheduleOnRN(onGone))
    },
  })

  const card = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { rotate: `${(x.value / width) * 8}deg` }],
    // Fades only after a third of the way: before that, the texts of both cards would mix.
    opacity: 1 - Math.max(Math.abs(x.value) / width - 0.35, 0),
  }))
  const pass = useAnimatedStyle(() => ({ opacity: Math.min(Math.max(-x.value / (width * 0.25), 0), 1) }))
  const like = useAnimatedStyle(() => ({ opacity: Math.min(Math.max(x.value / (width * 0.25), 0), 1) }))

  /** Screen readers offer both sides as actions, for people who can't swipe. */
  const choose = (side: Side) => {
    onSwiped(side)
    onGone()
  }
  // A browser's Tab key must not reach the buttons of the cards below.
  const browser = { inert: !isTop } as ViewProps
  const { t } = translator
  return (
    <GestureDetector gesture={pan}>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.card, isReleased && styles.released, card]}
        aria-hidden={!isTop}
        {...browser}
        accessibilityActions={[
          { name: 'left', label: t('swipe_left') },
          { name: 'right', label: t('swipe_right') },
        ]}
        onAccessibilityAction={({ nativeEvent }) => choose(nativeEvent.actionName as Side)}
      >
        {children}
        <Animated.View style={[styles.mark, { right: 20 }, pass]}>
          <Glyph name="close-circle-outline" size={75} color={colors.white} />
        </Animated.View>
        <Animated.View style={[styles.mark, { left: 20 }, like]}>
          <Glyph name="checkmark-circle-outline" size={75} color={colors.blue} />
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, overflow: 'hidden' },
  released: { pointerEvents: 'none' },
  mark: { position: 'absolute', top: '35%', pointerEvents: 'none' },
})
