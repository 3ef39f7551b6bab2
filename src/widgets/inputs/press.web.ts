import type { TextInputProps, ViewInstance, ViewProps } from 'react-native'

/** A browser takes the focus away before the press counts, unless it is told not to. */
export const keepFocus = {
  onMouseDown: (event: MouseEvent) => {
    if (!(event.target as Element).matches('input, textarea')) event.preventDefault()
  },
} as ViewProps

/** Not before the click: what moves at the end of a touch gets the mouse events that follow it in the wrong place. */
export const onPress = (run: () => void) => ({ onClick: run }) as ViewProps

/**
 * A press that brings the focus sets the cursor afterwards, so the text is selected once more then; not what somebody has
 * written over it meanwhile, whose first digit would be lost to the second one.
 */
export const writeOver = {
  onFocus({ target }: { target: HTMLInputElement }) {
    const shown = target.value
    target.select()
    setTimeout(() => {
      if (target.value === shown && target === document.activeElement) target.select()
    })
  },
} as unknown as Pick<TextInputProps, 'onFocus'>

/** A browser takes the end of a drag with the mouse for a click on what lies under it. */
export function dropClick() {
  const stop = (event: Event) => event.stopPropagation()
  addEventListener('click', stop, { capture: true })
  setTimeout(() => removeEventListener('click', stop, { capture: true }))
}

/** A field loses its focus when the press begins: what moves a button away must wait until the press has counted. */
export const afterPress = (run: () => void) => {
  if (document.querySelector(':active')) addEventListener('mouseup', () => setTimeout(run), { once: true })
  else run()
}

/** The field of a return key loses its focus only after the key has been heard. */
export const afterReturnKey = (run: () => void) => setTimeout(run)

/** Who goes through the page with the Tab key is on the way to the box before it, and lost behind it. */
export const whenFocusLeaves = (box: ViewInstance | null, run: () => void) =>
  setTimeout(() => {
    const now = document.activeElement!
    const isThere = (box as unknown as Node)?.compareDocumentPosition(now)
    const isNear = isThere & (Node.DOCUMENT_POSITION_PRECEDING | Node.DOCUMENT_POSITION_CONTAINED_BY)
    if (!isNear || now === document.body) run()
  })
