import { bookings, cancel, offerOf } from '@sandbox/booking/bookings'
import { asked, order } from '@sandbox/connect'
import { findExperience } from '@sandbox/experience/experiences'
import { fireEvent, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { open, settled, startApp } from '@/app/testApp'
import ManageBusiness from '@/features/business/ManageBusiness'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { container, service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { Toast } from '@/widgets/overlays/Toast'
import { SheetHost } from '@/widgets/sheets/SheetHost'
import Agenda from './Agenda'
import BookingSlot from './BookingSlot'
import BroadcastStep2 from './BroadcastStep2'
import ListSlotAgenda from './ListSlotAgenda'
import ManageUrls from './ManageUrls'
import MenuExperience from './MenuExperience'
import SubCategoryExperience from './SubCategoryExperience'
import WYSIWYG from './WYSIWYG'

const press = (label: RegExp | string, ms?: number) =>
  settled(() => void fireEvent.press(screen.getAllByLabelText(label).at(-1)!), ms)

test('of two slots pressed one after the other the later one is moved', async () => {
  await startApp({ ListSlotAgenda }, { as: 'bima' })
  const slotList = [1, 2].map((slot) => ({ slot, slot_id: slot + 10, can_reschedule: true }))
  await open(name.LIST_SLOT_AGENDA, { slotList, experienceId: 402 })
  const path = 'holiday/calendar'
  await order({ path, delay: 500 }, { path, delay: 1000 })
  await press(/Slot 1/, 100)
  await press(/Slot 2/, 3000)
  expect(container.getCurrentRoute()).toMatchObject({ name: name.CALENDAR_LIST, params: { oldSlotId: 12 } })
})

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

test('who comes can be read again at a gate without a network, and it is told that nothing new has come', async () => {
  await startApp({ Agenda }, { as: 'bima' })
  await open(name.AGENDA)
  // On the way there the phone has ended the app.
  await settled(screen.unmount)
  await order({ path: 'agenda/list', silent: true })
  const store = await startApp({ Agenda })
  await open(name.AGENDA)
  screen.getByText('20:00 - 21:30')
  expect(selectors.getErrorActions(store.getState())).toHaveLength(1)
})

test('days of all experiences do not stand under one whose own could not be loaded', async () => {
  const WithSheets = () => (
    <>
      <Agenda />
      <SheetHost />
    </>
  )
  await startApp({ Agenda: WithSheets }, { as: 'bima' })
  await open(name.AGENDA)
  await order({ path: 'agenda/list', code: 400 })
  const press = (text: string) => settled(() => void fireEvent.press(screen.getAllByText(text).at(-1)!))
  await press(translator.t('label_all_businnes'))
  await press(findExperience(402).name[1])
  await press(translator.tCA('choose'))
  expect(screen.queryByText('20:00 - 21:30')).toBeNull()
  screen.getByText(translator.t('failed_load'))
  await open(name.ORDER_LIST)
  await settled(service.goBack)
  expect((await asked('agenda/list')).map(({ experience_id }) => experience_id)).toEqual([
    undefined,
    402,
    402,
  ])
})

test('the type and theme of an experience are changed once it has arrived', async () => {
  await startApp({ MenuExperience }, { as: 'bima' })
  await order({ path: 'experience/detail', delay: 5000 })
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

test('who leaves slots while they are saved is told that they count, and finds them as they are now', async () => {
  await startApp({ MenuExperience, BookingSlot }, { as: 'bima' })
  const say = jest.spyOn(Toast, 'show')
  await open(name.MENU_EXPERIENCE, { experienceId: 402 })
  const openSlots = () => settled(() => void fireEvent.press(screen.getByText('Edit Slot Booking')))
  const quota = () => screen.getAllByLabelText(/^Maks. Tamu .* Slot 1/)[0]!
  await openSlots()
  await settled(() => void fireEvent.changeText(quota(), '3'))
  await order({ path: 'experience/edit/slot', delay: 5000 })
  await settled(() => void fireEvent.press(screen.getByText('Simpan')))
  await settled(service.goBack)
  // What is there is about to be replaced.
  await openSlots()
  expect([service.getCurrentRoute(), say.mock.calls.length]).toEqual([name.MENU_EXPERIENCE, 0])
  await settled(undefined, 6000)
  expect(say).toHaveBeenCalledTimes(1)
  await openSlots()
  expect(quota().props.value).toBe('3')
})

test('who goes back from a new experience to choose another theme finds what was written', async () => {
  await startApp({ SubCategoryExperience, WYSIWYG }, { as: 'bima' })
  const step = { type: 'offline', id: 'other', theme_name: 'Lainnya', datas: {}, written: {} }
  await open(name.CHOOSE_DETAIL_THEME_EXPERIENCE, step)
  const theme = (text: string) =>
    settled(() => void fireEvent.changeText(screen.getByLabelText(/malam/i), text))
  await theme('Layang-layang')
  await settled(() => void fireEvent.press(screen.getByText('Lanjutkan')))
  const title = () => screen.getByLabelText('Nama aktivitas')
  await settled(() => void fireEvent.changeText(title(), 'Layang-layang Bali'))
  await settled(service.goBack)
  await theme('Bambu')
  await settled(() => void fireEvent.press(screen.getByText('Lanjutkan')))
  expect(title().props.value).toBe('Layang-layang Bali')
  expect(container.getCurrentRoute()?.params).toMatchObject({ other_theme: 'Bambu' })
})

test('an experience can be taken off the market once it is known to be on it, and is not offered for deletion before', async () => {
  await startApp({ MenuExperience }, { as: 'bima' })
  await order({ path: 'experience/detail', delay: 5000 })
  await open(name.MENU_EXPERIENCE, { experienceId: 402 })
  expect(screen.queryByText('Hapus Experience')).toBeNull()
  await settled(undefined, 6000)
  expect(screen.getByText('Batalkan Publikasi Experience')).toBeTruthy()
})

test('a new experience is begun beside the one whose theme is being changed, not in its place', async () => {
  await startApp({ ManageBusiness }, { as: 'bima' })
  const edited = { screen: 'edit', data: { experience_id: 402 } } as const
  await settled(() => service.push(name.CHOOSE_TYPE_EXPERIENCE, edited))
  // A link leads there.
  await settled(() => service.push(name.MANAGE_BUSINESS))
  await settled(() => void fireEvent.press(screen.getByText('Buat Experience Baru')))
  expect(container.getCurrentRoute()).toMatchObject({ name: name.CHOOSE_TYPE_EXPERIENCE, params: undefined })
})

const Page = (props: ComponentProps<typeof ManageUrls>) => (
  <>
    <ManageUrls {...props} />
    <SheetHost />
  </>
)
function openDay(id: number) {
  const visit = bookings().find(
    ({ experience_id, status }) => experience_id === id && status === 'confirmed',
  )!
  return open(name.MANAGE_URL, { data: { book_date: visit.date, experience: offerOf(visit) } })
}

test('a link that is accepted late leaves the day alone that has been opened since', async () => {
  await startApp({ ManageUrls: Page }, { as: 'bima' })
  await openDay(406)
  await press(/Slot \d$/)
  await settled(() => void fireEvent.changeText(screen.getByDisplayValue(/meet/), 'https://meet.example/new'))
  await order({ path: 'update/location', delay: 3000 })
  await settled(() => void fireEvent.press(screen.getByText('Simpan')))
  await settled(() => service.goBack())
  await openDay(402)
  await settled(undefined, 5000)
  expect((await asked('update/location'))[0]).toMatchObject({ location: 'https://meet.example/new' })
  expect((await asked('agenda/detail')).map(({ experience_id }) => experience_id)).toEqual([406, 402])
})

test('the marked day is the one whose links are shown, also when the days could not be renewed', async () => {
  await startApp({ ManageUrls: Page }, { as: 'bima' })
  await openDay(402)
  await order({ path: 'agenda/next-date', code: 400 })
  const day = screen.getAllByRole('radio', { checked: false })[0]!
  await settled(() => void fireEvent.press(day))
  expect((await asked('agenda/detail')).length).toBe(2)
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName(day.props.accessibilityLabel)
})

test('a broadcast that has gone out while a tapped message shows another screen is not there to send twice', async () => {
  await startApp({ BroadcastStep2 }, { as: 'bima' })
  const detail = { title: 'Rain', description: 'Bring a coat', delivery_time: '2 hours' }
  const data = { agenda: [], from_date: '2027-01-01', to_date: '2027-01-02' }
  await open(name.BROADCAST_STEP_2, { data, detail, screen: 'broadcast', broadcast_group: 4 })
  await order({ path: 'broadcast/edit', delay: 3000 })
  await settled(() => void fireEvent.press(screen.getByText('Lanjutkan')))
  await settled(() => service.push(name.BROADCAST_DETAIL, { broadcastId: 1 }), 5000)
  await settled(service.goBack)
  expect(service.getCurrentRoute()).toBe(name.LIST_BROADCAST)
})

test('whoever corrects a text takes back nothing that was changed on another phone since it was opened', async () => {
  await startApp({ WYSIWYG }, { as: 'bima' })
  await open(name.DETAIL_EXPERIENCE, { screen: 'edit', experienceId: 408 })
  const draft = findExperience(408)
  const title = screen.getByLabelText('Nama aktivitas')
  draft.price = { ...draft.price, adult: 99_000 }
  await settled(() => void fireEvent.changeText(title, 'Latte Art'))
  await settled(() => void fireEvent.press(screen.getByText('Simpan')))
  for (let i = 0; i < 50 && service.getCurrentRoute() === name.DETAIL_EXPERIENCE; i++) await settled()
  expect([draft.name[1], draft.price.adult]).toEqual(['Latte Art', 99_000])
})
