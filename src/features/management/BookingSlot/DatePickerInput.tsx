import { IcTime } from '@/asset/icons/places'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ModalDatePickerRef } from '@/widgets/overlays/ModalDatePickerRef'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  textValue: string
  /** What the time is for, for screen readers. */
  label: string
  onChange(time: Date): void
}

/** Shows a time; a tap opens the time picker, which starts at the current time. */
export const DatePickerInput = ({ textValue, label, onChange }: Props) => (
  <TouchableOpacity
    accessibilityLabel={`${label} ${textValue}`}
    boxProps={{
      style: tw`min-h-11 min-w-19 flex-row items-center gap-1 rounded-full border border-black20 px-2`,
    }}
    onPress={() => ModalDatePickerRef.open({ mode: 'time', onConfirm: onChange })}
  >
    <IcTime width={16} height={16} />
    <Typography type="Small-Regular">{textValue}</Typography>
  </TouchableOpacity>
)
