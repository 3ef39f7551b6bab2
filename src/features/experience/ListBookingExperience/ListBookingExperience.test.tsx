import { accounts } from '@sandbox/accounts'
import { order } from '@sandbox/connect'
import { act, fireEvent, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Provider } from 'react-redux'
import { startStore } from '@/app/testStore'
import { authentication } from '@/features/authentication/actions'
import { profile } from '@/features/profile/user/actions'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { testDevice } from '@/platform/testing'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import { AppEvent } from '@/widgets/events'
import { renderSheets } from '@/widgets/sheets/renderSheets'
import ListBookingExperience from '.'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true }),
}))

type Params = ComponentProps<typeof ListBookingExperience>['route']['params']

let store: Awaited<ReturnType<typeof startStore>>
const after = (ms = 300, change?: () => void) =>
  act(async () => {
    change?.()
    await jest.advanceTimersByTimeAsync(ms)
  })
const press = (label: string | RegExp) => after(600, () => void fireEvent.press(screen.getByLabelText(label)))

async function open(params: Partial<Params>, as?: string) {
  store = await startStore({ as, now: new Date('2026-07-01T09:00') })
  const push = jest.spyOn(service, 'push').mockImplementation(() => {})
  await renderSheets(
    <Provider store={store}>
      <ListBookingExperience route={{ params: { experience_id: 102, from: 'detail', ...params } }} />
    </Provider>,
  )
  await after()
  return push
}

afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

const tap = (ticket: RegExp, index = 0) =>
  after(600, () => void fireEvent.press(screen.getAllByLabelText(ticket)[index]!))
const ofThatDay = { experience_id: 401, book_date: '2026-07-14', is_private_group: false, is_confirmation: 1 }

test('the order is for the ticket that was tapped, on the picked day and for the party as it is', async () => {
  const push = await open({ experience_id: 401, date: '2026-07-02' }, 'ayu')
  await after(300, () =>
    AppEvent.send('EXPERIENCE_DETAIL_SELECT_DATE', { experienceId: 401, day: '2026-07-14' }),
  )
  await press(/^Choose Guest/)
  for (const step of ['Adult +', 'Adult +', 'Child +']) await press(step)
  await press('Apply')
  // Three adults and a child are no group of five to eight.
  await tap(/13:00 - 16:00/, 1)
  expect(push).not.toHaveBeenCalled()
  await press(/^Choose Guest/)
  for (const step of ['Adult +', 'Adult +']) await press(step)
  await press('Apply')

  await tap(/13:00 - 16:00/)
  expect(push).toHaveBeenLastCalledWith(name.ORDER_CONFIRMATION, {
    data: {
      ...ofThatDay,
      slot_id: 40122,
      adult_participant: '5',
      child_participant: '1',
      is_group: false,
      tier_price_id: 0,
    },
    quota: 12,
    minimalGuest: 1,
    maximalGuest: 12,
    from: 'detail',
  })
  await tap(/13:00 - 16:00/, 1)
  expect(push).toHaveBeenLastCalledWith(name.ORDER_CONFIRMATION, {
    data: {
      ...ofThatDay,
      slot_id: 40122,
      adult_participant: '5',
      child_participant: '1',
      is_group: true,
      tier_price_id: 40110,
    },
    quota: 12,
    minimalGuest: 5,
    maximalGuest: 8,
    from: 'detail',
  })

  await press(/^Choose Date/)
  expect(push.mock.lastCall).toEqual([
    name.CALENDAR_LIST,
    expect.objectContaining({ selectedFilterDate: '2026-07-14', disabledDays: [1] }),
  ])
})

test('children count where a smallest party is asked for', async () => {
  const push = await open({ experience_id: 704, date: '2026-07-17' }, 'ayu')
  await press(/^Choose Guest/)
  // The last step would leave three of the four who have to come.
  for (const step of ['Child +', 'Child +', 'Adult −', 'Adult −', 'Adult −', 'Child −']) await press(step)
  await press('Apply')
  await tap(/09:00/)
  expect(push).toHaveBeenCalledWith(name.ORDER_CONFIRMATION, {
    data: expect.objectContaining({ adult_participant: '2', child_participant: '2' }),
    quota: 20,
    minimalGuest: 4,
    maximalGuest: 20,
    from: 'detail',
  })
})

