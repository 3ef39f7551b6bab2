import { findExperience } from '@sandbox/experience/experiences'
import { discounts } from '@sandbox/promotion/discounts'
import { fireEvent, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { open, settled, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { ModalDatePickerRef } from '@/widgets/overlays/ModalDatePickerRef'
import { SheetHost } from '@/widgets/sheets/SheetHost'
import DirectDiscountList from '../DirectDiscountList'
import SelectDayAndSlot from '../SelectDayAndSlot'
import SelectExperience from '../SelectExperience'
import SelectTicket from '../SelectTicket'
import SetDiscount from '../SetDiscount'
import CreatePromo from '.'

const Page = (props: ComponentProps<typeof CreatePromo>) => (
  <>
    <CreatePromo {...props} />
    <SheetHost />
  </>
)

afterEach(() => jest.useRealTimers())

const press = (label: string | RegExp) =>
  settled(() => void fireEvent.press(screen.getAllByLabelText(label).at(-1)!))
const pressText = (text: string) => settled(() => void fireEvent.press(screen.getAllByText(text).at(-1)!))

async function chooseExperience(id: number) {
  await pressText(findExperience(id).name[1])
  await pressText('Pilih')
}

test('a discount for another experience forgets the slots of the first, and holds for one kind of ticket alone', async () => {
  await startApp(
    { DirectDiscountList, CreatePromo: Page, SelectExperience, SetDiscount, SelectTicket, SelectDayAndSlot },
    { as: 'bima' },
  )
  const days = [1, 30].map((day) => new Date(Date.now() + day * 86_400_000))
  jest.spyOn(ModalDatePickerRef, 'open').mockImplementation((options) => options?.onConfirm?.(days.shift()!))
  await open(name.DIRECT_DISCOUNT_LIST)
  await open(name.CREATE_PROMO)
  await settled(() => void fireEvent.changeText(screen.getByLabelText('Nama Diskon'), 'Rombongan'))
  for (const _ of [1, 2]) await settled(() => void fireEvent.press(screen.getAllByText('Tanggal')[0]!))
  await pressText(translator.t('select_experience'))
  await chooseExperience(402)
  const type = (label: string, text: string) =>
    settled(() => void fireEvent.changeText(screen.getAllByLabelText(label).at(-1)!, text))
  /** Fills in a percentage first, then changes to a fixed amount. */
  const cut = async () => {
    await pressText(translator.tCA('percentage'))
    await type(translator.tCA('percentage'), '20')
    await type(translator.tCA('max_piece'), '30000')
    await pressText(translator.tCA('fixed_cut'))
    await pressText('Simpan')
    expect(service.getCurrentRoute()).toBe(name.SET_DISCOUNT)
    await type(translator.tCA('fixed_cut'), '25000')
    await pressText('Simpan')
  }
  await pressText('Atur Diskon')
  await press('Aktifkan diskon di semua hari, tiket, slot')
  await cut()
  screen.getByText('Rp25.000')

  await press('Ubah Experience')
  await chooseExperience(401)
  expect(screen.queryByText('Rp25.000')).toBeNull()
  await pressText('Buat Diskon')
  expect(service.getCurrentRoute()).toBe(name.CREATE_PROMO)

  await pressText('Atur Diskon')
  await pressText('Pilih berdasarkan tiket')
  await press('Tiket Individu')
  await press('Tiket Grup')
  await pressText('Simpan')
  await pressText('Pilih berdasarkan hari & slot')
  await press('Rabu')
  await press('Slot 2 - Tiket Grup')
  await pressText('Simpan')
  await cut()
  await pressText('Buat Diskon')
  // A new discount is not active unless it is switched on in the form.
  screen.getByText('Diskon Rombongan Tidak Aktif')
  const { slots, kinds, experience_id, ...cutTo } = discounts.list.at(-1)!
  const wednesday = findExperience(401).slots.find(({ day, slot }) => day === 3 && slot === 2)!
  expect([experience_id, kinds, slots]).toEqual([
    401,
    ['individu', 'group'],
    { slot_individu: [], slot_group: [wednesday.slot_id], slot_private_group: [] },
  ])
  expect(cutTo).toMatchObject({ discount_type: 'Fixed', discount_amount: 25_000, maximum_discount: 0 })
  // The list shows it only in the tab "not active".
  await settled(() => service.navigate(name.DIRECT_DISCOUNT_LIST))
  expect(screen.queryByText('Rombongan')).toBeNull()
  await pressText(translator.tCA('not_active'))
  screen.getByText('Rombongan')
})
