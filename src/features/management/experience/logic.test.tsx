import { asked } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { name, type RouteName } from '@/navigation/name'
import { container, service } from '@/navigation/service'
import OTPExperience from '../OTPExperience'
import { ownExperience } from './actions'
import { experienceRecord, openedExperience } from './editor'
import type { StoredExperience } from './records'

const experience_id = 402
const menu = { screen: 'edit', experienceId: experience_id }
const chosen = { data: { experience_id } }

type Store = Awaited<ReturnType<typeof startApp>>

async function load(store: Store) {
  let stored: StoredExperience | undefined
  const cb = ({ data }: any) => {
    stored = data.experience
  }
  await settled(() => void store.dispatch(ownExperience.getExperience({ ...chosen, cb })))
  return stored!
}

async function confirm(store: Store) {
  const action = 'add_experience'
  await settled(() => void store.dispatch(ownExperience.getOTP({ data: { is_live: '0', action } })))
  const otp_code = store.getState().experience.dataOTP.otp_code!
  await settled(() => void store.dispatch(ownExperience.checkOTP({ data: { otp_code } })))
}

const written = (stored: StoredExperience, status: 'Draft' | 'In Progress') =>
  experienceRecord(openedExperience(stored), { experienceId: experience_id }, status)
const draft = (stored: StoredExperience) => ({ data: written(stored, 'Draft'), status: 'Draft' as const })

const slots = (stored: StoredExperience) => {
  const { slot_time, max_booking_time, max_confirm_time } = written(stored, 'Draft')
  return { data: { experience_id, slot_time, max_booking_time, max_confirm_time } }
}

test.each<[string, (stored: StoredExperience) => object, above: RouteName | undefined]>([
  ['deleted', () => ownExperience.deleteExperience(chosen), undefined],
  ['taken off sale', () => ownExperience.unpublishExperience(chosen), undefined],
  ['kept as a draft', (stored) => ownExperience.editExperience(draft(stored)), undefined],
  ['given other slots', (stored) => ownExperience.editSlotExperience(slots(stored)), name.MENU_EXPERIENCE],
])('an experience that is %s leads back to the business', async (_, act, above) => {
  const store = await startApp({}, { as: 'bima' })
  const stored = await load(store)
  await open(name.DETAIL_EXPERIENCE)
  await settled(() => void store.dispatch(act(stored) as any))
  // The stand-in server reads a form in real time, which fake timers don't speed up.
  for (let i = 0; i < 50 && service.getCurrentRoute() === name.DETAIL_EXPERIENCE; i++) await settled()
  const routes = container.getRootState()!.routes.map((route) => route.name)
  expect(routes).toEqual([name.MAIN, name.MANAGE_BUSINESS, ...(above ? [above] : [])])
  if (above) expect(container.getCurrentRoute()?.params).toEqual(menu)
})

test('an experience is handed in once, however often the button is pressed, and thanked for', async () => {
  const store = await startApp({}, { as: 'bima' })
  const stored = await load(store)
  await confirm(store)
  await open(name.OTP_EXPERIENCE)
  const request = ownExperience.editExperience({ data: written(stored, 'In Progress'), status: '' })
  await settled(() => void [1, 2].map(() => store.dispatch(request)))
  for (let i = 0; i < 50 && service.getCurrentRoute() === name.OTP_EXPERIENCE; i++) await settled()
  expect(service.getCurrentRoute()).toBe(name.SUCCESS_EXPERIENCE_LIST)
  expect(await asked('experience/edit')).toHaveLength(1)
  expect(store.getState().experience.statusExperience).toBe('')
  await settled(() => service.goBack())
  expect(service.getCurrentRoute()).toBe(name.MANAGE_BUSINESS)
})

test('the code hands in the experience that it was asked for, not one that was written above it', async () => {
  const store = await startApp({ OTPExperience }, { as: 'bima' })
  const data = written(await load(store), 'In Progress')
  await open(name.OTP_EXPERIENCE, { screen: 'edit', data })
  await settled(() => service.push(name.SUMMARY_EXPERIENCE, { data: { ...data, name: 'Other' } }))
  await settled(service.goBack)
  const ask = ownExperience.getOTP({ data: { is_live: '0', action: 'add_experience' } })
  await settled(() => void store.dispatch(ask))
  const code = store.getState().experience.dataOTP.otp_code!
  await settled(() => void fireEvent.changeText(screen.getByLabelText(/ 1\/4$/), code))
  await settled(() => void fireEvent.press(screen.getByText('Lanjutkan')))
  for (let i = 0; i < 50 && service.getCurrentRoute() === name.OTP_EXPERIENCE; i++) await settled()
  expect(await asked('experience/edit')).toHaveLength(1)
  expect((await load(store)).name).toBe(data.name)
})
