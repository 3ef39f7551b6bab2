import type { TextInputProps, ViewInstance, ViewProps } from 'react-native'

/** Otherwise a browser takes the focus from the text field as soon as the mouse button is pressed. */
export const keepFocus = {
  onMouseDown: (event: MouseEvent) => {
    if (!(event.target as Element).matches('input, textarea')) event.preventDefault()
  },
} as ViewProps

/**
 * Waits for the click instead of the end of the touch. Browsers send mouse events after a touch: if the
 * content moved before them, they would hit something else.
 */
export const onPress = (run: () => void) => ({ onClick: run }) as ViewProps

/**
 * Browsers set the cursor after the focus event, which ends the selection, so the text is selected again
 * then. If the user has typed a digit already, it is not selected: the next one would replace it.
 */
export const selectOnFocus = {
  onFocus({ target }: { target: HTMLInputElement }) {
    const shown = target.value
    target.select()
    setTimeout(() => {
      if (target.value === shown && target === document.activeElement) target.select()
    })
  },
} as unknown as Pick<TextInputProps, 'onFocus'>

/** Browsers treat the end of a drag with the mouse as a click on what is under it. This drops that click. */
export function dropClick() {
  const stop = (event: Event) => event.stopPropagation()
  addEventListener('click', stop, { capture: true })
  setTimeout(() => removeEventListener('click', stop, { capture: true }))
}

/**
 * A field loses the focus when a press begins. What moves the content then has to wait for the end of the
 * press, or the button would move away from under the finger.
 */
export const afterPress = (run: () => void) => {
  if (document.querySelector(':active')) addEventListener('mouseup', () => setTimeout(run), { once: true })
  else run()
}

/** In browsers, a field may lose the focus after the handler of its return key has run. */
export const afterReturnKey = (run: () => void) => setTimeout(run)

/** With the Tab key, users reach the box from what stands before it, so a focus there has not left it yet. */
export const whenFocusLeaves = (box: ViewInstance | null, run: () => void) =>
  setTimeout(() => {
    const now = document.activeElement!
    const isThere = (box as unknown as Node)?.compareDocumentPosition(now)
    const isNear = isThere & (Node.DOCUMENT_POSITION_PRECEDING | Node.DOCUMENT_POSITION_CONTAINED_BY)
    if (!isNear || now === document.body) run()
  })
