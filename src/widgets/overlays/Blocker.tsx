import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Keyboard } from 'react-native'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { ActivityIndicator } from '../base/ActivityIndicator'
import { isNative } from '../base/animation'
import { Layer } from './Layer'

/**
 * Lies above everything else, which can't be pressed then, nor left by the back key: with a spinner, or with what it holds.
 * Short waits don't show it.
 */
export const Blocker = ({ children }: { children?: ReactNode }) => {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 150, delay: 250, useNativeDriver: isNative }).start()
    // A phone's keyboard lies above it, and would still write and send.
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
