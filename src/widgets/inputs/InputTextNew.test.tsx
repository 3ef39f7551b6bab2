import { fireEvent, render, screen } from '@testing-library/react-native'
import { renderSheets, slideAway } from '../sheets/renderSheets'
import { InputPercentageNew } from './InputPercentageNew'
import { InputPriceNew } from './InputPriceNew'
import { InputTextNew } from './InputTextNew'

afterEach(() => jest.useRealTimers())

const report = jest.fn()
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('field'), text)
const shown = () => screen.getByLabelText('field').props.value
const common = { accessibilityLabel: 'field', onChangeText: report }

test('the screen may hold the text, and a text that it has sent does not come back', async () => {
  const { rerender } = await render(<InputTextNew {...common} maxLength={15} />)
  await type('Hello')
  expect(report).toHaveBeenLastCalledWith('Hello')
  expect(shown()).toBe('Hello')
  screen.getByText('5/15')
  await rerender(<InputTextNew {...common} value="Hello" />)
  await rerender(<InputTextNew {...common} value="" />)
  expect(shown()).toBe('')
})

test('a long name is seen on several lines, and is one', async () => {
  await render(<InputTextNew {...common} wraps />)
  await type('Boat Licence \n of the harbour')
  expect(report).toHaveBeenLastCalledWith('Boat Licence of the harbour')
  expect(screen.getByLabelText('field').props).toMatchObject({ multiline: true, submitBehavior: 'submit' })
})

test('the return key ends the larger editor of a name, instead of writing on in the field below', async () => {
  jest.useFakeTimers()
  await renderSheets(<InputTextNew {...common} label="Title" wraps withMaximize />)
  await fireEvent.press(screen.getByLabelText('Title'))
  await fireEvent(screen.getAllByLabelText('field').at(-1)!, 'submitEditing')
  await slideAway()
  expect(screen.queryByText('Done')).toBeNull()
})

test('a form hook hears the value under the field’s id', async () => {
  const setForm = jest.fn()
  await render(<InputTextNew {...common} id="quota" keyboardType="number-pad" onChangeUseForm={setForm} />)
  await type('12')
  expect(setForm).toHaveBeenLastCalledWith('quota', 12)
  await type('')
  expect(setForm).toHaveBeenLastCalledWith('quota', Number.NaN)
  expect(shown()).toBe('')
})

test('an address is checked when the user leaves, and not while typing', async () => {
  await render(<InputTextNew {...common} keyboardType="email-address" />)
  await type('ayu@mail')
  await fireEvent(screen.getByLabelText('field'), 'blur')
  screen.getByText('Incorrect Email Address')
  await type('ayu@mail.c')
  expect(screen.queryByText('Incorrect Email Address')).toBeNull()
})

test.each([
  ['15.000.000', 15000000, '15.000.000'],
  ['Rp 25.000', 25000, '25.000'],
  ['05', 5, '5'],
  ['', Number.NaN, '0'],
  ['12345678901234567890', 123456789012345, '123.456.789.012.345'],
])('a price typed as %j is %d and shown as %s', async (typed, value, text) => {
  await render(<InputPriceNew {...common} />)
  await type(typed)
  expect(report).toHaveBeenLastCalledWith(value)
  expect(shown()).toBe(text)
})

test('a field keeps its price when something else is pasted', async () => {
  await render(<InputPriceNew {...common} />)
  await type('5000')
  report.mockClear()
  await type('-7.000')
  expect([report.mock.calls, shown()]).toEqual([[], '5.000'])
})

test.each([0, '', 'NaN', undefined])('a price of %j leaves the room to the placeholder', async (value) => {
  const { rerender } = await render(<InputPriceNew {...common} value={value} placeholder="Max. Discount" />)
  expect(shown()).toBe('')
  await rerender(<InputPriceNew {...common} value={value} />)
  expect(shown()).toBe('0')
})

test.each([
  ['05', '5', '5'],
  ['100', '100', '100'],
  ['150', '15', '15'],
  ['1500', '100', '100'],
  ['', '', '0'],
])('a percentage typed as %j is %j and shown as %s', async (typed, value, text) => {
  await render(<InputPercentageNew {...common} />)
  await type(typed)
  expect(report).toHaveBeenLastCalledWith(value)
  expect(shown()).toBe(text)
})
