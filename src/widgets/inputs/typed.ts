import { createContext, useContext } from 'react'
import type { TextInputProps, TextStyle } from 'react-native'
import { colors, fonts } from '@/theme'

/** What people type, in every field. The frame around it shows the focus, not the browser's outline. */
export const typed: TextStyle = {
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

/** Whether the form around is on its way: what is changed now would not go with it. */
export const IsSent = createContext(false)

/** How every field behaves, unless it says otherwise. */
export const useTyping = (multiline?: boolean): TextInputProps => ({
  readOnly: useContext(IsSent) || undefined,
  placeholderTextColor: colors.black30,
  selectionColor: colors.blue,
  textAlignVertical: multiline ? 'top' : 'center',
})
