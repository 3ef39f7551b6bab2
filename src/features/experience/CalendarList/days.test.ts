import { monthsFrom, startDate } from './days'

beforeAll(() => jest.useFakeTimers({ now: new Date('2026-05-10T22:30+07:00') }))
afterAll(() => jest.useRealTimers())

test.each([
  ['a chosen day', [0], '2026-07-03', '2026-07-03'],
  ['a chosen day and no closed weekday', [], '2026-05-10', '2026-05-10'],
  ['closed weekdays only', [0], undefined, '2026-05-10'],
  ['nothing known', undefined, undefined, ''],
  ['an unreadable day', [0], 'Invalid Date', '2026-05-10'],
  ['a day that has passed', [0], '2026-05-09', '2026-05-10'],
])('with %s the calendar opens on the right day', (_, closed, wanted, start) =>
  expect(startDate(closed, wanted)).toBe(start),
)

test('four months from the start, the past and the closed weekdays disabled', () => {
  const months = monthsFrom('2026-05-10', [0, 6])
  expect(months.map(({ title }) => title)).toEqual(['May 2026', 'June 2026', 'July 2026', 'August 2026'])
  const free = months[0]!.weeks.flat().flatMap((day) => (day && !day.isDisabled ? day.date.slice(-2) : []))
  expect(free).toEqual('11 12 13 14 15 18 19 20 21 22 25 26 27 28 29'.split(' '))
})

test('a day chosen far ahead keeps the days before it within reach', () => {
  const titles = monthsFrom('2026-07-03', []).map(({ title }) => title.split(' ')[0])
  expect(titles).toEqual(['May', 'June', 'July', 'August', 'September', 'October'])
})

test('every day stands under its weekday', () => {
  const [may] = monthsFrom('')
  expect(may!.weeks[0]!.map((day) => day?.date.slice(-2))).toEqual([...Array(5), '01', '02'])
  expect(may!.weeks.at(-1)!.map((day) => day?.date.slice(-2))).toEqual(['31', ...Array(6)])
  expect(may!.weeks[1]![6]).toEqual({ date: '2026-05-09', isDisabled: true })
  expect(may!.weeks[2]![0]).toEqual({ date: '2026-05-10', isDisabled: false })
})
