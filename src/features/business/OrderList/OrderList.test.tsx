import { bookings } from '@sandbox/booking/bookings'
import { answerWith } from '@sandbox/connect'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useOrderList } from './useOrderList'

afterEach(() => jest.useRealTimers())

const waiting = { statusCode: 'complete_payment', experienceId: 401 }
const left = () =>
  bookings()
    .filter((each) => each.experience_id === 401 && each.status === 'complete_payment')
    .map(({ booking_id }) => booking_id)
    .sort()

/** The open order lists, by the keys of their screens; the one that was opened first comes first. */
let lists: Record<string, ReturnType<typeof useOrderList>>
const idsOf = (list?: ReturnType<typeof useOrderList>) =>
  list?.items.map((each) => (typeof each === 'string' ? 0 : each.booking_id)).sort()
const ids = (at = 0) => idsOf(Object.values(lists)[at])

async function openList(params: object, more = 0) {
  lists = {}
  const OrderList = ({ route }: Parameters<typeof useOrderList>[0] & { route: any }) => {
    lists[route.key] = useOrderList(route)
    return null
  }
  await startApp({ OrderList }, { as: 'bima' })
  const [paid] = bookings().filter(({ booking_id }) => left().includes(booking_id))
  bookings().push(...Array.from({ length: more }, (_, i) => ({ ...paid!, booking_id: 9000 + i })))
  await open(name.ORDER_LIST, params)
  return () => Object.values(lists)[0]!
}

test.each([
  ['before the next page is asked for', false],
  ['while the next page is on its way', true],
])('after decisions %s nobody is passed over', async (_, isLate) => {
  const list = await openList(waiting, 20)
  expect(ids()).toHaveLength(20)
  if (isLate) {
    await answerWith({ path: 'merchant/list', delay: 3000 })
    await settled(() => list().more())
  }
  for (const id of ids()!.slice(3, 5))
    bookings().find(({ booking_id }) => booking_id === id)!.status = 'cancel'
  await settled(() => {
    list().refresh()
    // People reach the end of the list before it has been refreshed.
    list().more()
  }, 4000)
  expect(ids()).toEqual(left())
})

test('each list answers its own question, and shows what has changed behind it', async () => {
  const list = await openList(waiting)
  await settled(() => service.push(name.ORDER_LIST, { statusCode: 'cancel' }))
  expect(ids(0)).toEqual(left())
  expect(ids(1)).not.toEqual(left())
  const [decided] = left()
  bookings().find(({ booking_id }) => booking_id === decided)!.status = 'cancel'
  await settled(service.goBack)
  expect(left()).not.toContain(decided)
  expect(ids(0)).toEqual(left())

  await answerWith({ path: 'merchant/list', delay: 2000 })
  await settled(() => list().setExperience({ experience_id: 'all', name: '' }))
  await settled(() => list().setExperience({ experience_id: 401, name: '' }), 4000)
  expect(ids(0)).toEqual(left())
})
