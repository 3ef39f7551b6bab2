import { location } from './location.web'

afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

const [refused, timedOut] = [1, 3]

test.each([
  ['that is left alone holds the page until somebody presses there', 60, undefined, 'prompt', undefined],
  ['counts as allowed before there is a position', 15, timedOut, 'granted', 'granted'],
  ['counts as allowed, whatever the browser says', 15, timedOut, 'prompt', 'granted'],
  ['is asked again when it was only closed', 3, refused, 'prompt', 'denied'],
  ['is refused', 3, refused, 'denied', 'never_ask_again'],
])('the question of a browser %s', async (_, seconds, code, laterState, answer) => {
  jest.useFakeTimers()
  let state = 'prompt'
  const getCurrentPosition = (_found: unknown, fail: (error: object) => void) => {
    const decide = () => {
      state = laterState
      fail({ code })
    }
    if (code) setTimeout(decide, seconds * 1000)
  }
  jest.spyOn(globalThis, 'navigator', 'get').mockReturnValue({
    permissions: { query: async () => ({ state }) },
    geolocation: { getCurrentPosition },
  } as unknown as Navigator)
  const presses: (() => void)[] = []
  Object.assign(globalThis, { addEventListener: (_type: string, press: () => void) => presses.push(press) })

  const settle = jest.fn()
  location.awaitPermission().then(settle)
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1)
  expect(settle).not.toHaveBeenCalled()
  if (!code) presses[0]!()
  await jest.advanceTimersByTimeAsync(1)
  expect(settle).toHaveBeenCalledWith(answer)
})
