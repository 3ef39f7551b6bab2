import { bandNow, bands, dayNow } from './hours'

test.each([
  [9, 1, '10.00 - 12.00'],
  [23, 1, '00.00 - 02.00'],
  [0, -2, '22.00 - 00.00'],
  [13, undefined, '12.00 - 14.00'],
  [7, 0.5, '06.00 - 08.00'],
])('at %i o’clock, %s hours ahead, it is %s there', (hour, ahead, name) =>
  expect(bandNow(ahead, hour).name).toBe(name),
)

test('the last band ends with the day', () =>
  expect(bands.at(-1)).toEqual({ id: 12, name: '22.00 - 00.00', hours_start: '22:00', hours_end: '23:59' }))

test.each([
  ['3', 3],
  ['7', 7],
  ['0', 7],
  [undefined, 7],
])('day "%s" is %i', (today, day) => expect(dayNow(today).id).toBe(day))
