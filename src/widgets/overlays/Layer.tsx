import { useRef } from 'react'
import { StyleSheet, View, type ViewInstance, type ViewProps } from 'react-native'
import { type LayerKind, useCovered } from './layers'
import { useTopLayer } from './useTopLayer'

interface Props extends ViewProps {
  kind: LayerKind
  /** False once it is on its way out: it still takes the touches, but no longer the back key. */
  isOpen?: boolean
  /** The back key was pressed. */
  onBack?(): void
  /** What screen readers call it. */
  label?: string
}

/**
 * Lies above the screens, over the whole window, and takes every touch. All such layers are the app's own: beside a
 * dialog of the system, iOS would never show the second one, nor any after it.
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
      {...useCovered(kind)}
      {...props}
      style={[styles.layer, style]}
    />
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
})
