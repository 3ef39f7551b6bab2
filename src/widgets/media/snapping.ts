import type { RefObject } from 'react'
import type { ScrollViewInstance, ViewStyle } from 'react-native'

/** Phones stop at a slide by the strip's own properties. */
export const snapping: { strip?: ViewStyle; slide?: ViewStyle } = {}

export const useMouseDrag = (_strip: RefObject<ScrollViewInstance | null>, _itemWidth: number) => {}
