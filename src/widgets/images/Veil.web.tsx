import { View } from 'react-native'
import { colors } from '@/theme'

/** Disappears without fading: in browsers, fading the pictures of a list would slow down its scrolling. */
export const Veil = ({ isOpen }: { isOpen: boolean }) =>
  !isOpen && (
    <View
      style={{ position: 'absolute', inset: 0, backgroundColor: colors.iceBlue, pointerEvents: 'none' }}
    />
  )
