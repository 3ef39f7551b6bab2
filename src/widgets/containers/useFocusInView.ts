import { type RefObject, useRef } from 'react'
import { type ScrollViewInstance, type ScrollViewProps, TextInput } from 'react-native'

/** The height of three lines, which a message takes on a small phone. */
const messageRoom = 72
/** After this many milliseconds the keyboard is open, and the system has scrolled to the field. */
const delay = 300

/**
 * Phones scroll a field just to the edge of the keyboard, which then covers the error message below the
 * field. These props, given to the `ScrollView`, make it scroll on until there is room for the message, too.
 */
export function useFocusInView(page: RefObject<ScrollViewInstance | null>): ScrollViewProps {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  function show() {
    const list = page.current
    const field = list && TextInput.State.currentlyFocusedInput()
    if (!field || !list.contains(field)) return
    const { bottom, height } = field.getBoundingClientRect()
    const seen = list.getBoundingClientRect()
    const hidden = bottom + messageRoom - seen.bottom
    // A field that fills the screen stays where it is, so that the line being typed remains visible.
    if (hidden > 0 && height + messageRoom < seen.height) list.scrollTo({ y: list.scrollTop + hidden })
  }
  function later() {
    clearTimeout(timer.current)
    timer.current = setTimeout(show, delay)
  }
  // `onLayout` follows the opening keyboard. If it is open already, the next field only gets the focus.
  return { onLayout: later, onFocus: later }
}
