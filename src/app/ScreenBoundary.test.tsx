import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider, useSelector } from 'react-redux'
import type { Action } from 'redux'
import { authentication } from '@/features/authentication/actions'
import { experience } from '@/features/experience/actions'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { testDevice } from '@/platform/testing'
import { selectors } from '@/state/selectors'
import { useDidMount } from '@/utilities/hooks'
import { lazyScreen } from './lazyScreen'
import { Navigator } from './Navigator'
import { ScreenBoundary } from './ScreenBoundary'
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

test('another try drops the answers on which a screen breaks, and keeps the user and what was chosen', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const asked = jest.fn()
  const GiveUsFeedback = () => {
    useDidMount(asked)
    return (
      <Text>{`${useSelector(selectors.feedbackCategoryList).map(({ name }) => name.length)} topics`}</Text>
    )
  }
  const store = await startApp({ GiveUsFeedback }, { as: 'ayu' })
  store.dispatch(experience.setSelectedCalendar('2026-12-31'))
  const broken = { data: [{ category_id: 1 }] }
  await settled(() =>
    store.dispatch({ type: 'GET_FEEDBACK_CATEGORY_LIST_SUCCESS', payload: broken } as Action),
  )
  await open(name.GIVE_US_FEEDBACK)
  expect(asked).not.toHaveBeenCalled()
  await press('Try Again')
  screen.getByText(' topics')
  expect(asked).toHaveBeenCalledTimes(1)
  expect(selectors.isLogin(store.getState())).toBe(true)
  expect(selectors.selectedCalendar(store.getState())).toBe('2026-12-31')
})

test('a screen whose code does not come says so, and comes with another try', async () => {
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
  await press('Try Again')
  screen.getByText('Areas')
})

test.each(['Try Again', 'Back to Home'])(
  '"%s" starts the app anew when what lies around its screens has broken',
  async (button) => {
    jest.spyOn(console, 'error').mockImplementation(() => {})
    const store = await startApp({ NewHome: () => <Text>Experiences</Text> })
    store.dispatch(authentication.set({ onDashboard: false }))
    await screen.unmount()
    let collection: { name: string } | undefined
    const Collections = () => <Text>{collection!.name}</Text>
    await render(
      <Provider store={store}>
        <ScreenBoundary>
          <Navigator onChange={() => {}} />
          <Collections />
        </ScreenBoundary>
      </Provider>,
    )
    collection = { name: 'Beaches' }
    await press(button)
    screen.getByText('Beaches')
    expect(service.getCurrentRoute()).toBe(name.MOOD)
  },
)
