import dayjs from 'dayjs'
import { translator } from '@/i18n'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import { ModalDatePickerRef } from '@/widgets/overlays/ModalDatePickerRef'

interface Props {
  value?: Date
  minDate?: Date
  onChange(date: Date): void
}

/** Shows a day; a tap opens the calendar. */
export const CalenderPickerInput = ({ value, minDate, onChange }: Props) => (
  <SelectBoxNew
    iconOrientation="down"
    type="Small-Regular"
    placeholder={translator.t('label_choose_time')}
    value={value && dayjs(value).format('DD MMM YYYY')}
    onPress={() =>
      ModalDatePickerRef.open({
        mode: 'date',
        date: value ?? new Date(),
        minimumDate: minDate,
        withPast: true,
        onConfirm: onChange,
      })
    }
  />
)
