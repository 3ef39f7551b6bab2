import dayjs from 'dayjs'
import { View } from 'react-native'
import { tw } from '@/theme'
import { groupLabel } from '@/widgets/base/groupLabel'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import { ModalDatePickerRef } from '@/widgets/overlays/ModalDatePickerRef'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  label: string
  placeholder: string
  /** Missing while the date has to be chosen again. */
  value?: Date
  minimumDate: Date
  maximumDate?: Date
  onChange(date: Date): void
}

/** The input for the first or the last day of a period. */
export function DateFilterInput({ label, placeholder, value, onChange, ...limits }: Props) {
  const open = () =>
    ModalDatePickerRef.open({
      ...limits,
      mode: 'date',
      date: value,
      withPast: true,
      onConfirm: onChange,
      onDismiss: () => onChange(new Date()),
    })
  return (
    <View {...groupLabel(label)} style={tw`gap-2`}>
      <Typography type="xSmall-Regular" color="black40">
        {label}
      </Typography>
      <SelectBoxNew
        iconOrientation="down"
        value={value && dayjs(value).format('YYYY-MM-DD')}
        placeholder={placeholder}
        onPress={open}
      />
    </View>
  )
}
