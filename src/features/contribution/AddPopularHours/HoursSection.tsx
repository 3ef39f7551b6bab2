import dayjs from 'dayjs'
import { View } from 'react-native'
import { IcEditPencil, IcPlusCircle } from '@/asset/icons/actions'
import { IcTime } from '@/asset/icons/places'
import { type TextKey, translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { CheckBoxCell } from '@/widgets/cells/CheckBoxCell'
import { DayCell } from '@/widgets/cells/DayCell'
import { ModalDatePickerRef } from '@/widgets/overlays/ModalDatePickerRef'
import { Typography } from '@/widgets/text/Typography'
import { DateDetailCell, dayName, hoursText } from './DateDetailCell'
import { emptyForm, type HoursForm, isComplete } from './hours'
import type { useHours } from './useHours'

interface Props extends ReturnType<typeof useHours> {
  addLabel: TextKey
  editLabel: TextKey
}

/** The hours of a week, and the form that changes some of its days. */
export function HoursSection({ hours, form, setForm, save, addLabel, editLabel }: Props) {
  const isNew = !hours.length
  return (
    <View>
      {hours.map((each) => (
        <DateDetailCell key={each.day} label={dayName(each.day)} date={hoursText(each)} />
      ))}
      {!(isNew && form) && (
        <AddRow isNew={isNew} label={isNew ? addLabel : editLabel} onPress={() => setForm(emptyForm)} />
      )}
      {form && <Form form={form} onChange={setForm} onSave={save} />}
    </View>
  )
}

interface RowProps {
  isNew: boolean
  label: TextKey
  onPress(): void
}

export const AddRow = ({ isNew, label, onPress }: RowProps) => (
  <TouchableOpacity boxProps={{ style: tw`min-h-12 flex-row items-center gap-3` }} onPress={onPress}>
    {isNew ? <IcPlusCircle stroke={colors.blue} /> : <IcEditPencil />}
    <Typography type="Small-Semibold" color="blue50" containerStyle="shrink">
      {translator.t(label)}
    </Typography>
  </TouchableOpacity>
)

const letters = [
  ...(['label_monday', 'label_tuesday', 'label_wednesday', 'label_thursday'] as const),
  ...(['label_friday', 'label_saturday', 'label_sunday'] as const),
]

interface FormProps {
  form: HoursForm
  onChange(form: HoursForm): void
  onSave(): void
}

function Form({ form, onChange, onSave }: FormProps) {
  const { days, option } = form
  const { t } = translator
  const toggleDay = (day: number) =>
    onChange({ ...form, days: days.includes(day) ? days.filter((each) => each !== day) : [...days, day] })
  const toggle = (to: 'all' | 'none') => () => onChange({ ...form, option: option === to ? 'times' : to })
  const time = (field: 'start' | 'end') => (
    <TimeField time={form[field]} onChange={(chosen) => onChange({ ...form, [field]: chosen })} />
  )
  return (
    <View style={tw`my-2 gap-3 rounded-4 border border-black20 p-4`}>
      <View style={tw`flex-row justify-between`}>
        {letters.map((letter, i) => (
          <DayCell
            key={letter}
            title={t(letter)}
            accessibilityLabel={dayName(i + 1)}
            active={days.includes(i + 1)}
            onPress={() => toggleDay(i + 1)}
          />
        ))}
      </View>
      <View>
        <CheckBoxCell title={t('label_open24hr')} active={option === 'all'} onPress={toggle('all')} />
        <CheckBoxCell title={t('label_close')} active={option === 'none'} onPress={toggle('none')} />
      </View>
      <View style={tw`flex-row items-center gap-3`}>
        {time('start')}
        <Typography type="Small-Regular">{t('label_until')}</Typography>
        {time('end')}
      </View>
      <Button text={t('save')} disabled={!isComplete(form)} marginTop={4} onPress={onSave} />
    </View>
  )
}

const TimeField = ({ time, onChange }: { time?: Date; onChange(time: Date): void }) => (
  <TouchableOpacity
    style={tw`fill`}
    boxProps={{ style: tw`min-h-12 flex-row items-center gap-2 rounded-6 border border-black20 px-3` }}
    onPress={() => ModalDatePickerRef.open({ mode: 'time', date: time, onConfirm: onChange })}
  >
    <IcTime />
    <Typography color={time ? 'black60' : 'black30'}>
      {time ? dayjs(time).format('HH:mm') : '00:00'}
    </Typography>
  </TouchableOpacity>
)
