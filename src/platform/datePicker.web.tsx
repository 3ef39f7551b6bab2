import dayjs from 'dayjs'
import { useState } from 'react'
import { fonts } from '@/theme/fonts'
import { PickerSheet } from './PickerSheet'
import type { DatePickerProps } from './types'

const fields = {
  date: { type: 'date', format: 'YYYY-MM-DD' },
  time: { type: 'time', format: 'HH:mm' },
  datetime: { type: 'datetime-local', format: 'YYYY-MM-DDTHH:mm' },
}

const style = {
  alignSelf: 'center',
  border: '1px solid #d5d9de',
  borderRadius: 12,
  font: `20px ${fonts.poppinsRegular}`,
  margin: '8px 20px 24px',
  padding: '12px 16px',
}

/** The browser's own field in a sheet. */
export const DatePicker = (props: DatePickerProps) => {
  const { mode = 'date', value, minimumDate, maximumDate, onConfirm, onCancel } = props
  const { type, format } = fields[mode]
  const [text, setText] = useState(dayjs(value).format(format))

  const confirm = () => {
    const date = dayjs(mode === 'time' ? `${dayjs(value).format('YYYY-MM-DD')}T${text}` : text)
    if (!date.isValid()) return
    const time = mode === 'date' ? dayjs(value) : date
    const chosen = date.hour(time.hour()).minute(time.minute()).toDate()
    if (minimumDate && chosen < minimumDate) onConfirm(minimumDate)
    else if (maximumDate && chosen > maximumDate) onConfirm(maximumDate)
    else onConfirm(chosen)
  }
  const limit = (date?: Date) => (date && mode !== 'time' ? dayjs(date).format(format) : undefined)

  return (
    <PickerSheet onConfirm={confirm} onCancel={onCancel}>
      <input
        data-testid="date-field"
        type={type}
        value={text}
        min={limit(minimumDate)}
        max={limit(maximumDate)}
        onChange={(event) => setText(event.target.value)}
        style={style}
      />
    </PickerSheet>
  )
}
