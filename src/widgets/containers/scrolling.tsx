import type { StyleProp, ViewStyle } from 'react-native'
import { RefreshControl } from '../base/RefreshControl'

export interface ScrollingProps {
  /** Pulling down calls it; `isLoading` keeps the spinner. */
  onRefresh?(): void
  isLoading?: boolean
}

/** What everything that scrolls a screen has in common. */
export const scrolling = ({ onRefresh, isLoading = false }: ScrollingProps, style: StyleProp<ViewStyle>) =>
  ({
    refreshControl: onRefresh && <RefreshControl refreshing={isLoading} onRefresh={onRefresh} />,
    scrollEventThrottle: 64,
    keyboardShouldPersistTaps: 'handled',
    showsVerticalScrollIndicator: false,
    showsHorizontalScrollIndicator: false,
    contentContainerStyle: [{ flexGrow: 1, padding: 16 }, style],
  }) as const
