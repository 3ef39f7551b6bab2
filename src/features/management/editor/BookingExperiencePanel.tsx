import dayjs from 'dayjs'
import { memo } from 'react'
import { View } from 'react-native'
import { translator, useLanguage } from '@/i18n'
import { tw } from '@/theme'
import type { BookingSlotSetup } from '../experience/setup'
import { BookingSlotCell } from '../slots/BookingSlotCell'
import { dayNameOf } from '../slots/weekdays'
import { Card, EditorLink } from './Card'

interface Props {
  dataBooking: Partial<BookingSlotSetup>
  /** The experience has a price already. */
  setPrice: boolean
  onPressSlot(): void
  onPressPrice(): void
  onShowInfo(): void
}

const clock = (time: Date) => dayjs(time).format('HH.mm')

/** When the experience can be booked, and for how much. */
export function BookingExperiencePanel({ dataBooking, setPrice, ...on }: Props) {
  const { listOpenDays = [] } = dataBooking
  const { t } = translator
  return (
    <Card title="Booking" onShowInfo={on.onShowInfo}>
      {listOpenDays.length > 0 && <Slots days={listOpenDays} />}
      <EditorLink
        text={t(listOpenDays.length ? 'edit_booking_slot' : 'add_booking_slot')}
        onPress={on.onPressSlot}
      />
      <EditorLink text={t(setPrice ? 'edit_price' : 'manage_price')} onPress={on.onPressPrice} />
    </Card>
  )
}

/** Memoised: typing elsewhere in the editor would be slow if each letter rendered a hundred slots. */
const Slots = memo(({ days }: { days: BookingSlotSetup['listOpenDays'] }) => {
  useLanguage()
  return (
    <View style={tw`mb-2 gap-3`}>
      {days.map(({ id, slot }) =>
        slot.map(({ day, open_time, close_time, quota, price }, i) => (
          <BookingSlotCell
            key={`${id} ${i}`}
            day={dayNameOf(day)}
            time={`${clock(open_time)} - ${clock(close_time)} (WIB)`}
            capacity={quota}
            price={price}
          />
        )),
      )}
    </View>
  )
})
