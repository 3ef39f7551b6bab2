import { emptyForm, isComplete, withHours } from './hours'

const at = (hour: number) => new Date(2026, 0, 1, hour)
const read = (days: ReturnType<typeof withHours>) =>
  days.map(({ day, open_time, close_time }) => `${day} ${open_time}-${close_time}`)

test('the first hours close all other days, later ones change only the chosen days', () => {
  const first = withHours([], { days: [5, 1, 2, 3, 4], option: 'times', start: at(8), end: at(17) })
  const weekdays = ['1 08.00-17.00', '2 08.00-17.00', '3 08.00-17.00', '4 08.00-17.00', '5 08.00-17.00']
  expect(read(first)).toEqual([...weekdays, '6 -', '7 -'])
  const second = withHours(first, { days: [6], option: 'all', start: at(8) })
  expect(read(second)).toEqual([...weekdays, '6 00.00-23.59', '7 -'])
  expect(read(withHours(second, { days: [1], option: 'none' }))[0]).toBe('1 -')
  expect(withHours(second, emptyForm)).toEqual(second)
})

test.each([
  [{ start: at(22) }, false],
  [{ end: at(2) }, false],
  [{ start: at(22), end: at(2) }, true],
  [{ option: 'none' as const }, true],
])('hours like %j can be saved: %s', (form, can) => expect(isComplete({ ...emptyForm, ...form })).toBe(can))
