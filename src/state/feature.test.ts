import { act, renderHook } from '@testing-library/react-native'
import { applyMiddleware, combineReducers, createStore, type Store } from 'redux'
import { logicChain } from './chain'
import { feature } from './feature'
import { useIsHeld } from './running'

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
    rows: (request) => ({ save: request<never>({ type: 'GET_CONFIG', endpoint: 'GetConfig', once: true }) }),
  })
  const { reducer, units } = register()
  const store = createStore(
    combineReducers({ main: reducer, authentication: () => ({}) }),
    applyMiddleware(logicChain(units)),
  )
  let answer = (_: Response) => {}
  const fetched = jest.fn(() => new Promise<Response>((resolve) => (answer = resolve)))
  globalThis.fetch = fetched as never
  const { result } = await renderHook(useIsHeld)
  const press = () =>
    act(async () => {
      store.dispatch(creators.save())
      await new Promise(setImmediate)
    })
  await press()
  await press()
  expect([fetched.mock.calls.length, result.current]).toEqual([1, true])
  await act(async () => {
    answer(Response.json({ code: 200 }))
    await new Promise(setImmediate)
  })
  expect(result.current).toBe(false)
  await press()
  expect(fetched).toHaveBeenCalledTimes(2)
})

describe('a paged list', () => {
  const initial = { message: '' as unknown, status: '', statusMore: '', items: [] as string[], next: 0 }
  const { creators, register } = feature({
    key: 'main',
    initial,
    rows: (_, __, paged) => ({
      getItems: paged<{ city: string }, { items: string[]; next_page: number }>({
        type: 'GET_CONFIG',
        more: 'GET_CONFIG_MORE' as never,
        endpoint: 'GetConfig',
        status: 'status',
        statusMore: 'statusMore',
        send: ({ city }) => ({ city }),
        next: ({ next }) => next,
        keep: ({ data }, { items }, _, isMore) => ({
          items: [...(isMore ? items : []), ...(data?.items ?? [])],
          next: data?.next_page,
        }),
      }),
    }),
  })
  const { reducer, units } = register()
  const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms)
  let store: Store<any>
  let asked: string[]
  const answer = (path: string) => {
    const { city, page } = Object.fromEntries(new URLSearchParams(path.split('?')[1]))
    asked.push(`${city} ${page}`)
    return { code: 200, data: { items: [`${city} ${page}`], next_page: Number(page) + 1 } }
  }

  beforeEach(() => {
    jest.useFakeTimers()
    asked = []
    globalThis.fetch = (async (path: string) => Response.json(answer(path))) as typeof fetch
    store = createStore(
      combineReducers({ main: reducer, authentication: () => ({}) }),
      applyMiddleware(logicChain(units)),
    )
  })
  afterEach(() => jest.useRealTimers())

  test('goes on one page at a time with the question that it answers', async () => {
    store.dispatch(creators.getItemsMore())
    store.dispatch(creators.getItems({ city: 'Ubud' }))
    await pass()
    store.dispatch(creators.getItemsMore())
    store.dispatch(creators.getItemsMore())
    await pass()
    expect(asked).toEqual(['Ubud 1', 'Ubud 2'])
    expect(store.getState().main.items).toEqual(asked)
  })

  test('a refused question leaves list and question; a refused page can be asked again', async () => {
    store.dispatch(creators.getItems({ city: 'Ubud' }))
    await pass()
    const works = globalThis.fetch
    globalThis.fetch = (async () => Response.json({ code: 500 })) as typeof fetch
    store.dispatch(creators.getItems({ city: 'Solo' }))
    await pass()
    store.dispatch(creators.getItemsMore())
    await pass()
    expect(store.getState().main).toMatchObject({ items: ['Ubud 1'], status: 'fail', statusMore: 'fail' })
    globalThis.fetch = works
    store.dispatch(creators.getItemsMore())
    await pass()
    expect(store.getState().main).toMatchObject({ items: ['Ubud 1', 'Ubud 2'], statusMore: '' })
  })

  test('a new first page ends the wait for an older next one, and has a next one itself', async () => {
    store.dispatch(creators.getItems({ city: 'Ubud' }))
    await pass()
    const works = globalThis.fetch
    globalThis.fetch = (async (path: string) => {
      await new Promise((done) => setTimeout(done, 500))
      return works(path)
    }) as typeof fetch
    store.dispatch(creators.getItemsMore())
    await pass()
    globalThis.fetch = works
    store.dispatch(creators.getItems({ city: 'Solo' }))
    await pass()
    store.dispatch(creators.getItemsMore())
    await pass(1000)
    expect(store.getState().main.items).toEqual(['Solo 1', 'Solo 2'])
  })
})
