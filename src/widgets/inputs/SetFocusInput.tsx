import { memo, type Ref } from 'react'
import { TextInput, type TextInputInstance } from 'react-native'

interface Props {
  refKey?: string
  refSet?: Ref<TextInputInstance>
  /** What screen readers say when the focus comes here. */
  label?: string
}

/** An invisible text field, for parts of a form that have no text: it can take the focus for them. */
export const SetFocusInput = memo(
  ({ refKey, refSet, label }: Props) => (
    <TextInput
      ref={refSet}
      testID={refKey}
      accessibilityLabel={label}
      value=""
      tabIndex={-1}
      showSoftInputOnFocus={false}
      style={styles}
    />
  ),
  () => true,
)

const styles = {
  position: 'absolute',
  left: 0,
  top: '50%',
  width: 1,
  height: 1,
  padding: 0,
  overflow: 'hidden',
  opacity: 0,
  zIndex: -1,
  pointerEvents: 'none',
} as const
