import { act, renderHook } from '@testing-library/react-native'
import { useTimer } from './hooks'

describe('a countdown', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000))

  test('ends at zero and starts again with the next round', async () => {
    const { result, rerender } = await renderHook(({ round }: { round: number }) => useTimer(59, round), {
      initialProps: { round: 0 },
    })
    expect(result.current).toBe(59)
    await pass(58)
    expect(result.current).toBe(1)
    await pass(5)
    expect(result.current).toBe(0)
    await rerender({ round: 1 })
    await pass(1)
    expect(result.current).toBe(58)
  })

  test('goes on while the app sleeps', async () => {
    const { result } = await renderHook(() => useTimer(600))
    jest.setSystemTime(Date.now() + 300_000)
    await pass(1)
    expect(result.current).toBe(299)
  })
})
