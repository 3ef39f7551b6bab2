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

/** How every field behaves, unless it says otherwise. */
export const typing = (multiline?: boolean): TextInputProps => ({
  placeholderTextColor: colors.black30,
  selectionColor: colors.blue,
  textAlignVertical: multiline ? 'top' : 'center',
})
