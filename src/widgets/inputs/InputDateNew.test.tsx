import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ModalDatePickerRef } from '../overlays/ModalDatePickerRef'
import { InputDateNew } from './InputDateNew'

const open = jest.spyOn(ModalDatePickerRef, 'open').mockImplementation(() => {})

test('a confirmed date is reported and shown, even if the screen does not hand it back', async () => {
  const onChange = jest.fn()
  const minimumDate = new Date(2026, 0, 1)
  const date = new Date(2026, 7, 17, 9, 5)
  await render(
    <InputDateNew placeholder="Start" value="Not Set" minimumDate={minimumDate} onChange={onChange} />,
  )
  await fireEvent.press(screen.getByText('Start'))
  const options = open.mock.lastCall![0]!
  expect(options).toMatchObject({ mode: 'datetime', date: new Date(0), minimumDate })
  await act(() => options.onConfirm?.(date))
  expect(onChange).toHaveBeenCalledWith(date)
  screen.getByText('17 Aug 2026 09:05')
})
