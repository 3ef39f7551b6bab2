import type { RefObject } from 'react'
import type { ScrollViewInstance, ViewStyle } from 'react-native'

/** Not needed on phones: there the `ScrollView` stops at each slide by itself (`snapToInterval`). */
export const snapping: { strip?: ViewStyle; slide?: ViewStyle } = {}

export const useMouseDrag = (_strip: RefObject<ScrollViewInstance | null>, _itemWidth: number) => {}
