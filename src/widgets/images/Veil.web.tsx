import { View } from 'react-native'
import { colors } from '@/theme'

/** Does not fade: browsers would do so beside the scrolling, for each picture of a list that arrives meanwhile. */
export const Veil = ({ isOpen }: { isOpen: boolean }) =>
  !isOpen && (
    <View
      style={{ position: 'absolute', inset: 0, backgroundColor: colors.iceBlue, pointerEvents: 'none' }}
    />
  )
