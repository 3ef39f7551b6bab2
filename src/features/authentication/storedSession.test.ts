import { secureStore } from '@/platform/secureStore'
import { forget, keep, readStored } from './storedSession'

const user_session = { token_code: 't', refresh_token: 'r' }

test.each([
  ['a member goes on with it', true, true, true],
  ['so does a guest', false, false, true],
  ['traces of a user whom the app does not know void it', true, false, false],
])('the stored session: %s', async (_, hasTraces, isLogin, isUsed) => {
  await forget('tags')
  await keep('user_session', user_session)
  if (hasTraces) await keep('tags', {})
  expect((await readStored(isLogin)).session).toEqual(isUsed ? user_session : undefined)
  expect(!!(await secureStore.get('user_session'))).toBe(isUsed)
})
