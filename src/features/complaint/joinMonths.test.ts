import { joinMonths } from './joinMonths'
import type { ComplaintMonthGroup } from './records'

const months = (text: string) =>
  text.split(' ').map((each) => {
    const [month_name = '', ids = ''] = each.split(':')
    return { month_name, data: [...ids].map((id) => ({ complain_id: Number(id) })) } as ComplaintMonthGroup
  })

test.each([
  ['March:12 April:3', 'April:4 May:5 June:6', 'March:12 April:34 May:5 June:6'],
  ['March:12 April:3', 'May:5 June:6', 'March:12 April:3 May:5 June:6'],
])('%s and then %s are one list', (held, next, all) => {
  expect(joinMonths(months(held), months(next))).toEqual(months(all))
})

test('an empty page adds nothing, and the first one stands alone', () => {
  expect(joinMonths(months('March:1'), [])).toEqual(months('March:1'))
  expect(joinMonths([], months('March:1'))).toEqual(months('March:1'))
})
