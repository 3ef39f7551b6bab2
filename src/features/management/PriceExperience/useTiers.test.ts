import { act, renderHook } from '@testing-library/react-native'
import { useTiers } from './useTiers'

type Typed = [index: number, field: 'from' | 'to', text: string]

test.each<[name: string, isWrong: boolean, ...typed: Typed[]]>([
  ['of one size only', true, [0, 'from', '5'], [0, 'to', '5']],
  ['one guest more', false, [0, 'from', '5'], [0, 'to', '6']],
  ['from nobody on', false, [0, 'to', '1'], [0, 'from', '0']],
  ['without an end', false, [0, 'from', '5']],
  ['with its end taken out again', false, [0, 'from', '5'], [0, 'to', '4'], [0, 'to', '']],
  ['begun anew beyond its end', true, [0, 'from', '5'], [0, 'to', '10'], [0, 'from', '12']],
  ['above a thousand', false, [0, 'from', '900'], [0, 'to', '1.000']],
  [
    'wrong, until a right one is typed',
    false,
    [0, 'from', '5'],
    [0, 'to', '4'],
    [1, 'from', '1'],
    [1, 'to', '2'],
  ],
])('a size %s', async (_, isWrong, ...typed) => {
  const { result } = await renderHook(() => useTiers())
  await act(() => result.current.add())
  for (const step of typed) await act(() => result.current.type(...step))
  expect(result.current.isWrong).toBe(isWrong)
})

test('a wrong size counts until another one is typed, and a stored one stands as it is', async () => {
  const stored = [{ from: '5', to: '5', price: '90000' }]
  const { result } = await renderHook(() => useTiers(stored))
  await act(() => result.current.type(0, 'price', '80000'))
  expect(result.current.isWrong).toBe(false)
  await act(() => result.current.add())
  await act(() => result.current.type(1, 'from', '5'))
  await act(() => result.current.type(1, 'to', '4'))
  await act(() => result.current.remove(1))
  expect([result.current.rows.length, result.current.isWrong]).toEqual([1, true])
  await act(() => result.current.type(0, 'to', '8'))
  expect(result.current.isWrong).toBe(false)
})
