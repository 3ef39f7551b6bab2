import { location } from './location.web'

afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

test.each([
  ['is left alone', undefined, 10, undefined],
  ['is allowed, before a position that takes long', 'granted', 15, 'granted'],
  ['is refused', 'denied', 3, 'never_ask_again'],
])('the question of a browser %s', async (_, decision, seconds, answer) => {
  jest.useFakeTimers()
  let state = 'prompt'
  const getCurrentPosition = (found: (position: object) => void, fail: () => void) => {
    if (decision) setTimeout(() => (state = decision), 3000)
    if (decision === 'granted') setTimeout(found, 15_000, { coords: { latitude: -8.5, longitude: 115.2 } })
    if (decision === 'denied') setTimeout(fail, 3000)
  }
  jest.spyOn(globalThis, 'navigator', 'get').mockReturnValue({
    permissions: { query: async () => ({ state }) },
    geolocation: { getCurrentPosition },
  } as unknown as Navigator)

  const settle = jest.fn()
  location.awaitPermission().then(settle)
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1)
  expect(settle).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(settle).toHaveBeenCalledWith(answer)
})
