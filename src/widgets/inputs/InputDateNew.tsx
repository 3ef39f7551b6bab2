import dayjs from 'dayjs'
import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { ModalDatePickerRef } from '../overlays/ModalDatePickerRef'
import { SelectBoxNew } from './SelectBoxNew'

type AnyDate = Date | string | null | undefined

interface Props {
  value?: AnyDate
  onChange?(date: Date): void
  placeholder?: string
  minimumDate?: Date
  maximumDate?: Date
  containerStyle?: string | StyleProp<ViewStyle>
}

const read = (value: AnyDate) => {
  const date = dayjs(value ?? null)
  return date.isValid() ? date : undefined
}

export function InputDateNew({ value, onChange, placeholder = 'Date', containerStyle, ...bounds }: Props) {
  const [picked, setPicked] = useState<Date>()
  const given = read(value)
  const open = () =>
    ModalDatePickerRef.open({
      ...bounds,
      mode: 'datetime',
      date: given?.toDate() ?? new Date(0),
      onConfirm: (date) => {
        setPicked(date)
        onChange?.(date)
      },
    })
  return (
    <SelectBoxNew
      iconOrientation="down"
      placeholder={placeholder}
      value={(given ?? read(picked))?.format('DD MMM YYYY HH:mm')}
      containerStyle={containerStyle}
      onPress={open}
    />
  )
}
