import { bookings, cancel, offerOf } from '@sandbox/booking/bookings'
import { answerWith, asked } from '@sandbox/connect'
import { findExperience } from '@sandbox/experience/experiences'
import { fireEvent, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { open, settled, startApp } from '@/app/testApp'
import ManageBusiness from '@/features/business/ManageBusiness'
import { name } from '@/navigation/name'
import { container, service } from '@/navigation/service'
import { SheetHost } from '@/widgets/sheets/SheetHost'
import Agenda from './Agenda'
import BroadcastStep1 from './BroadcastStep1'
import ManageUrls from './ManageUrls'
import MenuExperience from './MenuExperience'

const withSheets = (Screen: ComponentType<any>) => (props: object) => (
  <>
    <Screen {...props} />
    <SheetHost />
  </>
)

test('a guest who cancels while the business looks elsewhere has left the agenda', async () => {
  await startApp({ Agenda }, { as: 'bima' })
  await open(name.AGENDA)
  const evenings = () => screen.queryAllByText('20:00 - 21:30').length
  const before = evenings()
  await open(name.ORDER_LIST)
  cancel(bookings().find(({ booking_id }) => booking_id === 7002)!)
  await settled(service.goBack)
  expect([before, evenings()]).toEqual([1, 0])
})

test('the type and theme of an experience are changed once it has arrived', async () => {
  await startApp({ MenuExperience }, { as: 'bima' })
  await answerWith({ path: 'experience/detail', delay: 5000 })
  await open(name.MENU_EXPERIENCE, { experienceId: 402 })
  const openIdeas = () => settled(() => void fireEvent.press(screen.getByText(/^Ide/)))
  await openIdeas()
  expect(service.getCurrentRoute()).toBe(name.MENU_EXPERIENCE)
  await settled(undefined, 5000)
  await openIdeas()
  expect(container.getCurrentRoute()).toMatchObject({
    name: name.CHOOSE_TYPE_EXPERIENCE,
    params: { screen: 'edit', data: { experience_id: 402, type: 'offline' } },
  })
})

test('an experience can be taken off the market once it is known to be on it, and is not offered for deletion before', async () => {
  await startApp({ MenuExperience }, { as: 'bima' })
  await answerWith({ path: 'experience/detail', delay: 5000 })
  await open(name.MENU_EXPERIENCE, { experienceId: 402 })
  expect(screen.queryByText('Hapus Experience')).toBeNull()
  await settled(undefined, 6000)
  expect(screen.getByText('Batalkan Publikasi Experience')).toBeTruthy()
})

test('a new experience is begun beside the one whose theme is being changed, not in its place', async () => {
  await startApp({ ManageBusiness }, { as: 'bima' })
  const edited = { screen: 'edit', data: { experience_id: 402 } } as const
  await settled(() => service.push(name.CHOOSE_TYPE_EXPERIENCE, edited))
  // A link opens the business's dashboard above the steps for the edited experience.
  await settled(() => service.push(name.MANAGE_BUSINESS))
  await settled(() => void fireEvent.press(screen.getByText('Buat Experience Baru')))
  expect(container.getCurrentRoute()).toMatchObject({ name: name.CHOOSE_TYPE_EXPERIENCE, params: undefined })
})

test('the slots of an experience leave a broadcast with it, and so does that they could not be loaded', async () => {
  await startApp({ BroadcastStep1: withSheets(BroadcastStep1) }, { as: 'bima' })
  await open(name.BROADCAST_STEP_1, { screen: 'create' })
  const press = (element: ReturnType<typeof screen.getByText>) => settled(() => void fireEvent.press(element))
  const [coffee, honey] = [406, 402].map((id) => findExperience(id).name[1])
  async function choose(title: string) {
    await press(screen.getAllByText('Pilih bisnis').at(-1)!)
    await press(screen.getAllByText(title).at(-1)!)
    await press(screen.getByText('Pilih'))
  }
  const remove = (title: string) => press(screen.getByLabelText(`Hapus ${title}`))
  const groups = () => screen.queryAllByRole('button', { expanded: true }).length

  await answerWith({ path: 'broadcast/slot', code: 400 })
  await choose(coffee!)
  screen.getByText('Coba Kembali')
  await remove(coffee!)
  expect(screen.queryByText('Coba Kembali')).toBeNull()

  await choose(coffee!)
  expect(groups()).toBe(1)
  await remove(coffee!)
  await answerWith({ path: 'broadcast/slot', delay: 5000 })
  await choose(honey!)
  expect(groups()).toBe(0)
  await settled(undefined, 5000)
  expect(groups()).toBe(1)
})

function openDay(id: number) {
  const visit = bookings().find(
    ({ experience_id, status }) => experience_id === id && status === 'confirmed',
  )!
  return open(name.MANAGE_URL, { data: { book_date: visit.date, experience: offerOf(visit) } })
}

test('the marked day is the one whose links are shown, also when the days could not be renewed', async () => {
  await startApp({ ManageUrls: withSheets(ManageUrls) }, { as: 'bima' })
  await openDay(402)
  await answerWith({ path: 'agenda/next-date', code: 400 })
  const day = screen.getAllByRole('radio', { checked: false })[0]!
  await settled(() => void fireEvent.press(day))
  expect((await asked('agenda/detail')).length).toBe(2)
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName(day.props.accessibilityLabel)
})

test('the links that were seen last can be read until they are renewed, and changed after that', async () => {
  await startApp({ ManageUrls: withSheets(ManageUrls) }, { as: 'bima' })
  await openDay(402)
  await settled(service.goBack)
  await answerWith({ path: 'agenda/detail', delay: 5000 })
  await openDay(402)
  const [edit] = screen.getAllByLabelText(/Slot 1$/)
  expect(edit).toBeDisabled()
  await settled(undefined, 5000)
  expect(edit).toBeEnabled()
})
