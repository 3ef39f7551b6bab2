import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { AppConfig } from '@/api/AppConfig'
import { IcDefault3x } from '@/asset/images'
import { Image } from '../base/Image'
import { AppEvent } from '../events'
import type { PictureValue } from './files'
import { ImageAlt } from './ImageAlt'
import { ImageBackgroundAlt } from './ImageBackgroundAlt'

AppConfig.API_HOST = 'https://api.test'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const store = createStore((state: any = { authentication: { token: 'one' } }, { type }) =>
  type === 'renewed' ? { authentication: { token: 'two' } } : state,
)
const inStore = (element: ReactElement) => <Provider store={store}>{element}</Provider>
const shown = () => screen.getByTestId('picture').props.source
const fail = () => fireEvent(screen.getByTestId('picture'), 'error')
const stored = (key: string, token = 'one') => ({
  uri: `https://api.test/api/s3/get_file?file_key=${key}`,
  headers: { vodovuvodo: token },
})
const address = 'https://places.test/photo.jpg'

test.each<[string, PictureValue, PictureValue, unknown[]]>([
  ['a key, then an address', 'a b.png', address, [stored('a b.png'), { uri: address }, IcDefault3x]],
  ['the same key twice', 'a.png', 'a.png', [stored('a.png'), IcDefault3x]],
  ['only the alternative', '', 'b.png', [stored('b.png'), IcDefault3x]],
  ['nothing', null, undefined, [IcDefault3x, IcDefault3x]],
])('tries %s, then the default picture', async (_, source, sourceAlt, steps) => {
  await render(inStore(<ImageAlt testID="picture" source={source} sourceAlt={sourceAlt} />))
  for (const step of steps) {
    expect(shown()).toEqual(step)
    await fail()
  }
})

test('another source, another session or a pull begins again', async () => {
  const { rerender } = await render(inStore(<ImageAlt testID="picture" source="a.png" />))
  await fail()
  await rerender(inStore(<ImageAlt testID="picture" source="b.png" />))
  expect(shown()).toEqual(stored('b.png'))
  await fail()
  await act(() => store.dispatch({ type: 'renewed' }))
  expect(shown()).toEqual(stored('b.png', 'two'))
  await fail()
  await act(() => AppEvent.send('PULLED_DOWN'))
  expect(shown()).toEqual(stored('b.png', 'two'))
})

test('the background tells of every step', async () => {
  const onError = jest.fn()
  await render(inStore(<ImageBackgroundAlt url="a.png" urlAlt="b.png" onError={onError} />))
  const picture = () => screen.root!.queryAll(({ props }) => !!props.source)[0]!
  await fireEvent(picture(), 'error')
  await fireEvent(picture(), 'error')
  expect(onError).toHaveBeenCalledTimes(2)
  expect(picture().props.source).toBe(IcDefault3x)
})

test.each([
  ['https://api.test/api/s3/get_file?file_key=a', true],
  ['https://places.test/photo.jpg', false],
  ['https://api.test.example/photo.jpg', false],
])('%s gets the session: %s', async (uri, isSent) => {
  const headers = { vodovuvodo: 'one' }
  await render(<Image testID="picture" source={{ uri, headers }} />)
  expect(shown().headers).toEqual(isSent ? headers : undefined)
})

test('a plain picture does not load again for a renewed session', async () => {
  const from = (key: string, vodovuvodo: string) => ({
    uri: `https://api.test/${key}`,
    headers: { vodovuvodo },
  })
  const { rerender } = await render(<Image testID="picture" source={from('a', 'one')} />)
  await rerender(<Image testID="picture" source={from('a', 'two')} />)
  expect(shown()).toEqual(from('a', 'two'))
  await fireEvent(screen.getByTestId('picture'), 'load', { width: 1, height: 1 })
  await rerender(<Image testID="picture" source={from('a', 'three')} />)
  expect(shown()).toEqual(from('a', 'two'))
  await rerender(<Image testID="picture" source={from('b', 'three')} />)
  expect(shown()).toEqual(from('b', 'three'))
})
