import { act, renderHook } from '@testing-library/react-native'
import { useFields } from './useFields'

const wrong = { code: 'password', message: 'The password is not correct' }

test.each([
  ['stands under its field', [wrong], undefined, [wrong.message]],
  ['that concerns no field stands under the first', [{ ...wrong, code: 'blocked' }], ['Not now'], undefined],
  ['without a list too', undefined, ['Not now'], undefined],
])('a refusal %s', async (_, errors, username, password) => {
  const { result } = await renderHook(() => useFields<'username' | 'password'>())
  await act(() =>
    result.current.refuse({ code: 400, error: { message: 'Not now', errors } }, 'username', 'password'),
  )
  const said = (key: 'username' | 'password') => result.current.field(key).errorProps
  expect([said('username'), said('password')]).toEqual([username, password])
})
