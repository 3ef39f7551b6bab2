import type { ComponentType, Ref } from 'react'

/**
 * Makes a component that the app's root mounts once. Any code can call its operations on the component
 * itself, for example `Loading.show()`. Before it is mounted, such calls do nothing.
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
