import { useRef } from 'react'
import { View } from 'react-native'
import { IcTime } from '@/asset/icons/places'
import { type TextKey, translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { groupLabel } from '@/widgets/base/groupLabel'
import { CheckBoxCell } from '@/widgets/cells/CheckBoxCell'
import { DayCell } from '@/widgets/cells/DayCell'
import { LabelPlaceCell } from '@/widgets/cells/LabelPlaceCell'
import { ErrorInput } from '@/widgets/inputs/ErrorInput'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import type { DeadlineOption } from '../experience/setup'
import { SelectedLimitBookingSheet } from '../slots/SelectedLimitBookingSheet'
import { dayNameOf, weekdays } from '../slots/weekdays'
import { SlotRows } from './SlotRows'
import { useBookingSlot } from './useBookingSlot'

/** When an experience can be booked. */
export default function BookingSlot({ route }: ScreenProps<typeof name.BOOKING_SLOT_EXPERIENCE>) {
  const form = useBookingSlot(route)
  const { days, duration, allDays } = form
  const { t } = translator
  return (
    <FormScreen
      scrollViewStyle={tw`gap-7`}
      button={{ text: t('save'), disabled: !form.canSave, isLoading: form.isBusy, onPress: form.save }}
    >
      <View>
        <LabelPlaceCell title={t('select_open_days')} />
        <View style={tw`flex-row justify-between`}>
          {weekdays.map(({ id, short }) => (
            <DayCell
              key={id}
              title={t(short)}
              accessibilityLabel={dayNameOf(id)}
              active={days.some((day) => day.id === id)}
              onPress={() => form.toggleDay(id)}
            />
          ))}
        </View>
      </View>
      <Deadline
        title="booking_deadline"
        description="if_no_one_has_booked_before_expired_date"
        options={form.options}
        value={form.limit_time}
        onChange={form.setLimitTime}
      />
      <Deadline
        title="booking_confirm_deadline"
        sheetTitle={t('booking_confirm_deadline')}
        description="if_havent_confirmed_order"
        options={form.confirmOptions}
        allOptions={form.options}
        value={form.limit_confirm_time}
        disabled={!form.canConfirm}
        onChange={form.setLimitConfirmTime}
      />
      <View style={tw`gap-3`}>
        <View>
          <LabelPlaceCell title={t('set_booking_slot')} />
          <Typography type="xSmall-Regular" color="black40">
            {t('activity_duration')}
            {duration.label && ` (${duration.label})`}
          </Typography>
        </View>
        <View>
          <CheckBoxCell title={t('apply_for_all_days')} active={!!allDays} onPress={form.toggleAllDays} />
          <ErrorInput error={form.errorDate ? [form.errorDate] : undefined} style={tw`ml-0`} />
        </View>
        {allDays ? (
          <SlotRows editor={allDays} />
        ) : (
          days.map((day) => <SlotRows key={day.id} title={dayNameOf(day.id)} editor={form.editorOf(day)} />)
        )}
      </View>
    </FormScreen>
  )
}

interface DeadlineProps {
  title: TextKey
  description: TextKey
  sheetTitle?: string
  options: DeadlineOption[]
  /** Also names an earlier choice that `options` doesn't offer. */
  allOptions?: DeadlineOption[]
  value: string
  disabled?: boolean
  onChange(id: string): void
}

function Deadline({ title, description, sheetTitle, options, allOptions = options, ...rest }: DeadlineProps) {
  const { value, disabled, onChange } = rest
  const sheet = useRef<SheetHandle>(null)
  const { t } = translator
  return (
    <View {...groupLabel(t(title))}>
      <LabelPlaceCell title={t(title)} />
      <Typography type="xSmall-Regular" color="black40" containerStyle="mb-3">
        {t(description)}
      </Typography>
      <SelectBoxNew
        leftIcon={<IcTime />}
        type="Small-Regular"
        placeholder={t('select_expired_date')}
        value={allOptions.find(({ id }) => id === value)?.name}
        disabled={disabled}
        onPress={() => sheet.current?._onOpen()}
      />
      <SelectedLimitBookingSheet
        ref={sheet}
        label={sheetTitle}
        data={options}
        activeValue={value}
        onSelectedValue={({ id }) => onChange(id)}
      />
    </View>
  )
}
