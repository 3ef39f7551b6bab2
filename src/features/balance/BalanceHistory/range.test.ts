import dayjs from 'dayjs'
import { canWithdraw, from, monthOf, periodOf, type Range, until } from './range'

const day = (text: string) => dayjs(text).toDate()
const limits = ({ minDate, maxDate }: Range) =>
  [minDate, maxDate].map((date) => dayjs(date).format('YYYY-MM-DD'))

test.each([
  ['2026-06-17', '2026-06-01', '2026-06-30', '2026-05-31', '2026-07-01'],
  ['2026-02-10', '2026-02-01', '2026-02-28', '2026-01-29', '2026-03-01'],
  ['2026-07-31', '2026-07-01', '2026-07-31', '2026-07-01', '2026-08-01'],
])('the month of %s', (today, fromDate, toDate, ...bounds) => {
  const range = monthOf(day(today))
  expect(periodOf(range)).toEqual({ fromDate, toDate })
  expect(limits(range)).toEqual(bounds)
})

test('a new start moves the latest end, a new end the earliest start', () => {
  const june = monthOf(day('2026-06-17'))
  const later = from(june, day('2026-01-31'))
  expect([limits(later)[1], later.mustChooseEnd]).toEqual(['2026-02-28', false])
  expect(limits(until(later, day('2026-02-28')))).toEqual(['2026-01-29', '2026-02-28'])
})

test('a start behind the end opens the end, which is asked with until another one is chosen', () => {
  const june = monthOf(day('2026-06-17'))
  expect(from(june, day('2026-06-30')).mustChooseEnd).toBe(false)
  const open = from(june, day('2026-07-02'))
  expect([open.mustChooseEnd, periodOf(open)]).toEqual([
    true,
    { fromDate: '2026-07-02', toDate: '2026-06-30' },
  ])
  expect(until(open, day('2026-07-09')).mustChooseEnd).toBe(false)
})

test.each([
  [[1, 4], 4, true],
  [[1, 4], 5, false],
  [['4'], 4, true],
  [4, 4, true],
  ['135', 3, true],
  ['135', 0, false],
  [undefined, 0, false],
])('with %j a withdrawal on weekday %i: %s', (days, today, can) => expect(canWithdraw(days, today)).toBe(can))