test.each([
  ['a guest', undefined, '', true, 0],
  ['a member without a phone number', 'ayu', '', false, 0],
  ['a member with one', 'ayu', '6281234567801', false, 1],
])('%s taps a ticket', async (_, member, phone_number, asksToSignIn, orders) => {
  const push = await open({ date: '2026-07-02' }, member)
  accounts.list[0]!.phone_number = phone_number
  if (member) await after(300, () => store.dispatch(profile.getProfile()))
  const alerts = () => testDevice.calls.filter((call) => call.includes('Sorry ...')).length
  const before = alerts()
  await tap(/08:00/)
  expect(selectors.modalVisible(store.getState())).toBe(asksToSignIn)
  expect(alerts() - before).toBe(Number(!asksToSignIn && !orders))
  expect(push).toHaveBeenCalledTimes(orders)
})

test('a booking of an experience for private groups only moves to a ticket that fits its guests', async () => {
  const moved = { oldBookingId: 55, adult_participant: 3, child_participant: 1 }
  const push = await open({ experience_id: 404, from: 'reschedule', date: '2026-07-17', ...moved }, 'ayu')
  expect(screen.queryByText('2 guests')).toBeNull()
  await tap(/16:00/)
  expect(push).toHaveBeenCalledWith(name.ORDER_CONFIRMATION, {
    data: expect.objectContaining({ adult_participant: 3, child_participant: 1, tier_price_id: 40421 }),
    quota: 12,
    minimalGuest: 3,
    maximalGuest: 4,
    from: 'reschedule',
    oldBookingId: 55,
  })
})

test.each([
  // Each time alone, for whoever comes, or as a private group.
  [2, 2],
  [5, 3],
])(
  'a booking of %i guests moves to any of the %i tickets that are for so many',
  async (adult_participant, count) => {
    const moved = { oldBookingId: 55, adult_participant, child_participant: 0 }
    const push = await open({ experience_id: 401, from: 'reschedule', date: '2026-07-17', ...moved }, 'ayu')
    expect(screen.getAllByLabelText(/13:00 - 16:00/)).toHaveLength(count)
    await tap(/13:00 - 16:00.*Exclusive Group/)
    expect(push.mock.lastCall).toEqual([
      name.ORDER_CONFIRMATION,
      expect.objectContaining({
        data: expect.objectContaining({ is_private_group: true, adult_participant }),
      }),
    ])
  },
)

test('a business moves the guests of a slot only to one that has room for all of them', async () => {
  const booked = { slot: 1, open_time: '09:00', close_time: '11:00', timezone: 'WIB', quota: 12 }
  const slotList = [
    { ...booked, slot_id: 1, total_booked: 13, can_reschedule: true },
    { ...booked, slot_id: 2, total_booked: 2, can_reschedule: true },
  ]
  const moved = { experience_id: 401, from: 'agenda', date: '2026-07-14', slotList } as const
  const push = await open({ ...moved, oldSlotId: 1 }, 'bima')
  await tap(/13:00 - 16:00/)
  expect(push).not.toHaveBeenCalled()
  await open({ ...moved, oldSlotId: 2 }, 'bima')
  await tap(/13:00 - 16:00/)
  expect(push).toHaveBeenCalledWith(name.RESCHEDULE_EXPERIENCE, expect.objectContaining({ oldSlotId: 2 }))
})

test('a ticket that is tapped before the profile has come opens its order as soon as it has', async () => {
  const push = await open({ date: '2026-07-02' }, 'ayu')
  await order({ path: 'user/profile', delay: 2000 })
  await after(300, () => {
    store.dispatch(main.clearData())
    store.dispatch(authentication.set({ isLogin: true }))
  })
  const before = testDevice.calls.length
  await tap(/08:00/)
  expect(push).not.toHaveBeenCalled()
  await after(2000)
  expect(push).toHaveBeenCalledWith(name.ORDER_CONFIRMATION, expect.anything())
  expect(testDevice.calls.slice(before).join()).not.toContain('Sorry ...')
})
