import { firstScreenShown, loadAfterFirstScreen } from './firstScreen'

test('waits for the first screen, keeps the order and tries a failed load again', async () => {
  const log: string[] = []
  const load = jest.fn(async () => (text: string) => log.push(text))
  load.mockRejectedValueOnce(new Error('offline'))
  const service = loadAfterFirstScreen(load)

  await service((write) => write('lost'), true)
  const waiting = [service((write) => write('first')), service((write) => write('second'))]
  await service((write) => write('urgent'), true)
  expect(log).toEqual(['urgent'])

  firstScreenShown()
  await Promise.all(waiting)
  expect(log).toEqual(['urgent', 'first', 'second'])
  expect(load).toHaveBeenCalledTimes(2)
})
