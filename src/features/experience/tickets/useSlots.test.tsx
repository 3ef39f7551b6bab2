import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import type { Callbacks } from '@/state/request'
import type { BookingSlots, SlotQuery } from '../records'
import { useSlots } from './useSlots'

const query = {} as SlotQuery
const slots = (slot_id: number) => ({ individu: [{ slot_id }] }) as unknown as BookingSlots

async function setUp(given?: BookingSlots) {
  const asked: Callbacks[] = []
  const store = createStore((state = {}, { payload }: any) => {
    if (payload) asked.push(payload)
    return state
  })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(() => useSlots(given), { wrapper })
  const shown = () => [result.current.slots, result.current.isWaiting]
  const ask = (isOtherDay: boolean) => act(async () => result.current.ask(query, isOtherDay))
  const answer = (i: number, data?: BookingSlots) =>
    act(async () => {
      if (data) asked[i]!.cb!({ code: 200, data })
      asked[i]!.onDone!()
    })
  return { shown, ask, answer }
}

test('a late answer for an earlier day does not take the place of the newer one', async () => {
  const { shown, ask, answer } = await setUp(slots(1))
  await ask(true)
  await ask(true)
  await answer(1, slots(3))
  await answer(0, slots(2))
  expect(shown()).toEqual([slots(3), false])
})

test('without an answer the tickets stay, but not those of another day', async () => {
  const { shown, ask, answer } = await setUp(slots(1))
  await ask(false)
  await answer(0)
  expect(shown()).toEqual([slots(1), false])
  await ask(true)
  expect(shown()).toEqual([slots(1), true])
  await answer(1)
  expect(shown()).toEqual([{}, false])
})
