import { type Ref, useImperativeHandle, useState } from 'react'
import { Modal, View } from 'react-native'
import { translator } from '../../i18n'
import { colors, tw } from '../../theme'
import { ActivityIndicator } from '../base/ActivityIndicator'
import { globalOverlay } from './globalOverlay'

interface Handle {
  show(): void
  hide(): void
}

/** Takes every touch while a request runs. Calls are not counted: the first `hide` hides it. */
export const Loading = globalOverlay<Handle>(['show', 'hide'], ({ ref }: { ref: Ref<Handle> }) => {
  const [isVisible, setVisible] = useState(false)
  useImperativeHandle(ref, () => ({ show: () => setVisible(true), hide: () => setVisible(false) }), [])
  return (
    <Modal
      transparent
      hardwareAccelerated
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      visible={isVisible}
    >
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={translator.t('please_wait')}
        style={tw`fill bg-overlay10`}
      >
        <ActivityIndicator size={36} color={colors.blue50} />
      </View>
    </Modal>
  )
})
