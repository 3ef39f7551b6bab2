import { fireEvent, screen } from '@testing-library/react-native'
import type { Accepted } from '@/api/reply'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { ownExperience } from '../experience/actions'
import type { OwnExperienceDetail } from '../experience/records'
import OtherTnC from '../OtherTnC'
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
  // The stand-in server reads a form in real time, which fake timers don't speed up.
  for (let i = 0; i < 50 && service.getCurrentRoute() === name.DETAIL_EXPERIENCE; i++) await settled()
  expect(await load()).toMatchObject({
    files: left,
    max_reschedule_time: '',
    reschedule_fee: 0,
    reschedule_policy: 'no reschedule',
  })
})
