import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { toPriceFormat } from '@/utilities/money'
import { useSending } from '@/widgets/inputs/useSending'
import { limitSendTime } from '../broadcast/sendTimes'
import { ownExperience } from '../experience/actions'
import type { BookingSlotSetup, DeadlineOption, OpenDay } from '../experience/setup'
import { slotItems } from '../slots/slots'
import {
  type Hours,
  hoursFromNow,
  isReversed,
  moved,
  numbered,
  type SlotRow,
  withHours,
  withNewSlot,
  withoutSlot,
  withSlot,
} from './hours'

interface SlotParams {
  /** `value` is in hours; 3 stands for anything above 2.5 hours, with slots of any length. */
  duration: { value: number; label: string }
  data?: BookingSlotSetup
  /** Who opened the screen: the editor gets the slots back through `cb`, the menu has them saved at once. */
  screen: 'wysiwyg' | 'menu'
  experience_id?: number
  cb?(booking: BookingSlotSetup): void
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.BOOKING_SLOT_EXPERIENCE]: SlotParams
  }
}

/** What can be done with the slots of one day, or of all days at once. */
export interface SlotEditor {
  rows: SlotRow[]
  setTime(index: number, end: keyof Hours, time: Date): void
  setQuota(index: number, text: string): void
  add(): void
  remove(index: number): void
}

const deadlines = (): DeadlineOption[] => [
  { id: '0 hours', name: translator.t('label_limit_option_1') },
  ...limitSendTime().filter(({ id }) => id !== 'immediately'),
]

/** When an experience can be booked: its days, their slots, and the deadlines for booking and confirming. */
export function useBookingSlot({ params }: ScreenProps<typeof name.BOOKING_SLOT_EXPERIENCE>['route']) {
  const { duration, data, screen, experience_id, cb } = params
  const dispatch = useDispatch()
  const { isBusy, sending } = useSending()
  const [days, setDays] = useState(data?.listOpenDays ?? [])
  const [limit_time, setLimitTime] = useState(data?.limit_time ?? '')
  const [limit_confirm_time, setLimitConfirmTime] = useState(data?.limit_confirm_time ?? '')
  /** The slots that are set for all days at once; undefined while each day has its own. */
  const [allDays, setAllDays] = useState<SlotRow[]>()
  const [errorDate, setErrorDate] = useState<string>()

  const options = deadlines()
  const booking = options.findIndex(({ id }) => id === limit_time)
  const newHours = () => hoursFromNow(duration.value)
  const slots = days.flatMap(({ slot }) => slot)
  const isFilled =
    slots.length > 0 && !!limit_time && !!limit_confirm_time && slots.every(({ quota }) => quota)

  function editorOf(day: OpenDay): SlotEditor {
    const changeDay = (next: OpenDay) => setDays(days.map((each) => (each === day ? next : each)))
    return {
      rows: day.slot,
      setTime: (i, end, time) =>
        changeDay(withSlot(day, i, moved(day.slot[i]!, end, time, duration.value !== 3))),
      setQuota: (i, text) => changeDay(withSlot(day, i, { quota: toPriceFormat(text) })),
      add: () => changeDay(withNewSlot(day, newHours())),
      remove: (i) => changeDay(withoutSlot(day, i)),
    }
  }

  function editorOfAll(rows: SlotRow[]): SlotEditor {
    function changeAll(next: SlotRow[], change: (day: OpenDay) => OpenDay) {
      setAllDays(next)
      setDays(days.map(change))
    }
    const changeRow = (index: number, fields: Partial<SlotRow>) =>
      changeAll(
        rows.map((row, i) => (i === index ? { ...row, ...fields } : row)),
        (day) => withSlot(day, index, fields),
      )
    return {
      rows,
      setTime: (i, end, time) => changeRow(i, moved(rows[i]!, end, time, false)),
      setQuota: (i, text) => changeRow(i, { quota: text }),
      add() {
        const hours = newHours()
        changeAll([...rows, { ...hours, quota: '' }], (day) => withHours(day, rows.length, hours))
      },
      remove: (index) =>
        changeAll(
          rows.filter((_, i) => i !== index),
          (day) => withoutSlot(day, index),
        ),
    }
  }

  return {
    ...{ days, duration, options, limit_time, limit_confirm_time, errorDate, isBusy },
    /** Guests can book until the booking deadline, so the deadline for confirming can't be earlier. */
    confirmOptions: booking < 0 ? options : options.slice(0, booking + 1),
    canConfirm: booking >= 0,
    setLimitTime,
    setLimitConfirmTime,
    editorOf,
    allDays: allDays && editorOfAll(allDays),

    toggleDay(id: number) {
      const others = days.filter((day) => day.id !== id)
      if (others.length < days.length) return setDays(others)
      setDays([...days, withNewSlot({ id, slot: [] }, newHours())])
      setErrorDate(undefined)
    },
    toggleAllDays() {
      if (!days.length) return setErrorDate(translator.t('error_choose_date'))
      const hours = newHours()
      setDays(days.map((day) => withHours(day, 0, hours)))
      setAllDays(allDays ? undefined : [{ ...hours, quota: '' }])
    },

    canSave: isFilled && (!!allDays || !slots.some(isReversed)),
    save() {
      if (screen === 'menu') {
        const data = {
          max_booking_time: limit_time,
          max_confirm_time: limit_confirm_time,
          slot_time: slotItems({ listOpenDays: days }),
          experience_id: experience_id!,
        }
        dispatch(ownExperience.editSlotExperience({ data, ...sending }))
        return
      }
      cb?.({ listOpenDays: numbered(days), limit_confirm_time, limit_time })
      service.goBack()
    },
  }
}
