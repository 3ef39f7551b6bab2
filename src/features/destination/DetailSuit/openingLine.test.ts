import { openingLine } from './openingLine'

const times = { today_open_time: '06:30', today_close_time: '17:00', next_open_time: '08:00' }

test.each([
  [{ ...times, curr_open_close: 'Open' }, ' 08:00 . Closed 17:00'],
  [{ ...times, curr_open_close: 'Closed' }, ' 17:00 . Opening Hours 08:00'],
  [{ curr_open_close: 'Closed', next_open_time: '08:00' }, ' . Opening Hours 08:00'],
  [{ curr_open_close: 'Open 24 hours' }, ''],
])('%j', (details, line) => expect(openingLine(details)).toBe(line))
