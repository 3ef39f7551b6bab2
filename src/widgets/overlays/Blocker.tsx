import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Keyboard } from 'react-native'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { ActivityIndicator } from '../base/ActivityIndicator'
import { isNative } from '../base/animation'
import { Layer } from './Layer'

/**
 * Covers the app: what is below can't be pressed, or left with the back key. It shows its children or a
 * spinner, but only after a quarter of a second, so that short waits don't flicker.
 */
export const Blocker = ({ children }: { children?: ReactNode }) => {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 150, delay: 250, useNativeDriver: isNative }).start()
    // A phone's keyboard lies above this layer: users could still type and submit.
    Keyboard.dismiss()
  }, [])
  return (
    <Layer kind="blocker" label={translator.t('please_wait')} testID="loading-overlay">
      <Animated.View style={[tw`fill`, !children && tw`bg-overlay10`, { opacity }]}>
        {children || <ActivityIndicator size={36} color={colors.blue50} />}
      </Animated.View>
    </Layer>
  )
}
