import { View } from 'react-native'
import type { DatePickerProps } from './types'

export const DatePicker = (props: DatePickerProps) => <View testID="date-picker" {...props} />
