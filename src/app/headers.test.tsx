import { fireEvent, screen, userEvent } from '@testing-library/react-native'
import { experience } from '@/features/experience/actions'
import { name } from '@/navigation/name'
import { container, service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { SearchHistory } from '@/widgets/search/SearchHistory'
import { open, settled, startApp } from './testApp'

const onSearch = jest.fn()
const areas = [{ area_id: 4, area_name: 'Lombok' }]

let store: Awaited<ReturnType<typeof startApp>>
const press = async (label: string) => {
  await userEvent.press(screen.getByRole('button', { name: label }))
  await settled()
}
const title = () => screen.getByRole('header').props.children

beforeEach(async () => {
  jest.clearAllMocks()
  store = await startApp({
    Search: ({ navigation }: any) => <SearchHistory navigation={navigation} onSearch={onSearch} />,
    ExperienceHomeSearch: ({ navigation }: any) => (
      <SearchHistory navigation={navigation} onSearch={onSearch} isExperience data={areas} />
    ),
  })
  await open(name.HOME)
})
afterEach(() => jest.useRealTimers())

test.each([
  ['MANAGE_BUSINESS', 'Business Information Settings', 'BUSINESS_SETTING', undefined],
  ['LIST_BROADCAST', 'Create Broadcast', 'BROADCAST_STEP_1', { screen: 'create' }],
  ['INVITE_FRIENDS', 'Procedure', 'PROCEDURE_REFERRAL', undefined],
  ['SEARCH', 'Filter', 'FILTER_SEARCH', { cb: expect.any(Function) }],
  ['USER_CONTACT_US', 'Close', 'HOME', undefined],
] as const)('%s: "%s" opens %s', async (route, button, expected, params) => {
  await open(name[route])
  await press(button)
  expect(container.getCurrentRoute()).toMatchObject({ name: name[expected], ...(params && { params }) })
})

test('closing the recommendations leaves every screen above the tabs', async () => {
  await open(name.NOTIFICATION)
  await open(name.LIST_SUIT)
  await press('Close')
  expect(service.getCurrentRoute()).toBe(name.HOME)
})

test('a screen renames its header, and gives the title back', async () => {
  await open(name.VIDEO_PLAYER, { title: 'Rice fields' })
  expect(title()).toBe('Rice fields')
  await open(name.ORDER_LIST)
  const own = title()
  await open(name.ORDER_LIST, { title: 'Today' })
  expect(title()).toBe('Today')
  await open(name.ORDER_LIST, { title: '' })
  expect(title()).toBe(own)
})

test.each([
  ['ORDER_CONFIRMATION', 1],
  ['RESCHEDULE_ORDER_CONFIRMATION', 3],
] as const)('going back from %s leaves the choice of guests at %i adults', async (route, adults) => {
  store.dispatch(experience.setGuestExperience({ adult: 3 }))
  await open(name[route])
  await press('Back')
  expect(selectors.getDetailBookingExperience(store.getState()).adult).toBe(adults)
  expect(service.getCurrentRoute()).toBe(name.HOME)
})

const field = () => screen.getByLabelText(/^(Find destination|Try searching|Search for)/)
const submit = (text: string) =>
  settled(() => void fireEvent(field(), 'submitEditing', { nativeEvent: { text } }))
const offered = () =>
  screen.queryAllByRole('button', { name: /^Delete ./ }).map((each) => each.props.accessibilityLabel)

test('a search is remembered, offered while the field has the focus, and run again with a tap', async () => {
  await open(name.SEARCH, { screen: '' })
  for (const keyword of ['bali', ' ', ' lombok ']) await submit(keyword)
  expect(onSearch.mock.calls).toEqual([['bali'], [''], ['lombok']])
  expect(offered()).toEqual([])

  await fireEvent(field(), 'focus')
  expect(offered()).toEqual(['Delete lombok', 'Delete bali'])
  await press('bali')
  expect(onSearch).toHaveBeenLastCalledWith('bali')
  expect(field().props.value).toBe('bali')
  expect(offered()).toEqual([])

  await fireEvent(field(), 'focus')
  await press('Delete lombok')
  expect(offered()).toEqual(['Delete bali'])
  await open(name.FILTER_SEARCH)
  await settled(service.goBack)
  expect(offered()).toEqual([])
  await press('Delete')
  expect(onSearch).toHaveBeenLastCalledWith('')
  expect(field().props.value).toBe('')
  expect(offered()).toEqual([])
})

test.each([
  ['EXPERIENCE_HOME_SEARCH', undefined, true],
  ['EXPERIENCE_HOME_SEARCH', { area_id: 4 }, false],
  ['SEARCH', { screen: '' }, true],
  ['SEARCH', { screen: 'trending' }, false],
] as const)('%s opened with %j puts the cursor into the field: %s', async (route, params, isFocused) => {
  await open(name[route], params)
  expect(container.getCurrentRoute()?.params).toMatchObject({ initFocus: isFocused })
  if (route === 'SEARCH') return
  expect(screen.queryAllByRole('button', { name: 'Lombok' })).toHaveLength(isFocused ? 1 : 0)
})

test('an area is searched without a keyword', async () => {
  await open(name.EXPERIENCE_HOME_SEARCH)
  await press('Lombok')
  expect(onSearch.mock.calls).toEqual([['', 4, 'Lombok']])
  expect(offered()).toEqual([])
})

test('the map asks for addresses', async () => {
  const getAddress = jest.fn()
  const getSearch = jest.fn()
  await open(name.ADD_PIN_POINT, { getAddress, getSearch })
  await submit('Jalan Raya Ubud')
  await press('Delete')
  expect(getAddress.mock.calls).toEqual([[{ keyword: 'Jalan Raya Ubud' }], [{ keyword: '' }]])
  expect(getSearch).not.toHaveBeenCalled()
})
