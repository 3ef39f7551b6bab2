import DateTimePicker from '@react-native-community/datetimepicker'
import { useState } from 'react'
import type { DatePickerProps } from './types'

/** Android's own dialogs. None of them asks for day and time at once, so the second follows the first. */
export const DatePicker = ({
  mode = 'date',
  value,
  onConfirm,
  onCancel,
  onDismiss = onCancel,
  ...rest
}: DatePickerProps) => {
  const [day, setDay] = useState<Date>()
  const asksForDay = mode !== 'time' && !day
  return (
    <DateTimePicker
      key={asksForDay ? 'day' : 'time'}
      mode={asksForDay ? 'date' : 'time'}
      value={day ?? value}
      is24Hour
      display={asksForDay ? 'default' : 'spinner'}
      onValueChange={(_, date) => (asksForDay && mode === 'datetime' ? setDay(date) : onConfirm(date))}
      onDismiss={onDismiss}
      {...rest}
    />
  )
}
