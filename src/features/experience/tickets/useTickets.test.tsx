import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import type { Callbacks } from '@/state/request'
import { AppEvent } from '@/widgets/events'
import type { BookingSlots, SlotQuery } from '../records'
import { type FirstChoice, useTickets } from './useTickets'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: jest.fn(),
}))

const slots = (slot_id: number, fields: object = {}) =>
  ({
    individu: [{ slot_id, price: {}, quota: 9, total_booked: 0, min_guest: 1, max_guest: 9, ...fields }],
  }) as unknown as BookingSlots

async function open(first: FirstChoice) {
  const asked: (Callbacks & { data: SlotQuery })[] = []
  const store = createStore((state = {}, { payload }: any) => {
    if (payload) asked.push(payload)
    return state
  })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(() => useTickets(101, first), { wrapper })
  return {
    asked,
    shown: () => [result.current.date, result.current.slots?.individu?.[0]?.slot_id],
    screen: () => result.current,
    choose: (day: string, experienceId: number | string = 101) =>
      act(async () => AppEvent.send('EXPERIENCE_DETAIL_SELECT_DATE', { experienceId, day })),
    answer: (i: number, data?: BookingSlots) =>
      act(async () => {
        if (data) asked[i]!.cb!({ code: 200, data })
        asked[i]!.onDone!()
      }),
  }
}

test('a day chosen for one experience concerns no other; the party stays as it is', async () => {
  const { asked, choose, shown } = await open({ date: '2027-01-05', adult: '3', child: '1', slots: slots(1) })
  await choose('2027-01-12', 102)
  expect(asked).toHaveLength(1)
  expect(shown()).toEqual(['2027-01-05', 1])
  // The id is a text if a link has opened the screen.
  await choose('2027-01-12', '101')
  expect(asked).toHaveLength(2)
  expect(asked[1]!.data).toMatchObject({
    book_date: '2027-01-12',
    adult_participant: '3',
    child_participant: '1',
  })
  expect(shown()).toEqual(['2027-01-12', undefined])
})

test('a late answer for an earlier day does not take the place of the newer one', async () => {
  const { answer, choose, shown } = await open({ date: '2027-01-05' })
  await choose('2027-01-06')
  await answer(1, slots(3))
  await answer(0, slots(2))
  expect(shown()).toEqual(['2027-01-06', 3])
})

test('without an answer the tickets stay, but not those of another day', async () => {
  const { answer, choose, screen, shown } = await open({ date: '2027-01-05', slots: slots(1) })
  await answer(0)
  expect(shown()).toEqual(['2027-01-05', 1])
  await choose('2027-01-06')
  await answer(1)
  expect(shown()).toEqual(['2027-01-06', undefined])
  expect(screen().load.hasFailed).toBe(true)
})
