import { act, renderHook } from '@testing-library/react-native'
import type { BookingConfirmation } from '../records'
import { limitsOf, usePartySheet } from './usePartySheet'

test.each([
  ['between the limits', { adult: '2', child: 1 }, 4, 2, [false, false]],
  ['with the last place taken', { adult: 2, child: '2' }, 4, 2, [true, false]],
  ['at the smallest', { adult: '2', child: '' }, 4, 2, [false, true]],
  ['without a minimum', { adult: 1, child: 0 }, 4, undefined, [false, false]],
])('a party %s', (_, party, quota, minimum, expected) => {
  const { isExceedLimit, isExceedMinimalLimit } = limitsOf(party, quota, minimum)
  expect([isExceedLimit, isExceedMinimalLimit]).toEqual(expected)
})

test('a typed count holds, whatever it passes on the way; a cleared one is that of before', async () => {
  const preview = {
    booking_detail: { adult_participant: 12, child_participant: 3 },
    remaining_quota: 15,
  } as BookingConfirmation
  const onSave = jest.fn()
  const { result } = await renderHook(() => usePartySheet({ preview, first: 12, minimalGuest: 7, onSave }))
  for (const typed of ['1', '11']) await act(() => result.current.onChangeAdult(typed))
  result.current.onSave()
  await act(() => result.current.onChangeAdult(''))
  result.current.onSave()
  expect(onSave.mock.calls).toEqual([
    [11, 3],
    [12, 3],
  ])
})
