import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { testDevice } from '@/platform/testing'
import { renderSheets, slideAway } from '../sheets/renderSheets'
import { MediaInput, type PickedMedia } from './MediaInput'

const file = (name: string) =>
  name === 'forbidden' || name === 'unreadable' ? name : { path: `/${name}.jpg`, mime: 'image/jpeg', name }

let shown: string[] = []
function Screen() {
  const [media, setMedia] = useState<PickedMedia[]>([])
  shown = media.map(({ path }) => path.slice(1, 2))
  return <MediaInput limit={3} media={media} onChange={setMedia} />
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
async function add(source: string, ...names: string[]) {
  testDevice.picked = names.map(file)
  await press('Add Media')
  await act(() => jest.advanceTimersByTime(500))
  await press(source)
  await slideAway()
  return shown.join('')
}

test('photos from the camera come first, those that would be too many not at all, and each can go again', async () => {
  jest.useFakeTimers()
  const store = createStore(() => ({ authentication: {} }))
  await renderSheets(
    <Provider store={store}>
      <Screen />
    </Provider>,
  )
  const gallery = 'Choose from your gallery collection'
  expect(await add('Take a new photo', 'forbidden')).toBe('')
  expect(testDevice.calls.join()).toMatch(/Allow Kelvaro to use your camera/)
  expect(await add(gallery, 'unreadable')).toBe('')
  expect(testDevice.calls.join()).toMatch(/An error occurred/)
  expect(await add(gallery, 'a')).toBe('a')
  expect(await add('Take a new photo', 'b')).toBe('ba')
  expect(await add(gallery, 'c', 'd')).toBe('ba')
  // The message stays until the user picks other files.
  screen.getByText(/more than 3/)
  expect(await add(gallery, 'c')).toBe('bac')
  expect(screen.queryByText(/more than 3/)).toBeNull()
  expect(screen.queryByRole('button', { name: 'Add Media' })).toBeNull()
  await press('Delete 2')
  expect(shown.join('')).toBe('bc')
  screen.getByRole('button', { name: 'Add Media' })
})
