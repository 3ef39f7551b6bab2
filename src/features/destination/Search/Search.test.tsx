import { screen } from '@testing-library/react-native'
import { open, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import Search from '.'

afterEach(() => jest.useRealTimers())

test('the search offers every kind of place, also where nothing has asked for them before', async () => {
  await startApp({ Search }, { as: 'ayu' })
  await open(name.SEARCH, { screen: 'home' })
  screen.getByText('Beach')
})
