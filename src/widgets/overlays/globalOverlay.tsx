import type { ComponentType, Ref } from 'react'

/**
 * A component that the root mounts once and that any code reaches through calls on the component itself. A call while
 * none is mounted does nothing.
 */
export function globalOverlay<Handle extends object>(
  operations: (keyof Handle)[],
  Inner: ComponentType<{ ref: Ref<Handle> }>,
) {
  let mounted: Handle | null = null
  const Overlay = () => (
    <Inner
      ref={(instance) => {
        mounted = instance
      }}
    />
  )
  const call =
    (operation: keyof Handle) =>
    (...details: unknown[]) => {
      const run = mounted?.[operation] as ((...details: unknown[]) => void) | undefined
      run?.(...details)
    }
  const calls = Object.fromEntries(operations.map((operation) => [operation, call(operation)]))
  return Object.assign(Overlay, calls as Handle)
}
