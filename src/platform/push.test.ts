import { oneDialogAtATime } from './oneDialogAtATime'
// With ".ts", this is the phones' version. Without it, tests get the fake.
import { push } from './push.ts'

const mockCalls: string[] = []

jest.mock('react-native-onesignal', () => {
  const note = (name: string) => async () => void mockCalls.push(name)
  return {
    OneSignal: {
      initialize: note('initialize'),
      Notifications: { addEventListener: note('listen'), requestPermission: note('ask') },
      User: { addTag: note('tag'), removeTags: note('untag') },
    },
  }
})

test('push does nothing without an app id, and asks once no other question is open', async () => {
  push.start('', () => {})
  push.addTag('version', '1')
  push.removeTags(['version'])
  expect(mockCalls).toEqual([])

  let answer = () => {}
  const other = oneDialogAtATime(() => new Promise<void>((done) => (answer = done)))
  push.start('app', () => {})
  push.addTag('version', '1')
  await Promise.resolve()
  expect(mockCalls).toEqual(['initialize', 'listen', 'tag'])
  answer()
  await other
  await oneDialogAtATime(async () => {})
  expect(mockCalls.at(-1)).toBe('ask')
})
