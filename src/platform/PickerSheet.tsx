import type { ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { translator } from '@/i18n'
import { fonts } from '@/theme/fonts'

interface Props {
  children: ReactNode
  onConfirm(): void
  onCancel(): void
}

/** The panel around a date picker on iOS and in browsers, where pickers have no dialog of their own. */
export const PickerSheet = ({ children, onConfirm, onCancel }: Props) => (
  <>
    <Pressable style={styles.backdrop} onPress={onCancel} accessible={false} tabIndex={-1} />
    <View style={styles.panel}>
      <Pressable role="button" style={styles.confirm} onPress={onConfirm}>
        <Text style={styles.label}>{translator.t('choose')}</Text>
      </Pressable>
      {children}
    </View>
  </>
)

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.4)' },
  panel: {
    backgroundColor: '#fff',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    marginTop: -16,
    paddingBottom: 24,
  },
  confirm: { alignSelf: 'flex-end', paddingHorizontal: 20, paddingVertical: 14 },
  label: { color: '#0080C9', fontFamily: fonts.poppinsSemibold, fontSize: 16 },
})
