import DateTimePicker from '@react-native-community/datetimepicker'
import { useState } from 'react'
import { PickerSheet } from './PickerSheet'
import type { DatePickerProps } from './types'

export const DatePicker = (props: DatePickerProps) => {
  const { mode = 'date', value, minimumDate, maximumDate, onConfirm, onCancel } = props
  const [date, setDate] = useState(value)
  return (
    <PickerSheet onConfirm={() => onConfirm(date)} onCancel={onCancel}>
      <DateTimePicker
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        mode={mode}
        value={date}
        display="spinner"
        themeVariant="light"
        locale="id"
        // The wheels have a fixed width, narrower than the panel.
        style={{ alignSelf: 'center' }}
        onValueChange={(_, changed) => setDate(changed)}
      />
    </PickerSheet>
  )
}
