import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Touchable } from './Touchable'
import { TouchableOpacity } from './TouchableOpacity'

const [first, second] = [jest.fn(), jest.fn()]
const press = (name: string) => fireEvent.press(screen.getByText(name))
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

afterEach(() => jest.useRealTimers())

beforeEach(async () => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  await render(
    <>
      <Touchable onPress={first}>
        <Text>first</Text>
      </Touchable>
      <Touchable onPress={second}>
        <Text>second</Text>
      </Touchable>
      <Touchable>
        <Text>idle</Text>
      </Touchable>
      <TouchableOpacity onPress={first}>
        <Text>plain</Text>
      </TouchableOpacity>
    </>,
  )
})

test('a press counts 6 ms later and hands nothing over', async () => {
  await press('first')
  await wait(5)
  expect(first).not.toHaveBeenCalled()
  await wait(1)
  expect(first.mock.calls).toEqual([[]])
})

test.each([
  ['second', 1],
  ['idle', 0],
])('of two presses that fall together only the last one counts: %s', async (last, calls) => {
  await press('first')
  await wait(3)
  await press(last)
  await wait(6)
  expect(first).not.toHaveBeenCalled()
  expect(second).toHaveBeenCalledTimes(calls)
})

test('the ordinary pressable counts every press at once', async () => {
  await press('plain')
  await press('plain')
  expect(first).toHaveBeenCalledTimes(2)
})
