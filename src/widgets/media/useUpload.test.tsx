import { act, renderHook } from '@testing-library/react-native'
import { feature } from '@/state/feature'
import { useUpload } from './useUpload'

test('another try begins the bar anew', async () => {
  const { register } = feature({
    key: 'main',
    initial: { message: null },
    rows: (request) => ({
      upload: request({ type: 'GET_CONFIG', endpoint: 'GetConfig', send: () => Promise.reject() }),
    }),
  })
  const [unit] = register().units
  const tools = { dispatch() {}, getState: () => ({}), isCurrent: () => true }
  const { result } = await renderHook(useUpload)
  const part = () => result.current.progress.part

  const payload = await act(async () => result.current.upload())
  await act(async () => payload.onPrepared?.(1))
  expect(part()).toBe(0.5)
  await act(async () => payload.onProgress?.(1))
  expect(part()).toBe(1)
  await act(async () => unit!.work!({ type: 'GET_CONFIG', payload }, tools))
  expect(part()).toBe(0)
  // This time there is no film.
  await act(async () => payload.onProgress?.(0.2))
  expect(part()).toBe(0.2)
})
