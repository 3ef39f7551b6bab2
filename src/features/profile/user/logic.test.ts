import { answerWith, asked } from '@sandbox/connect'
import { read } from '@/api/reply'
import { startStore } from '@/app/testStore'
import { translator } from '@/i18n'
import { testDevice } from '@/platform/testing'
import type { ProfileUpdate } from '../records'
import { profile } from './actions'
import { profileFields } from './slice'

afterEach(() => jest.useRealTimers())

const fields = {
  name: 'Ayu Lestari',
  username: 'ayu',
  phone_number: '6281234567801',
  email: 'ayu@example.com',
  instagram: '@ayu',
  facebook: '',
}
const refusal = (code: string) => ({ path: 'update', code: 400, errors: [{ code, message: 'No' }] })

async function update(data: ProfileUpdate, ...answers: object[]) {
  const store = await startStore({ as: 'ayu' })
  testDevice.push.tags = { phoneNumber: 'before' }
  if (answers.length) await answerWith(...answers)
  const cb = jest.fn()
  store.dispatch(profile.updateProfile({ data, cb }))
  await jest.advanceTimersByTimeAsync(50)
  return { cb, state: store.getState() }
}

test('a change of the personal fields is shown and makes the device reachable by its number', async () => {
  const { cb, state } = await update(fields)
  expect(cb).toHaveBeenCalledWith(expect.objectContaining({ code: 200 }))
  expect(state.profile).toMatchObject({ profileInstagram: '@ayu', appLanguage: 'en', statusUpdate: '' })
  expect(testDevice.push.tags.phoneNumber).toBe('6281234567801')
})

test('a switch changes nothing but itself', async () => {
  const { state } = await update({ send_live_moment_notif: 0 })
  expect(await asked('profile/update')).toEqual([{ send_live_moment_notif: 0 }])
  expect(state.profile).toMatchObject({ notifLive: 0, notifContent: 1, profileName: 'Ayu Lestari' })
  expect(testDevice.push.tags.phoneNumber).toBe('before')
})

test('the texts follow a new language at once, and go back when the server refuses it', async () => {
  await update({ language: 'id' })
  expect(translator.locale).toBe('id')
  await update({ language: 'id' }, refusal('language'))
  expect(translator.locale).toBe('en')
  await update({ language: 'id' }, { path: 'update', silent: true })
  expect(translator.locale).toBe('en')
})

test('a profile that still tells the former language does not undo a change on its way', async () => {
  const store = await startStore({ as: 'ayu' })
  await answerWith({ path: 'profile/update', delay: 3000 })
  store.dispatch(profile.updateProfile({ data: { language: 'id' } }))
  store.dispatch(profile.getProfile())
  await jest.advanceTimersByTimeAsync(1000)
  expect(store.getState().profile).toMatchObject({ statusUpdate: 'loading', appLanguage: 'id' })
  await jest.advanceTimersByTimeAsync(3000)
  expect(store.getState().profile).toMatchObject({ statusUpdate: '', appLanguage: 'id' })
})

test('a switch that is refused while a new picture is on its way changes no language', async () => {
  const store = await startStore({ as: 'ayu' })
  await answerWith({ path: 'user/upload', delay: 3000 }, refusal('send_content_notif'))
  store.dispatch(
    profile.updateProfilePicture({
      data: { file: { path: 'ayu.jpg', name: 'ayu.jpg', type: 'image/jpeg' } },
    }),
  )
  store.dispatch(profile.updateProfile({ data: { send_content_notif: 0 } }))
  await jest.advanceTimersByTimeAsync(1000)
  expect(store.getState().profile).toMatchObject({ statusUpdate: 'fail', appLanguage: 'en' })
})

test.each([
  ['name', 0],
  ['username', 1],
])('a refused %s opens the error panel %i times, never with a retry', async (code, panels) => {
  const { cb, state } = await update(fields, refusal(code))
  expect(cb).toHaveBeenCalledWith(expect.objectContaining({ code: 400 }))
  expect(state.error.actions).toEqual(Array(panels).fill(null))
  expect(state.profile.statusUpdate).toBe('fail')
})

test('a profile without a language leaves that of the phone', () => {
  const data = read({ name: 'Ayu', language: null })
  expect(profileFields(data)).toMatchObject({ profileName: 'Ayu', appLanguage: '' })
})
