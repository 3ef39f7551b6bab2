import { caller } from '@sandbox/caller'
import { fireEvent, screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { useEffect } from 'react'
import type { Accepted } from '@/api/reply'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import ChangePrice from '../ChangePrice'
import { ownExperience } from '../experience/actions'
import type { OwnExperienceDetail } from '../experience/records'
import { priceScreenParams } from '../prices/pricedSlots'
import type { PriceScreenParams } from '../prices/records'
import SetPrice from '.'

/** Takes the place of the screen with the terms, and agrees to them at once. */
function TncExperience({ route }: { route: { params: { cb(): void } } }) {
  useEffect(() => {
    route.params.cb()
    service.goBack()
  }, [])
  return null
}

const press = (label: RegExp | string) =>
  settled(() => void fireEvent.press(screen.getAllByLabelText(label).at(-1)!))
const pressText = (text: string) => settled(() => void fireEvent.press(screen.getAllByText(text).at(-1)!))
const type = (label: string, text: string, index = 0) =>
  settled(() => void fireEvent.changeText(screen.getAllByLabelText(label)[index]!, text))

async function openPrices(change: (params: PriceScreenParams) => object = (params) => params) {
  const store = await startApp({ ChangePrice, SetPrice, TncExperience }, { as: 'bima' })
  async function load() {
    let params: PriceScreenParams | undefined
    const question = {
      data: { experience_id: 401 },
      cb({ data }: Accepted<OwnExperienceDetail>) {
        params = priceScreenParams(data!.experience)
      },
    }
    await settled(() => void store.dispatch(ownExperience.getExperience(question)))
    return params!
  }
  await open(name.CHANGE_SLOT_PRICE, change(await load()))
  return load
}

test('tickets for adults alone get a price in one slot, which travellers then pay', async () => {
  await openPrices()
  await press(/Tiket Individu/)
  await pressText('Tiket anak')
  await press('Pakai harga tiket per slot')
  // Box 0 is the general price, 1 and 2 are the two slots of Tuesday.
  await type('Dewasa', '250000', 1)
  expect(screen.queryAllByLabelText('Anak')).toHaveLength(0)
  await pressText('Simpan')
  await screen.findByText('Rp 250.000 / Orang')
  await pressText('Ya, saya setuju.')
  await pressText('Simpan')
  expect(service.getCurrentRoute()).toBe(name.MENU_EXPERIENCE)

  jest.useRealTimers()
  const ayu = await caller('ayu')
  const tuesday = dayjs().add(1, 'week').day(2).format('YYYY-MM-DD')
  const { individu } = await ayu('BookingSlotExperience', {
    experience_id: 401,
    book_date: tuesday,
    ...{ adult_participant: 1, child_participant: 0, is_private_group: 0 },
  })
  expect(individu.map(({ price }: any) => [price.adult_format, price.child])).toEqual([
    ['Rp 250.000', ''],
    ['Rp 185.000', ''],
  ])
})

test('a price is asked for where one is missing, and nothing changes until it is there', async () => {
  await openPrices(({ dataPrice, ...params }) => ({
    ...params,
    dataPrice: { ...dataPrice, group: { ...dataPrice.group, base_group_price: [] } },
  }))
  const missing = 'Belum ada harga tiket'
  await press(/Tiket Individu/)
  await pressText('Satu harga untuk semua tiket')
  await press('Pakai harga tiket per slot')
  screen.getByText(missing)
  expect(screen.queryByText('Slot 1')).toBeNull()
  await type('Satu harga untuk semua tiket', '90000')
  expect(screen.queryByText(missing)).toBeNull()
  await settled(() => service.goBack())

  await press(/Tiket Grup$/)
  await pressText('Simpan')
  expect(service.getCurrentRoute()).toBe(name.SET_PRICE)
  await pressText('Tambah Grup')
  expect(screen.queryByText(missing)).toBeNull()
  await pressText('Tambah Grup')
  screen.getByText(missing)
  await pressText('Simpan')
  expect(service.getCurrentRoute()).toBe(name.SET_PRICE)
  for (const [box, text] of Object.entries({ 'min 1': '2', 'maks 1': '5', 'Harga Tiket 1': '0' }))
    await type(box, text)
  expect(screen.queryByText(missing)).toBeNull()
  // The slots start with the general price, so it can't be 0.
  await press('Pakai harga tiket per slot')
  screen.getByText(missing)
})

test('groups of two sizes, and exclusive ones, cost in each slot what was typed there', async () => {
  const load = await openPrices()
  // Tuesday's boxes: two slots for the smaller group, then two for the larger one.
  for (const [ticket, label, box, price] of [
    [/Tiket Grup$/, 'Harga/tamu', 3, '99000'],
    [/Tiket Grup Eksklusif$/, 'Harga (Rupiah)/Grup', 1, '1600000'],
  ] as const) {
    await press(ticket)
    await press('Pakai harga tiket per slot')
    await type(label, price, box)
    await pressText('Simpan')
  }
  await pressText('Ya, saya setuju.')
  await pressText('Simpan')
  const { slotGroup, slotGroupPrivate } = await load()
  expect(
    [slotGroup, slotGroupPrivate].map(([tuesday]) =>
      tuesday!.group.map(({ from, to, slot }) => [from, to, ...slot.map(({ price }) => price)]),
    ),
  ).toEqual([
    [
      [5, 8, 165_000, 165_000],
      [9, 12, 145_000, 99_000],
    ],
    [
      [2, 6, 1_500_000, 1_600_000],
      [7, 12, 2_250_000, 2_250_000],
    ],
  ])
})
