import { findAccount } from '@sandbox/accounts'
import { answerWith, asked } from '@sandbox/connect'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { authentication } from '@/features/authentication/actions'
import PersonalInfo from '@/features/profile/PersonalInfo'
import ProfileNotification from '@/features/profile/ProfileNotification'
import { profile } from '@/features/profile/user/actions'
import WishlistNew from '@/features/wishlist/WishlistNew'
import { name, type RouteName } from '@/navigation/name'
import { open, settled, startApp } from './testApp'
import { signIn } from './testStore'

afterEach(() => jest.useRealTimers())

const screens = { WishlistNew, ProfileNotification, PersonalInfo }
const labels = (found: ReturnType<typeof screen.getAllByRole>) =>
  found.map(({ props }) => props.accessibilityLabel)
const number = () => screen.queryAllByDisplayValue(/^812/).map(({ props }) => props.value)

test.each<[string, RouteName, shown: () => string[], hers: string[], his: string[]]>([
  [
    'collections',
    name.WISHLIST_NEW,
    () => labels(screen.queryAllByLabelText(/^(Islands|Akhir Pekan) /)),
    ['Islands (4)'],
    ['Akhir Pekan (4)'],
  ],
  [
    'wishes for messages',
    name.PROFILE_NOTIFICATION,
    () => labels(screen.queryAllByRole('switch', { checked: true })),
    ['Request Live Moment'],
    ['Content Activity', 'Request Live Moment'],
  ],
  ['the phone number', name.PERSONAL_INFO, number, ['81234567801'], ['81234567802']],
])('%s of one person are never shown to the next one', async (_, route, shown, hers, his) => {
  const store = await startApp(screens, { as: 'ayu' })
  findAccount('ayu')!.send_content_notif = 0
  // In another language, every screen would be rebuilt.
  findAccount('bima')!.language = 'en'
  await settled(() => void store.dispatch(profile.getProfile()))
  await open(route)
  expect(shown()).toEqual(hers)
  await settled(() => void store.dispatch(authentication.logoutOffline()))
  await answerWith({ delay: 3000, times: 20 })
  await act(() => signIn(store, 'bima'))
  await open(route)
  expect(shown()).toEqual([])
  await settled(undefined, 9000)
  expect(shown()).toEqual(his)
})

test('a phone number that has changed is the one that is shown and sent', async () => {
  const store = await startApp(screens, { as: 'ayu' })
  await open(name.PERSONAL_INFO)
  findAccount('ayu')!.phone_number = '6281299988877'
  await settled(() => void store.dispatch(profile.getProfile()))
  expect(number()).toEqual(['81299988877'])
  await settled(() => void fireEvent.press(screen.getByText('Save')))
  expect(await asked('profile/update')).toMatchObject([{ phone_number: '6281299988877' }])
})
