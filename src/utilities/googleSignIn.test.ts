import { testDevice } from '@/platform/testing'
import { googleSignIn } from './googleSignIn'

test('only a finished sign-in hands over a code', async () => {
  const onGetToken = jest.fn()
  await googleSignIn(onGetToken)
  testDevice.google = { serverAuthCode: 'code-1', accessToken: 'token-1' }
  await googleSignIn(onGetToken, true)
  expect(onGetToken.mock.calls).toEqual([['code-1']])
})
