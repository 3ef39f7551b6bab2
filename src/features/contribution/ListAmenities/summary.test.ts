import { summaryOf } from './summary'

const week = (...hours: string[]) =>
  hours.map((each, i) => {
    const [open_time = '', close_time = ''] = each.split('-')
    return { day: i + 1, open_time, close_time }
  })
const day = '08.00-17.00'

test.each([
  [
    [day, day, day, day, day, '', ''],
    ['Monday - Friday 08.00 - 17.00', 'Saturday - Sunday Closed'],
  ],
  [
    [day, '10.00-14.00', day, '10.00-14.00', day],
    ['Monday - Friday 08.00 - 17.00', 'Tuesday - Thursday 10.00 - 14.00'],
  ],
  [['08.00-12.00'], ['Monday - Monday 08.00 - 12.00']],
])('%j reads %j', (hours, lines) =>
  expect(summaryOf(week(...hours)).map(({ label, hour }) => `${label} ${hour}`)).toEqual(lines),
)
