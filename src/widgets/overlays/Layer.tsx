import { useRef } from 'react'
import { StyleSheet, View, type ViewInstance, type ViewProps } from 'react-native'
import { type LayerKind, useCovered } from './layers'
import { useTopLayer } from './useTopLayer'

interface Props extends ViewProps {
  kind: LayerKind
  /** False while the layer closes: it still takes all touches, but the back key goes to the layer below. */
  isOpen?: boolean
  /** The back key was pressed. */
  onBack?(): void
  /** What screen readers call the layer. */
  label?: string
}

/**
 * Covers the whole window above the screens, and takes every touch. The app draws all such layers itself
 * instead of using React Native's `Modal`, because iOS can't show two of those at once.
 */
export function Layer({ kind, isOpen = true, onBack = () => {}, label, style, ...props }: Props) {
  const box = useRef<ViewInstance>(null)
  useTopLayer(box, kind, isOpen, onBack)
  return (
    <View
      ref={box}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      aria-label={label}
      tabIndex={-1}
      {...useCovered(box, kind)}
      {...props}
      style={[styles.layer, style]}
    />
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
})
