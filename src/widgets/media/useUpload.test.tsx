import { feature } from '@/state/feature'
import { Loading } from '../overlays/Loading'
import { cancellableUpload } from './useUpload'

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
  const show = jest.spyOn(Loading, 'show').mockImplementation()
  const part = () => show.mock.lastCall?.[0]?.part

  const payload = cancellableUpload()
  payload.onPrepared?.(1)
  expect(part()).toBe(0.5)
  payload.onProgress?.(1)
  expect(part()).toBe(1)
  await unit!.work!({ type: 'GET_CONFIG', payload }, tools)
  expect(part()).toBe(0)
  // The second try has no film, so the whole bar is for sending.
  payload.onProgress?.(0.2)
  expect(part()).toBe(0.2)
})
