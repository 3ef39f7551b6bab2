import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef, useState } from 'react'
import { DeviceEventEmitter, Text, TextInput } from 'react-native'
import { BehindLayers } from '../overlays/BehindLayers'
import { renderSheets, slideAway } from './renderSheets'
import { Sheet, type SheetHandle, type SheetProps } from './Sheet'

beforeEach(() => {
  jest.useFakeTimers()
  closeFnc.mockClear()
})
afterEach(() => jest.useRealTimers())

const closeFnc = jest.fn()
const sheet = createRef<SheetHandle<string>>()
const open = (value: string) => act(() => sheet.current?._onOpen(value))

function Draft() {
  const [text, setText] = useState('')
  return <TextInput aria-label="draft" value={text} onChangeText={setText} />
}

const view = (count = 1, props?: Partial<SheetProps<string>>) => (
  <Sheet ref={sheet} closeFnc={closeFnc} withCloseButton {...props}>
    {(name, close) => (
      <>
        <Text onPress={close}>{`${name} ${count}`}</Text>
        <Draft />
      </>
    )}
  </Sheet>
)

test('an open sheet follows its screen, and each opening starts afresh', async () => {
  const { rerender } = await renderSheets(view(1))
  expect(screen.queryByLabelText('draft')).toBeNull()

  await open('a')
  await fireEvent.changeText(screen.getByLabelText('draft'), 'typed')
  await rerender(view(2))
  screen.getByText('a 2')
  expect(screen.getByLabelText('draft').props.value).toBe('typed')

  await open('b')
  screen.getByText('b 2')
  expect(screen.getByLabelText('draft').props.value).toBe('')
  expect(closeFnc).not.toHaveBeenCalled()
})

const tapBeside = () => fireEvent.press(screen.getAllByLabelText('Close')[0]!)
const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'))

test.each([
  ['its reference', () => act(() => sheet.current?._onClose())],
  ['its content', () => fireEvent.press(screen.getByText('a 1'))],
  ['the close button', () => fireEvent.press(screen.getAllByLabelText('Close')[1]!)],
  ['a tap beside it', tapBeside],
  ['the back key', pressBack],
])('%s closes a sheet, which is told once', async (_, close) => {
  await renderSheets(view())
  await open('a')
  await close()
  await slideAway()
  expect(screen.queryByLabelText('draft')).toBeNull()
  expect(closeFnc).toHaveBeenCalledTimes(1)
})

test('a sheet that has to be answered stays', async () => {
  await renderSheets(view(1, { closeOnBack: false }))
  await open('a')
  await tapBeside()
  await pressBack()
  await slideAway()
  screen.getByText('a 1')
})

test('a sheet on its way out shows what it showed, and tells the latest listener', async () => {
  const latest = jest.fn()
  const { rerender } = await renderSheets(view(1))
  await open('a')
  await act(() => sheet.current?._onClose())
  await rerender(view(2, { closeFnc: latest }))
  screen.getByText('a 1')
  await slideAway()
  expect(latest).toHaveBeenCalledTimes(1)
  expect(closeFnc).not.toHaveBeenCalled()
})

test('opened again at once, the same sheet closes and opens', async () => {
  await renderSheets(view())
  await open('a')
  await act(() => {
    sheet.current?._onClose()
    sheet.current?._onOpen('b')
  })
  await slideAway()
  expect(closeFnc).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('a 1')).toBeNull()
  screen.getByText('b 1')
})

test('a sheet goes with its screen, which hears nothing any more', async () => {
  const { rerender } = await renderSheets(view())
  await open('a')
  await rerender(<Text>Next screen</Text>)
  await slideAway()
  expect(screen.queryByText('a 1')).toBeNull()
  expect(closeFnc).not.toHaveBeenCalled()
})

test('a sheet opened before its host stands shows when it does', async () => {
  await render(view())
  await open('early')
  await renderSheets(<Text>Later</Text>)
  screen.getByText('early 1')
})

test('the screens are out of reach while a sheet lies above them', async () => {
  await renderSheets(
    <BehindLayers>
      <Text>Screen</Text>
      {view()}
    </BehindLayers>,
  )
  await open('a')
  expect(screen.queryByText('Screen', { includeHiddenElements: false })).toBeNull()
  await act(() => sheet.current?._onClose())
  await slideAway()
  screen.getByText('Screen', { includeHiddenElements: false })
})
