import type { StyleProp, ViewStyle } from 'react-native'
import { RefreshControl } from '../base/RefreshControl'
import { scrollReports } from '../base/scrollReports'

export interface ScrollingProps {
  /** Called when the user pulls down the content; the spinner shows while `isLoading`. */
  onRefresh?(): void
  isLoading?: boolean
}

/** The props that all scrolling screens share. */
export const scrolling = ({ onRefresh, isLoading = false }: ScrollingProps, style: StyleProp<ViewStyle>) =>
  ({
    refreshControl: onRefresh && <RefreshControl refreshing={isLoading} onRefresh={onRefresh} />,
    scrollEventThrottle: scrollReports,
    keyboardShouldPersistTaps: 'handled',
    showsVerticalScrollIndicator: false,
    showsHorizontalScrollIndicator: false,
    contentContainerStyle: [{ flexGrow: 1, padding: 16 }, style],
  }) as const
