import { type RefObject, useRef } from 'react'
import { type ScrollViewInstance, type ScrollViewProps, TextInput } from 'react-native'

/** Three lines, as much as a message takes on a small phone. */
const messageRoom = 72
/** By then the keyboard has come, and the system has scrolled as far as it does by itself. */
const delay = 300

/**
 * Phones scroll a field just to the edge of their keyboard, which then hides why the field was refused. Given to what
 * scrolls, this goes on until there is room for the message as well.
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
    // Of a text that fills the screen, the line that is being written counts.
    if (hidden > 0 && height + messageRoom < seen.height) list.scrollTo({ y: list.scrollTop + hidden })
  }
  function later() {
    clearTimeout(timer.current)
    timer.current = setTimeout(show, delay)
  }
  // The keyboard takes its part of the room, or is there already when the next field gets the focus.
  return { onLayout: later, onFocus: later }
}
