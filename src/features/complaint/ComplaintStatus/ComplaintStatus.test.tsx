import { answerWith } from '@sandbox/connect'
import { screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { storage } from '@/platform/storage'
import ComplaintStatus from '.'

afterEach(() => jest.useRealTimers())

test('the complaint that came last is there without a network, and no other', async () => {
  await startApp({ ComplaintStatus }, { as: 'ayu' })
  await open(name.COMPLAINT_STATUS, { complain_id: 2 })
  const text = /two hours|dua jam/
  screen.getByText(text)
  const stored = (await storage.read('slice:complaint'))!
  expect(stored).not.toMatch(/phone_number/)
  await screen.unmount()
  await settled()

  await storage.write({ 'slice:complaint': stored })
  await startApp({ ComplaintStatus })
  await answerWith({ path: 'complain/detail', silent: true, times: 2 })
  await open(name.COMPLAINT_STATUS, { complain_id: '2' })
  screen.getByText(text)
  await open(name.COMPLAINT_STATUS, { complain_id: 1 })
  expect(screen.queryByText(text)).toBeNull()
})
