import { render, screen } from '@testing-library/react-native'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { TapGuard } from './TapGuard'
import { settled, startApp } from './testApp'

afterEach(() => jest.useRealTimers())

test('the first screen takes taps at once, one that a tap has opened only a moment later', async () => {
  await startApp()
  await render(<TapGuard />)
  const isShielded = () => !!screen.toJSON()
  await settled(() => service.navigate(name.HOME), 50)
  expect(isShielded()).toBe(false)
  await settled(() => service.navigate(name.NOTIFICATION), 50)
  expect(isShielded()).toBe(true)
  await settled()
  expect(isShielded()).toBe(false)
})
