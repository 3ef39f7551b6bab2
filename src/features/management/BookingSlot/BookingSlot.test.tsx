import { fireEvent, screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { ModalDatePickerRef } from '@/widgets/overlays/ModalDatePickerRef'
import type { StoredExperience } from '../experience/records'
import type { BookingSlotSetup, OpenDay } from '../experience/setup'
import { slotSetupOf } from '../slots/slots'
import BookingSlot from '.'
import { type Hours, isReversed, moved } from './hours'

const at = (clock: string, date = '2026-03-02') => dayjs(`${date}T${clock}`).toDate()
const clocks = ({ open_time, close_time }: Hours) =>
  [open_time, close_time].map((time) => dayjs(time).format('HH:mm')).join('-')

test.each<[string, keyof Hours, picked: string, isFixed: boolean, expected: string, isWrong: boolean]>([
  ['the end follows the start', 'open_time', '23:00', true, '23:00-00:30', false],
  ['the start follows the end', 'close_time', '01:00', true, '23:30-01:00', false],
  ['a free end stays', 'open_time', '08:00', false, '08:00-10:30', false],
  ['a free start stays', 'close_time', '12:00', false, '09:00-12:00', false],
  ['the end comes first', 'open_time', '11:00', false, '11:00-10:30', true],
])('a slot that was stored long ago moves: %s', (_, end, picked, isFixed, expected, isWrong) => {
  const stored = { open_time: at('09:00', '2024-01-01'), close_time: at('10:30', '2024-01-01') }
  const hours = moved(stored, end, at(picked), isFixed)
  expect([clocks(hours), isReversed(hours)]).toEqual([expected, isWrong])
})

test('the end of a slot past midnight can be moved', () => {
  const stored = { open_time: at('20:00'), close_time: at('01:00', '2026-03-03') }
  const hours = moved(stored, 'close_time', at('01:30'), false)
  expect([clocks(hours), isReversed(hours)]).toEqual(['20:00-01:30', false])
})

const slot = (number: number, quota = '5') => ({
  ...{ day: 1, slot: number, quota, price: 90000 },
  ...{ open_time: at('09:00'), close_time: at('10:00') },
})
const monday: OpenDay = { id: 1, slot: [slot(1), slot(2), slot(3)] }

async function openSlots(data?: BookingSlotSetup, hours = 1) {
  const cb = jest.fn<void, [BookingSlotSetup]>()
  await startApp({ BookingSlot }, { as: 'bima' })
  await open(name.BOOKING_SLOT_EXPERIENCE, {
    ...{ screen: 'wysiwyg', duration: { value: hours, label: `${hours} Jam` }, data, cb },
  })
  return cb
}
const press = (label: string) => settled(() => void fireEvent.press(screen.getByLabelText(label)))
const pressText = (text: string) => settled(() => void fireEvent.press(screen.getByText(text)))
const type = (label: string, text: string) =>
  settled(() => void fireEvent.changeText(screen.getByLabelText(label), text))

test('slots are counted anew when one has gone, and what the caller knows of them stays', async () => {
  const cb = await openSlots({ listOpenDays: [monday], limit_time: '1 days', limit_confirm_time: '2 hours' })
  await press('Hapus Senin Slot 2')
  await press('Tambah Slot Senin')
  await pressText('Simpan')
  expect(cb).not.toHaveBeenCalled()
  // An emptied box counts as 0.
  await type('Maks. Tamu Senin Slot 3', '')
  await pressText('Simpan')
  const [day] = cb.mock.calls[0]![0].listOpenDays
  expect(day!.slot.map(({ slot, quota, price }) => [slot, quota, price])).toEqual([
    [1, '5', 90000],
    [2, '5', 90000],
    [3, '0', undefined],
  ])
  expect(monday.slot).toHaveLength(3)
  expect(service.getCurrentRoute()).not.toBe(name.BOOKING_SLOT_EXPERIENCE)
})

test('all days are set at once, but only when there are some', async () => {
  const cb = await openSlots({ listOpenDays: [], limit_time: '1 days', limit_confirm_time: '2 hours' })
  await pressText('Terapkan ke semua hari buka')
  screen.getByText('Pilih tanggalnya dulu, ya')
  await press('Senin')
  expect(screen.queryByText('Pilih tanggalnya dulu, ya')).toBeNull()
  await press('Minggu')
  await pressText('Terapkan ke semua hari buka')
  await press('Tambah Slot')
  await type('Maks. Tamu Slot 1', '4')
  await type('Maks. Tamu Slot 2', '6')
  // Wednesday is added last: it begins with one slot, and only later changes reach it.
  await press('Rabu')
  await type('Maks. Tamu Slot 1', '3')
  await type('Maks. Tamu Slot 2', '7')
  // The box takes three digits at most: longer text is ignored, not cut to 100.
  await type('Maks. Tamu Slot 2', '1.000')
  await pressText('Simpan')
  const { listOpenDays } = cb.mock.calls[0]![0]
  expect(listOpenDays.map(({ id, slot }) => [id, ...slot.map(({ quota }) => quota)])).toEqual([
    [1, '3', '7'],
    [0, '3', '7'],
    [3, '3'],
  ])
})

test('all days begin anew when they are set at once, and again when they are not; other slots stay as they are', async () => {
  const tuesday = { id: 2, slot: [{ ...slot(1), day: 2 }] }
  const limits = { limit_time: '1 days', limit_confirm_time: '2 hours' }
  const cb = await openSlots({ listOpenDays: [monday, tuesday], ...limits })
  jest.setSystemTime(at('07:00'))
  await pressText('Terapkan ke semua hari buka')
  jest.setSystemTime(at('08:00'))
  await press('Tambah Slot')
  await type('Maks. Tamu Slot 1', '4')
  await type('Maks. Tamu Slot 2', '6')
  jest.spyOn(ModalDatePickerRef, 'open').mockImplementation((options) => options?.onConfirm?.(at('08:30')))
  await press('Slot 2 Mulai 08.00')
  jest.setSystemTime(at('10:00'))
  await pressText('Terapkan ke semua hari buka')
  await pressText('Simpan')
  const { listOpenDays } = cb.mock.calls[0]![0]
  expect(listOpenDays.map((day) => day.slot.map((each) => `${clocks(each)} ${each.quota}`))).toEqual([
    ['10:00-11:00 4', '08:30-09:00 6', '09:00-10:00 5'],
    ['10:00-11:00 4', '08:30-09:00 6'],
  ])
})

test('a slot that ends after midnight is no wrong one, whatever day the server gives its end', async () => {
  const late = {
    slot_id: 1,
    day: 1,
    day_name: '',
    slot: 1,
    quota: 5,
    open_time: '23:00',
    close_time: '01:00',
  }
  const dates = { date_open_time: '2026-03-02T23:00:00+07:00', date_close_time: '2026-03-02T01:00:00+07:00' }
  const stored = {
    slot_time: [{ ...late, ...dates }],
    max_booking_time: '1 days',
    max_confirm_time: '2 hours',
  }
  const cb = await openSlots(slotSetupOf(stored as StoredExperience), 2)
  await pressText('Simpan')
  expect(clocks(cb.mock.calls[0]![0].listOpenDays[0]!.slot[0]!)).toBe('23:00-01:00')
})

test('wrong hours are told where they stand, whatever else is right, and forgotten with their day', async () => {
  const limits = { limit_time: '1 days', limit_confirm_time: '2 hours' }
  const days = [1, 2].map((id) => ({ id, slot: [{ ...slot(1), day: id }] }))
  const cb = await openSlots({ listOpenDays: days, ...limits }, 3)
  jest.spyOn(ModalDatePickerRef, 'open').mockImplementation((options) => options?.onConfirm?.(at('11:00')))
  await press('Senin Slot 1 Mulai 09.00')
  await press('Selasa Slot 1 Berakhir 10.00')
  screen.getByText(/^Jam Buka/)
  await pressText('Simpan')
  expect(cb).not.toHaveBeenCalled()
  await press('Senin')
  await press('Minggu')
  await type('Maks. Tamu Minggu Slot 1', '4')
  await pressText('Simpan')
  expect(cb).toHaveBeenCalled()
})
