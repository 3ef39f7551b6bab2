import { type Ref, useImperativeHandle, useState } from 'react'
import { Blocker } from './Blocker'
import { globalOverlay } from './globalOverlay'

interface Handle {
  show(): void
  hide(): void
}

/** Takes every touch while a request runs. Calls are not counted: the first `hide` hides it. */
export const Loading = globalOverlay<Handle>(['show', 'hide'], ({ ref }: { ref: Ref<Handle> }) => {
  const [isVisible, setVisible] = useState(false)
  useImperativeHandle(ref, () => ({ show: () => setVisible(true), hide: () => setVisible(false) }), [])
  return isVisible && <Blocker />
})
