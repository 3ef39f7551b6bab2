import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { testDevice } from '@/platform/testing'
import { useAddPinPoint } from './useAddPinPoint'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ setParams() {} }),
}))

const asked: any[] = []
async function open(params: object) {
  asked.length = 0
  const store = createStore((state = {}, { payload }: any) => {
    if (payload) asked.push(payload)
    return state
  })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(() => useAddPinPoint({ params } as any), { wrapper })
  return result
}

test('the pin stays where it was put last, and the address is the one of that point', async () => {
  const cb = jest.fn()
  const result = await open({ address: 'Sanur', cb })
  const answer = (i: number, formatted_address: string, lat: number) =>
    act(async () => asked[i].cb({ code: 200, data: { formatted_address, lat, lng: 115 } }))

  await act(async () => result.current.onMove({ latitude: -8, longitude: 115 }))
  await answer(1, 'Jalan Danau', -8)
  await answer(0, 'Sanur', -9)
  expect([result.current.pin?.latitude, result.current.text]).toEqual([-8, 'Jalan Danau'])

  await act(async () => result.current.find('Ubud'))
  await answer(2, 'Ubud', -7)
  expect([result.current.pin?.latitude, result.current.text]).toEqual([-7, 'Ubud'])
  await act(async () => result.current.onSave())
  expect(cb.mock.calls[0][0].address.formatted_address).toBe('Ubud')
})

test('for an address that is not found the map begins at the traveller, and without one there is none', async () => {
  testDevice.position = { latitude: -7, longitude: 110 }
  const result = await open({})
  expect([asked, result.current.center]).toEqual([[], undefined])
  await act(async () => result.current.find('Atlantis'))
  await act(async () => asked[0].cb({ code: 200 }))
  expect([result.current.center, result.current.pin]).toEqual([testDevice.position, undefined])
})
