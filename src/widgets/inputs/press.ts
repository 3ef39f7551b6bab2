import type { TextInputProps, ViewInstance, ViewProps } from 'react-native'

/** Given to a box: a press inside it leaves the focus where it is. */
export const keepFocus: ViewProps = {}

/** Given to a box: a press anywhere in it does this. */
export const onPress = (run: () => void): ViewProps => ({
  onStartShouldSetResponder: () => true,
  onResponderRelease: run,
})

/** Given to a text field: who goes there writes over what it shows. */
export const writeOver: Pick<TextInputProps, 'selectTextOnFocus' | 'onFocus'> = { selectTextOnFocus: true }

/** At the end of a drag: the button under the finger was not meant. */
export const dropClick = () => {}

/** Runs something that moves the screen's content, and with it a button that is being pressed. */
export const afterPress = (run: () => void) => run()

/** Runs something that may give the focus back to the field whose return key was pressed. */
export const afterReturnKey = (run: () => void) => run()

/** Runs once the focus is neither in the box nor in what stands before it, such as the header. */
export const whenFocusLeaves = (_box: ViewInstance | null, run: () => void) => run()
