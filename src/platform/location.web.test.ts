import { location } from './location.web'

const [refused, timedOut] = [1, 3]

test.each([
  ['counts as allowed before there is a position', timedOut, 'granted', 'granted'],
  ['counts as allowed, whatever the browser says', timedOut, 'prompt', 'granted'],
  ['is asked again when it was only closed', refused, 'prompt', 'denied'],
  ['is refused', refused, 'denied', 'never_ask_again'],
])('the question of a browser %s', async (_, code, laterState, answer) => {
  let state = 'prompt'
  const getCurrentPosition = (_found: unknown, fail: (error: object) => void) => {
    state = laterState
    fail({ code })
  }
  const navigator = { permissions: { query: async () => ({ state }) }, geolocation: { getCurrentPosition } }
  Object.assign(globalThis, { navigator })
  expect(await location.requestPermission()).toBe(answer)
})
