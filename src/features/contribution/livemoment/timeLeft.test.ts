import { timeLeft } from './timeLeft'

const hour = 3600
test.each([
  [3 * hour + 7 * 60 + 59, '03:07'],
  [59, '00:00'],
  [25.5 * hour, '01:30'],
  [-1, ''],
])('%s seconds before the end it reads %j', (left, text) => expect(timeLeft(1000 + left, 1000)).toBe(text))
