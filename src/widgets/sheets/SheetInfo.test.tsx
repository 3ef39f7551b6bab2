import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderSheets, slideAway } from './renderSheets'
import { SheetInfo } from './SheetInfo'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('nothing of an earlier opening is left, and each hears of its own closing', async () => {
  const closed: string[] = []
  SheetInfo.open({ title: 'Before the root stands' })
  await renderSheets(<SheetInfo />)
  const open = async (options?: Parameters<typeof SheetInfo.open>[0]) => {
    await act(() => SheetInfo.open(options))
    await slideAway()
  }
  await open({ title: 'A', description: 'a', warning: true, onClose: () => closed.push('A') })
  expect(screen.queryByText('Before the root stands')).toBeNull()
  screen.getByText('Attention')

  await open({ description: 'b', buttonPrimary: { label: 'Go', onPress: ({ close }) => close() } })
  expect(screen.queryByText('A')).toBeNull()
  expect(screen.queryByText('Attention')).toBeNull()
  await fireEvent.press(screen.getByText('Go'))
  await slideAway()
  expect(screen.queryByText('b')).toBeNull()
  expect(closed).toEqual([])

  await open({ title: 'C', onClose: () => closed.push('C') })
  await act(() => {
    SheetInfo.close()
    SheetInfo.open({ title: 'D', onClose: () => closed.push('D') })
  })
  await slideAway()
  expect(closed).toEqual(['C'])
  screen.getByText('D')
})
