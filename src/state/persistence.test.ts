import { AppState } from 'react-native'
import { type Action, createStore } from 'redux'
import { storage } from '@/platform/storage'
import { persist, restorable } from './persistence'

const initial = {
  booking: { list: [] as number[], draft: '', status: '', message: '', dataOTP: '' },
  home: { banner: true, picture: '' },
}
const configs = { booking: { blacklist: ['draft'] }, home: { whitelist: ['banner'] } }

/** Makes a store with what the storage holds, as a start of the app does. The action SET replaces slices. */
async function start() {
  const reducer = (state = initial, { type, ...fields }: Action) =>
    type === 'SET' ? { ...state, ...fields } : state
  const store = createStore(restorable(reducer))
  await persist(store, configs)
  return store
}

test('a restart finds the listed fields, but nothing running and no secret', async () => {
  const { dispatch } = await start()
  const booking = { list: [7], draft: 'Dear', status: 'loading', message: 'token', dataOTP: '1234' }
  dispatch({ type: 'SET', booking, home: { banner: false, picture: 'sea' } } as Action)
  await new Promise((done) => setTimeout(done, 80))

  expect(JSON.parse((await storage.read('slice:booking'))!)).toEqual({ version: 0, state: { list: [7] } })
  expect((await start()).getState()).toEqual({
    booking: { ...initial.booking, list: [7] },
    home: { banner: false, picture: '' },
  })
})

test('what was changed last is stored as soon as somebody leaves the app', async () => {
  const leave = jest.spyOn(AppState, 'addEventListener')
  const { dispatch } = await start()
  dispatch({ type: 'SET', home: { banner: false, picture: '' } } as Action)
  leave.mock.calls[0]![1]('background')
  expect(await storage.read('slice:home')).toContain('"banner":false')
})

test('a spoiled record costs its own slice only', async () => {
  const home = { ...initial.home, banner: false }
  await storage.write({ 'slice:booking': '{"version":0,"sta', 'slice:home': '{"state":{"banner":false}}' })
  expect((await start()).getState()).toEqual({ booking: initial.booking, home })

  // Android fails to read a record that is too large.
  const { read } = storage
  jest
    .spyOn(storage, 'read')
    .mockImplementation((key) => (key === 'slice:booking' ? Promise.reject(new Error('too big')) : read(key)))
  expect((await start()).getState()).toEqual({ booking: initial.booking, home })
})
