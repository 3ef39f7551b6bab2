import { fireEvent, render, screen } from '@testing-library/react-native'
import { CheckboxNew } from './CheckboxNew'
import { RadioRowNew } from './RadioRowNew'
import { SwitchNew } from './SwitchNew'

const report = jest.fn()
beforeEach(() => report.mockClear())

test('a switch shows what its screen says, whatever was tapped', async () => {
  const { rerender } = await render(<SwitchNew value={false} onChange={report} />)
  await fireEvent.press(screen.getByRole('switch'))
  expect(report.mock.calls).toEqual([[true]])
  expect(screen.getByRole('switch')).not.toBeChecked()
  await rerender(<SwitchNew value disabled onChange={report} />)
  await fireEvent.press(screen.getByRole('switch'))
  expect(report).toHaveBeenCalledTimes(1)
})

test('a checkbox without a value follows the taps', async () => {
  await render(<CheckboxNew initialValue onChange={report} />)
  await fireEvent.press(screen.getByRole('checkbox'))
  expect(screen.getByRole('checkbox')).not.toBeChecked()
  await fireEvent.press(screen.getByRole('checkbox'))
  expect(report.mock.calls).toEqual([[false], [true]])
})

test('a row of options reports its first choice at once, and each other one when it is made', async () => {
  const labels = ['Fixed cut', 'Percentage']
  const { rerender } = await render(<RadioRowNew labels={labels} onSelect={report} />)
  await fireEvent.press(screen.getByText('Percentage'))
  await fireEvent.press(screen.getByText('Percentage'))
  expect(report.mock.calls).toEqual([[0], [1]])
  await rerender(<RadioRowNew labels={labels} value={0} onSelect={report} />)
  expect(screen.getByRole('radio', { name: 'Fixed cut' })).toBeChecked()
})
