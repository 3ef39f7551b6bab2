import { act, renderHook } from '@testing-library/react-native'
import { applyMiddleware, combineReducers, createStore } from 'redux'
import { logicChain } from './chain'
import { feature } from './feature'
import { useIsAppCovered } from './running'

test('a request whose data cannot be prepared ends as an error', async () => {
  const { register } = feature({
    key: 'main',
    initial: { message: null },
    rows: (request) => ({
      upload: request({
        type: 'GET_CONFIG',
        endpoint: 'GetConfig',
        send: () => Promise.reject(new Error('broken')),
      }),
    }),
  })
  const [unit] = register().units
  const dispatch = jest.fn()
  const onDone = jest.fn()
  const action = { type: 'GET_CONFIG', payload: { onDone } }
  await unit!.work!(action, { dispatch, getState: () => ({}) as never, isCurrent: () => true } as never)
  expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: 'GET_CONFIG_ERROR' }))
  expect(onDone).toHaveBeenCalledTimes(1)
})

test('what is done once is not sent by a second press, and holds people until it has ended', async () => {
  const { creators, register } = feature({
    key: 'main',
    initial: { message: null },
    rows: (request) => ({
      save: request<never>({ type: 'GET_CONFIG', endpoint: 'GetConfig', coversApp: true }),
    }),
  })
  const { reducer, units } = register()
  const store = createStore(
    combineReducers({ main: reducer, authentication: () => ({}) }),
    applyMiddleware(logicChain(units)),
  )
  let answer = (_: Response) => {}
  const fetched = jest.fn(() => new Promise<Response>((resolve) => (answer = resolve)))
  globalThis.fetch = fetched as never
  const { result } = await renderHook(useIsAppCovered)
  const press = () =>
    act(async () => {
      store.dispatch(creators.save())
      await new Promise(setImmediate)
    })
  const end = () =>
    act(async () => {
      answer(Response.json({ code: 200 }))
      await new Promise(setImmediate)
    })
  await press()
  await press()
  expect([fetched.mock.calls.length, result.current]).toEqual([1, true])
  await end()
  expect(result.current).toBe(false)
  await press()
  expect(fetched).toHaveBeenCalledTimes(2)
  await end()
})

test('a request that a newer one replaces while it waits begins and ends for the screen that has sent it', () => {
  const { creators, register } = feature({
    key: 'main',
    initial: { message: null },
    rows: (request) => ({
      load: request<never>({ type: 'GET_CONFIG', endpoint: 'GetConfig', timing: { debounce: 100 } }),
    }),
  })
  jest.useFakeTimers()
  const store = createStore(() => ({}), applyMiddleware(logicChain(register().units)))
  const calls: string[] = []
  store.dispatch(creators.load({ onStart: () => calls.push('start'), onDone: () => calls.push('end') }))
  store.dispatch(creators.load())
  jest.useRealTimers()
  expect(calls).toEqual(['start', 'end'])
})
