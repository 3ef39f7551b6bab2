import { caller } from '@sandbox/caller'
import { resetWorld } from '@sandbox/world'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { service } from '@/navigation/service'
import { testDevice } from '@/platform/testing'
import type { BookingRecord, TicketItem } from '../records'
import { CardTicketDetailCell } from '../TicketDetail/CardTicketDetailCell'
import { CardMyTicketListCell } from './CardMyTicketListCell'

const store = createStore(() => ({ authentication: {} }))
const found = (marks: string[]) => marks.filter((mark) => screen.queryByText(mark))
const push = jest.spyOn(service, 'push').mockImplementation(() => {})

beforeEach(resetWorld)

const marks = [
  ...['Ticket  2 of 3', 'Ticket have not issued', 'This order canceled', 'Announcement', 'Ticket Code'],
  ...['Add to calendar', 'Navigate to location', 'URL To Experience', 'Follow Experience Here'],
  ...[
    'Experience Completed',
    'Continue Payment',
    'Please Transfer To:',
    'Waiting For Organizer Confirmation',
  ],
  ...['Too wet', 'Moved'],
]
const onSite = ['Ticket Code', 'Add to calendar', 'Navigate to location']
const cases: [
  id: number,
  change: Partial<Omit<BookingRecord, 'status'>> & { status?: string },
  shown: string[],
][] = [
  [7001, {}, ['Ticket  2 of 3', 'Announcement', ...onSite]],
  [
    7001,
    { total_broadcast: 0, status: 'complete' },
    ['Ticket  2 of 3', 'Ticket Code', 'Navigate to location'],
  ],
  [
    7001,
    { total_broadcast: 0, status: 'paused', reject_reason: 'Too wet' },
    ['Ticket  2 of 3', ...onSite, 'Too wet'],
  ],
  [7002, {}, ['Ticket  2 of 3', 'Add to calendar', 'URL To Experience', 'Follow Experience Here']],
  [7002, { status: 'complete' }, ['Ticket  2 of 3', 'URL To Experience', 'Experience Completed']],
  [7003, {}, ['Ticket have not issued', 'Waiting For Organizer Confirmation']],
  [7003, { old_booking_id: 1, status_name: 'Moved' }, ['Ticket have not issued', 'Moved']],
  [7004, {}, ['Ticket have not issued', 'Ticket Code', 'Please Transfer To:']],
  [7005, { status: 'new' }, ['Ticket have not issued', 'Ticket Code', 'Continue Payment']],
  [7009, {}, ['This order canceled', 'Ticket Code']],
  [7009, { reject_reason: 'Too wet' }, ['This order canceled', 'Ticket Code', 'Too wet']],
]

const unused = { onPressInfo() {} }

test.each(cases)('ticket %i with %j shows what its status asks', async (booking_id, change, shown) => {
  const ask = await caller('ayu')
  const [ticket] = await ask<BookingRecord[]>('GetMyTicketDetail', { booking_id })
  const data = { ...ticket!, ...change } as BookingRecord
  await render(
    <Provider store={store}>
      <CardTicketDetailCell data={data} ticketIndex={2} ticketLength={3} {...unused} />
    </Provider>,
  )
  expect(found(marks)).toEqual(shown)
})

test('what a transfer needs is copied as a bank takes it, and the slot leads to its announcements', async () => {
  const ask = await caller('ayu')
  for (const booking_id of [7004, 7001]) {
    const [data] = await ask<BookingRecord[]>('GetMyTicketDetail', { booking_id })
    await render(
      <Provider store={store}>
        <CardTicketDetailCell data={data!} ticketIndex={1} ticketLength={1} {...unused} />
      </Provider>,
    )
    if (booking_id === 7001) {
      await fireEvent.press(screen.getByText('Announcement'))
      const { book_date_only: bookDate, slot_id: slotId } = data!
      expect(push).toHaveBeenLastCalledWith('broadcast_ticket_list', {
        experienceId: 101,
        bookDate,
        slotId,
      })
    } else {
      for (const button of screen.getAllByText('Copy')) await fireEvent.press(button)
      expect(testDevice.calls.filter(([name]) => name === 'copy')).toEqual([
        ['copy', '700434567801'],
        ['copy', '690000'],
      ])
    }
  }
})

test.each([
  [{}, 'query=-6.8731%2C107.7302'],
  [{ lat: undefined, lng: undefined, location: 'Warung Bu Entin' }, 'query=Warung%20Bu%20Entin'],
])('the route leads to where the organizer waits: %o', async (change, address) => {
  const [ticket] = await (await caller('ayu'))<BookingRecord[]>('GetMyTicketDetail', { booking_id: 7001 })
  const data = { ...ticket!, lat: -6.8731, lng: 107.7302, ...change }
  await render(
    <Provider store={store}>
      <CardTicketDetailCell data={data} ticketIndex={1} ticketLength={1} {...unused} />
    </Provider>,
  )
  await fireEvent.press(screen.getByText('Navigate to location'))
  expect(testDevice.calls.at(-1)).toEqual(['open', expect.stringMatching(address)])
})

const actions = ['2 tickets issued', 'Cancel purchase', 'Request reschedule', 'Write A Review']
const both = { can_cancel: true, can_reschedule: true }
test.each([
  ['confirmed', both, ['2 tickets issued', 'Cancel purchase', 'Request reschedule']],
  ['complete_payment', both, ['Cancel purchase']],
  ['completed', { can_review: true }, ['2 tickets issued', 'Write A Review']],
  ['cancel', { ...both, can_review: true, complain_id: 9 }, ['View complaint details']],
] as const)('a booking that is %s offers what can be done now', async (status, change, shown) => {
  const onPressCancel = jest.fn(() => () => {})
  const onPressReschedule = jest.fn(() => () => {})
  const data = {
    ...{ booking_id: 7, status, status_name: 'x', month_name: 'May 2027', date: 3, day_name: 'Monday' },
    ...{ open_time: '08:00', close_time: '09:00', timezone: 'WIB' },
    ...{ total_participant: 2, adult_participant: 1, child_participant: 1 },
    ...{ can_cancel: false, can_reschedule: false, can_review: false, ...change },
    experience: { experience_id: 5, name: 'Surf', image: '', cancellation_terms: [] },
  } as TicketItem
  await render(
    <Provider store={store}>
      <CardMyTicketListCell {...{ data, onPressCancel, onPressReschedule }} />
    </Provider>,
  )
  expect(found([...actions, 'View complaint details'])).toEqual(shown)
  screen.getByText('Monday, 08:00-09:00 (WIB)')
  if (status === 'confirmed') expect(onPressReschedule).toHaveBeenCalledWith(7, 5, 1, 1)
})
