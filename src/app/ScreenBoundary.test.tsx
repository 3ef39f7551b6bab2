import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { name } from '@/navigation/name'
import { testDevice } from '@/platform/testing'
import { lazyScreen } from './lazyScreen'
import { open, settled, startApp } from './testApp'

const press = (text: string) => settled(() => void fireEvent.press(screen.getByText(text)))

test('a screen that breaks costs only itself, is reported and can be drawn anew', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  let merchant: { name: string } | undefined
  const MerchantDetail = () => <Text>{merchant!.name}</Text>
  await startApp({ NewHome: () => <Text>Experiences</Text>, MerchantDetail })
  await open(name.MAIN)
  await open(name.MERCHANT_DETAIL, {} as any)
  screen.getByText('Something went wrong on this page')
  expect(testDevice.calls.at(-1)).toEqual(['crash', expect.any(TypeError)])
  merchant = { name: 'Warung Made' }
  await press('Try Again')
  screen.getByText('Warung Made')
})

test('a screen whose code does not come says so, and comes once the connection is back', async () => {
  let isOffline = true
  const load = async () => {
    if (isOffline) throw new Error('Failed to fetch')
    return { default: () => <Text>Areas</Text> }
  }
  await startApp({ NewHome: () => <Text>Experiences</Text>, ExploreArea: lazyScreen(load) })
  await open(name.MAIN)
  await open(name.EXPLORE_AREA)
  screen.getByText('Connection Failed')
  await press('Back')
  screen.getByText('Experiences')
  await open(name.EXPLORE_AREA)
  isOffline = false
  await settled(undefined, 2000)
  screen.getByText('Areas')
})
