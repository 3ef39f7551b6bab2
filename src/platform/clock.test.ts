import { now } from './clock'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['goes on when the calendar is set back', -3_600_000, 2000],
  ['counts what the device slept', 300_000, 302_000],
])('the clock %s', (_, change, passed) => {
  const start = now()
  jest.advanceTimersByTime(1000)
  jest.setSystemTime(Date.now() + change)
  now()
  jest.advanceTimersByTime(1000)
  expect(now() - start).toBeCloseTo(passed, -1)
})
