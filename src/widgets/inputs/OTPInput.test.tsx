import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { TextInput } from 'react-native'
import { type OTPField, OTPInput } from './OTPInput'

const otp = createRef<OTPField>()
const onChange = jest.fn()
const box = (position: number) => screen.getByLabelText(`Verification ${position}/4`)
const typeInto = async (position: number, text: string) => {
  const before = box(position).props.value
  await fireEvent.changeText(box(position), before + text)
}
const erase = async (position: number) => {
  const before = box(position).props.value
  const event = { nativeEvent: { key: 'Backspace' }, preventDefault: () => {} }
  await fireEvent(box(position), 'keyPress', event)
  // A phone reports the key first, and then the text without its last character.
  if (before) await fireEvent.changeText(box(position), '')
}
const code = () => [1, 2, 3, 4].map((position) => box(position).props.value || '_').join('')
const { focus, blur } = TextInput.prototype
const focused = () => jest.mocked(focus).mock.contexts.at(-1)?.props.accessibilityLabel

beforeEach(async () => {
  await render(<OTPInput ref={otp} onChange={onChange} />)
  jest.clearAllMocks()
})

type Step = [position: number, text: string]
const back = ''
const typed: Step[] = [
  [1, '1'],
  [2, '2'],
  [3, '3'],
  [4, '4'],
]

test.each<[string, Step[], string, number | undefined]>([
  ['typing fills from left to right', typed.slice(0, 3), '123_', 4],
  ['a whole code fills all boxes', [[1, '1234']], '1234', undefined],
  ['another code replaces them', [...typed, [1, '5678']], '5678', undefined],
  ['a part of a code empties all from the first box', [...typed.slice(1, 3), [1, '567']], '____', 1],
  [
    'a part of a code is refused by the others',
    [
      [1, '1'],
      [2, '567'],
    ],
    '1___',
    2,
  ],
  ['Backspace empties a box and goes left', [...typed, [3, back]], '12_4', 2],
  ['and the next digit replaces the one there', [...typed, [3, back], [2, '9']], '19_4', 3],
  ['Backspace in an empty box empties the one before', [...typed.slice(0, 2), [3, back]], '1___', 2],
  ['Backspace in the first box empties all', [...typed, [1, back]], '____', 1],
  [
    'but not while it is empty',
    [
      [2, '2'],
      [1, back],
    ],
    '_2__',
    1,
  ],
  [
    'after a paste, Backspace only moves at first',
    [
      [1, '1234'],
      [3, back],
    ],
    '1234',
    2,
  ],
  [
    'and empties from then on',
    [
      [1, '1234'],
      [3, back],
      [2, back],
    ],
    '1_34',
    1,
  ],
  ['the last box keeps its digit', [...typed, [4, '5']], '1234', undefined],
  ['any other takes the new one', [...typed, [2, '5']], '1534', undefined],
])('%s', async (_, steps, result, next) => {
  for (const [position, text] of steps) await (text ? typeInto(position, text) : erase(position))
  expect(code()).toBe(result)
  if (next) expect(focused()).toBe(`Verification ${next}/4`)
  else expect(blur).toHaveBeenCalled()
})

test('the screen hears of the code, complete or not, and a new one starts afresh', async () => {
  await act(() => otp.current?._onChangeText(2, ' 4321 '))
  expect(onChange).toHaveBeenLastCalledWith('4321')
  await act(() => otp.current?._setEmptyField())
  expect(onChange).toHaveBeenLastCalledWith('')
  expect(code()).toBe('____')
  expect(focused()).toBe('Verification 1/4')
})

test('a tap on an empty box begins at the first empty one, on a filled one at that', async () => {
  await fireEvent(box(4), 'focus')
  expect(focused()).toBe('Verification 1/4')
  await typeInto(3, '3')
  jest.clearAllMocks()
  await fireEvent(box(3), 'focus')
  expect(focus).not.toHaveBeenCalled()
})
