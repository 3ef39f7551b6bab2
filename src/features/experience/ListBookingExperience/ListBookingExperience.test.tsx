import { accounts } from '@sandbox/accounts'
import { caller } from '@sandbox/caller'
import { answerWith, asked } from '@sandbox/connect'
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
import type { ExperienceDetail } from '../records'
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
  const order = { ...ofThatDay, slot_id: 40122, child_participant: '1' }
  await tap(/13:00 - 16:00/)
  expect(push).toHaveBeenLastCalledWith(name.ORDER_CONFIRMATION, {
    data: { ...order, adult_participant: '3', is_group: false, tier_price_id: 0 },
    quota: 12,
    minimalGuest: 1,
    maximalGuest: 12,
    from: 'detail',
  })
  // A group ticket begins with its smallest number of guests. The order screen can add more.
  await tap(/13:00 - 16:00/, 1)
  expect(push).toHaveBeenLastCalledWith(name.ORDER_CONFIRMATION, {
    data: { ...order, adult_participant: 5, is_group: true, tier_price_id: 40110 },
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
  // At least four guests have to come, so the last two presses change nothing.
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

test('who wants no private group is offered none; who opens the tickets is, where there are any', async () => {
  const { experience } = await (await caller())<ExperienceDetail>('DetailExperience', {
    experience_id: 401,
    is_booking: 1,
  })
  await open({ experience_id: 401, date: '2026-07-17', detailExperience: experience }, 'ayu')
  const alone = () => screen.queryAllByLabelText(/13:00 - 16:00.*Group/).length
  expect(alone()).toBeGreaterThan(0)
  await press(/^Choose Guest/)
  await press('Exclusive group ticket booking')
  await press('Search tickets')
  expect(alone()).toBe(0)
})

test('a booking moves to any time that is open, and keeps its guests', async () => {
  const moved = { oldBookingId: 55, adult_participant: 3, child_participant: 1 }
  const push = await open({ experience_id: 401, from: 'reschedule', date: '2026-07-17', ...moved }, 'ayu')
  expect((await asked('experience/slot')).at(-1)).toMatchObject({
    adult_participant: 1,
    child_participant: 0,
    is_private_group: 0,
  })
  for (const [index, tier_price_id] of [0, 40110].entries()) {
    await tap(/13:00 - 16:00/, index)
    const data = expect.objectContaining({ adult_participant: 3, child_participant: 1, tier_price_id })
    const ticket = expect.objectContaining({ data, from: 'reschedule', oldBookingId: 55 })
    expect(push).toHaveBeenLastCalledWith(name.ORDER_CONFIRMATION, ticket)
  }
})

test('a business moves the guests of a slot to another time, whatever tickets they have', async () => {
  const moved = { oldSlotId: 40111, oldBookDate: '2026-07-13' }
  const push = await open({ experience_id: 401, from: 'agenda', date: '2026-07-14', ...moved }, 'bima')
  expect((await asked('experience/slot')).at(-1)).toMatchObject({
    adult_participant: 1,
    reschedule: 1,
    old_slot_id: 40111,
    old_book_date: '2026-07-13',
  })
  await tap(/13:00 - 16:00/, 1)
  expect(push).not.toHaveBeenCalled()
  await tap(/13:00 - 16:00/)
  expect(push).toHaveBeenCalledWith(
    name.RESCHEDULE_EXPERIENCE,
    expect.objectContaining({ ...moved, newBookDate: '2026-07-14', slotId: 40122, openTime: '13:00' }),
  )
})

test('a ticket that is tapped before the profile has come opens its order as soon as it has', async () => {
  const push = await open({ date: '2026-07-02' }, 'ayu')
  await answerWith({ path: 'user/profile', delay: 2000 })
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
