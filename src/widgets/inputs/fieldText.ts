import { createContext, useContext } from 'react'
import type { TextInputProps, TextStyle } from 'react-native'
import { colors, fonts } from '@/theme'

/** The browser's outline is hidden, because the frame around the field shows the focus. */
export const fieldTextStyle: TextStyle = {
  flex: 1,
  minWidth: 0,
  paddingVertical: 13,
  paddingHorizontal: 0,
  outlineStyle: 'solid',
  outlineWidth: 0,
  fontFamily: fonts.poppinsRegular,
  fontSize: 14,
  lineHeight: 18,
  color: colors.black60,
}

/** Whether the form is being sent. Its fields are read-only then, because a change would not be sent. */
export const IsSent = createContext(false)

/** The props of every text field, unless it overrides them. */
export const useTyping = (multiline?: boolean): TextInputProps => ({
  readOnly: useContext(IsSent) || undefined,
  placeholderTextColor: colors.black30,
  selectionColor: colors.blue,
  textAlignVertical: multiline ? 'top' : 'center',
  // Without it, the number pad of iOS has no key that closes it.
  returnKeyType: multiline ? undefined : 'done',
})
