import { caller } from '@sandbox/caller'
import { fireEvent, screen } from '@testing-library/react-native'
import type { Accepted } from '@/api/reply'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { formOf } from '@/utilities/forms'
import BookingSlot from '../BookingSlot'
import { ownExperience } from '../experience/actions'
import type { OwnExperienceDetail } from '../experience/records'
import OtherTnC from '../OtherTnC'
import PriceExperience from '../PriceExperience'
import { pricesOf, slotPriceSetup } from '../prices/setup'
import { priceRoad } from '../prices/slots'
import WYSIWYG from '.'

afterEach(() => jest.useRealTimers())

const press = (label: string) => settled(() => void fireEvent.press(screen.getByLabelText(label)))
const pressText = (text: string) => settled(() => void fireEvent.press(screen.getAllByText(text).at(-1)!))

test('deleted photos and terms that were taken away are gone when the experience is opened again', async () => {
  const store = await startApp({ WYSIWYG, OtherTnC }, { as: 'bima' })
  const experienceId = 408
  async function load() {
    let experience: OwnExperienceDetail['experience']
    const question = {
      data: { experience_id: experienceId },
      cb({ data }: Accepted<OwnExperienceDetail>) {
        experience = data!.experience
      },
    }
    await settled(() => void store.dispatch(ownExperience.getExperience(question)))
    return experience!
  }
  const left = (await load()).files.filter((_, i) => i !== 0 && i !== 2)
  await open(name.DETAIL_EXPERIENCE, { screen: 'edit', experienceId })
  for (const photo of [3, 1]) await press(`Hapus ${photo}`)
  await pressText('Edit Syarat & Pembatalan')
  await pressText('Tidak bisa reschedule setelah tiket dibooking.')
  await pressText('Simpan')
  await pressText('Simpan')
  // A form takes its own time to arrive.
  for (let i = 0; i < 50 && service.getCurrentRoute() === name.DETAIL_EXPERIENCE; i++) await settled()
  expect(await load()).toMatchObject({
    files: left,
    max_reschedule_time: '',
    reschedule_fee: '0',
    reschedule_policy: 'no reschedule',
  })
})

test('who sets prices in the editor reads that those of slots stay', async () => {
  await startApp({ WYSIWYG, PriceExperience }, { as: 'bima' })
  const experienceId = 401
  async function isTold() {
    await settled(() => service.push(name.DETAIL_EXPERIENCE, { screen: 'edit', experienceId }))
    await pressText('Edit Harga')
    return !!screen.queryByText(/^Tiket dengan harga per slot tidak ikut berubah/)
  }
  expect(await isTold()).toBe(false)
  const ask = await caller('bima')
  const { experience } = await ask<OwnExperienceDetail>('DetailExperience', { experience_id: experienceId })
  const prices = { ...pricesOf(priceRoad(experience)), set_price_per_slot_individu: 1 }
  await ask('EditSlotPriceExperience', formOf(slotPriceSetup(experienceId, prices)))
  expect(await isTold()).toBe(true)
})

test.each([
  [401, true],
  [408, false],
])('who changes hours in the editor reads of booked guests: %i, %s', async (experienceId, isTold) => {
  await startApp({ WYSIWYG, BookingSlot }, { as: 'bima' })
  await open(name.DETAIL_EXPERIENCE, { screen: 'edit', experienceId })
  await pressText('Edit Slot Booking')
  expect(!!screen.queryByText(/^Tamu yang sudah booking tetap datang di jam lama/)).toBe(isTold)
})
