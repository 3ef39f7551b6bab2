import { dateTimeFromNow, periodOf, today } from './time'

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 16, 14, 30) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['2024-05-16 14:29:30', '1 Menit yang lalu'],
  ['2024-05-16 15:00:00', '1 Menit yang lalu'],
  ['2024-05-16 13:30:01', '59 Menit yang lalu'],
  ['2024-05-16 13:00:00', '1 Jam yang lalu'],
  ['2024-05-15 14:30:01', '23 Jam yang lalu'],
  ['2024-05-15 09:05:00', 'Kemarin . 09:05'],
  ['2024-05-14 09:05:00', '14 Mei 2024 . 09:05'],
  ['2023-08-05 20:00:00', '5 Agustus 2023 . 20:00'],
  ['soon', 'Not Set'],
  [undefined, 'Not Set'],
])('%s is "%s"', (date, text) => {
  expect(dateTimeFromNow(date)).toBe(text)
})

test('on the first day of a month, yesterday has its date', () => {
  jest.setSystemTime(new Date(2024, 5, 1, 14, 30))
  expect(dateTimeFromNow(new Date(2024, 4, 31, 9, 5))).toBe('31 Mei 2024 . 09:05')
})

test.each([
  ['New York, in the evening before', -5, '2026-12-25T20:00-05:00', '2026-12-26'],
  ['Auckland, early on the next day', 13, '2026-12-27T01:00+13:00', '2026-12-26'],
  ['Jakarta', 7, '2026-12-26T00:10+07:00', '2026-12-26'],
  ['Jayapura, while it is yesterday in Jakarta', 9, '2026-12-26T00:10+09:00', '2026-12-26'],
])('today in %s', (_, hours, now, date) => {
  jest.setSystemTime(new Date(now))
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-60 * hours)
  expect(today()).toBe(date)
  jest.restoreAllMocks()
})

test.each([
  ['4 Jun 2026', '4 Jun 2026 - 4 Jun 2026'],
  ['', '4 Jun 2026 - as long as stock is available'],
  ['Not Set', '4 Jun 2026 - as long as stock is available'],
])('a promotion until %j', (to, period) => expect(periodOf('4 Jun 2026', to)).toBe(period))
