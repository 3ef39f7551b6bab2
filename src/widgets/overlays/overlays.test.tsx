import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, Keyboard, Text } from 'react-native'
import { name } from '@/navigation/name'
import { statusBar } from '@/platform/statusBar'
import { Layer } from './Layer'
import { Loading } from './Loading'
import { ModalDatePickerRef } from './ModalDatePickerRef'
import { ModalPanel } from './ModalPanel'

test('the spinner is not counted, closes the keyboard, and asks before it stands are lost', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss')
  Loading.show()
  await render(<Loading />)
  const isShown = () => screen.queryByTestId('loading-overlay') !== null
  expect(isShown()).toBe(false)
  await act(() => {
    Loading.show()
    Loading.show()
  })
  expect(isShown()).toBe(true)
  expect(dismiss).toHaveBeenCalledTimes(1)
  await act(() => Loading.hide())
  expect(isShown()).toBe(false)
})

describe('the date picker', () => {
  const now = new Date(2026, 4, 20, 9, 30)
  beforeEach(() => jest.useFakeTimers({ now }))
  afterEach(() => jest.useRealTimers())

  const open = async (options?: Parameters<typeof ModalDatePickerRef.open>[0]) => {
    await act(() => ModalDatePickerRef.open(options))
    return screen.getByTestId('date-picker').props
  }

  test.each([
    ['of last year becomes the present moment', new Date(2025, 11, 31, 23, 59), now],
    ['of this year stays, also a past one', new Date(2026, 0, 1), new Date(2026, 0, 1)],
  ])('a date %s', async (_, chosen, told) => {
    await render(<ModalDatePickerRef />)
    const onConfirm = jest.fn()
    const picker = await open({ onConfirm })
    await act(() => picker.onConfirm(chosen))
    expect(onConfirm.mock.calls).toEqual([[told]])
    expect(screen.queryByTestId('date-picker')).toBeNull()
  })

  test('opens within its limits', async () => {
    await render(<ModalDatePickerRef />)
    const tomorrow = new Date(2026, 4, 21)
    const yesterday = new Date(2026, 4, 19)
    expect(await open({ minimumDate: tomorrow })).toMatchObject({ value: tomorrow })
    expect(await open({ maximumDate: yesterday })).toMatchObject({ value: yesterday })
    expect(await open({ minimumDate: yesterday, maximumDate: tomorrow })).toMatchObject({ value: now })
  })

  test('keeps its options only for an opening without any', async () => {
    await render(<ModalDatePickerRef />)
    const date = new Date(2026, 7, 17)
    const onConfirm = jest.fn()
    const first = await open({ mode: 'date', date, onConfirm })
    await act(() => first.onCancel())
    expect(await open()).toMatchObject({ mode: 'date', value: date })
    expect(await open({ onConfirm })).toMatchObject({ mode: 'datetime', value: now })
    expect(onConfirm).not.toHaveBeenCalled()
  })
})

test('the panel dims the status bar until it is closed', async () => {
  const set = jest.spyOn(statusBar, 'set')
  const onClose = jest.fn()
  const view = (forceVisible: boolean, type = 'component') => (
    <ModalPanel
      forceVisible={forceVisible}
      routeName={name.HOME}
      title="Sorry"
      type={type}
      contentComponent={<Text>No network</Text>}
      onClose={onClose}
    />
  )
  const { rerender } = await render(view(false))
  expect(set).not.toHaveBeenCalled()
  await rerender(view(true))
  screen.getByText('No network')
  expect(set).toHaveBeenLastCalledWith({ color: 'rgba(0,0,0,0.25)', translucent: false })

  await fireEvent.press(screen.getByLabelText('Close'))
  expect(onClose).toHaveBeenCalledTimes(1)
  await rerender(view(false))
  expect(set).toHaveBeenLastCalledWith({ color: 'transparent', translucent: true })

  await rerender(view(true, 'text'))
  screen.getByText('Sorry')
  expect(screen.queryByText('No network')).toBeNull()
})

test('the back key concerns only what lies on top, however late the rest has come', async () => {
  const [panel, sheet] = [jest.fn(), jest.fn()]
  const back = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))
  const view = (hasPanel: boolean) => (
    <>
      {hasPanel && <Layer kind="panel" onBack={panel} />}
      <Loading />
      <Layer kind="sheet" onBack={sheet} />
    </>
  )
  const { rerender } = await render(view(true))
  await act(() => Loading.show())
  await back()
  await rerender(view(false))
  await back()
  expect([panel, sheet].map(({ mock }) => mock.calls.length)).toEqual([1, 0])
  await act(() => Loading.hide())
  await back()
  expect([panel, sheet].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
})
