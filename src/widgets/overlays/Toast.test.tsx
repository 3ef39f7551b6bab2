import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Toast, ToastComponent } from './Toast'

const frame = { x: 0, y: 0, width: 390, height: 844 }
const initialMetrics = { frame, insets: { top: 0, left: 0, right: 0, bottom: 0 } }
const show = (text: string) => act(() => Toast.show({ type: 'default', props: { text } }))
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

test('the newest message stays for its own time, or until it is tapped', async () => {
  jest.useFakeTimers()
  await render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <ToastComponent />
    </SafeAreaProvider>,
  )
  await show('one')
  await wait(3000)
  await show('two')
  expect(screen.queryByText('one')).toBeNull()
  await wait(3000)
  screen.getByText('two')
  await wait(1500)
  expect(screen.queryByText('two')).toBeNull()

  await show('three')
  await fireEvent.press(screen.getByText('three'))
  await wait(300)
  expect(screen.queryByText('three')).toBeNull()
})
