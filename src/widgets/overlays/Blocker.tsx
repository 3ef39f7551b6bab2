import { type ReactNode, useEffect } from 'react'
import { Keyboard } from 'react-native'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { ActivityIndicator } from '../base/ActivityIndicator'
import { Layer } from './Layer'

/** A spinner above everything else, which nothing can be pressed under, nor left by the back key. What it holds can. */
export const Blocker = ({ children }: { children?: ReactNode }) => {
  // A phone's keyboard lies above it, and would still write and send.
  useEffect(() => Keyboard.dismiss(), [])
  return (
    <Layer
      kind="blocker"
      label={translator.t('please_wait')}
      style={tw`bg-overlay10`}
      testID="loading-overlay"
    >
      <ActivityIndicator size={36} color={colors.blue50} />
      {children}
    </Layer>
  )
}
