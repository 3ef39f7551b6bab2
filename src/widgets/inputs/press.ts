import type { TextInputProps, ViewInstance, ViewProps } from 'react-native'

/** Props for a box: a press inside it leaves the focus where it is. */
export const keepFocus: ViewProps = {}

/** Props for a box: a press anywhere in it runs the function. */
export const onPress = (run: () => void): ViewProps => ({
  onStartShouldSetResponder: () => true,
  onResponderRelease: run,
})

/** Props for a text field: typing replaces its text. */
export const selectOnFocus: Pick<TextInputProps, 'selectTextOnFocus' | 'onFocus'> = {
  selectTextOnFocus: true,
}

/** Called at the end of a drag, so that browsers don't press the button under the finger. */
export const dropClick = () => {}

/**
 * Runs something that moves the content of the screen. In browsers it waits for the end of a press, because
 * the pressed button could move away.
 */
export const afterPress = (run: () => void) => run()

/** Runs something that may focus the field whose return key was pressed. Browsers need a delay for that. */
export const afterReturnKey = (run: () => void) => run()

/** Runs once the focus is neither in the box nor in what stands before it, such as the header. */
export const whenFocusLeaves = (_box: ViewInstance | null, run: () => void) => run()
