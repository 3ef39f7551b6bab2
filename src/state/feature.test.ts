import { feature } from './feature'

test('a request whose data cannot be prepared ends as an error', async () => {
  const { units } = feature({ message: null }, (request) => ({
    upload: request({
      type: 'GET_CONFIG',
      endpoint: 'GetConfig',
      send: () => Promise.reject(new Error('broken')),
    }),
  }))
  const [unit] = units()
  const dispatch = jest.fn()
  const onDone = jest.fn()
  const action = { type: 'GET_CONFIG', payload: { onDone } }
  await unit!.work!(action, { dispatch, getState: () => ({}) as never, isCurrent: () => true } as never)
  expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: 'GET_CONFIG_ERROR' }))
  expect(onDone).toHaveBeenCalledTimes(1)
})
