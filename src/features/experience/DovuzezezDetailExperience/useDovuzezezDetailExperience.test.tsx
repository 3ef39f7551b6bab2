import { findExperience } from '@sandbox/experience/experiences'
import { firstOpenDay } from '@sandbox/experience/slots'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { signIn, startStore } from '@/app/testStore'
import { experience } from '../actions'
import { useDovuzezezDetailExperience } from './useDovuzezezDetailExperience'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: jest.fn(),
}))

afterEach(() => jest.useRealTimers())

async function open(store: Awaited<ReturnType<typeof startStore>>, experience_id: number) {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(() => useDovuzezezDetailExperience(experience_id), { wrapper })
  await act(() => jest.advanceTimersByTimeAsync(200))
  return result
}

test('an experience opens on its first free day, whatever was picked for others', async () => {
  const store = await startStore({ now: new Date('2026-07-01T09:00') })
  store.dispatch(experience.setSelectedCalendar('2026-07-11'))
  const result = await open(store, 102)
  const date = firstOpenDay(findExperience(102))
  expect(result.current.tickets).toMatchObject({ date, load: { isLoaded: true } })
})

test.each([
  ['ayu', 105, { isSaved: true, isOwner: false }],
  ['bima', 401, { isSaved: true, isOwner: true }],
])('the open detail knows %s after a sign-in', async (username, experience_id, known) => {
  const store = await startStore()
  const result = await open(store, experience_id)
  const seen = () => ({
    isSaved: result.current.isSaved,
    isOwner: result.current.detailExperience?.is_owner,
  })
  expect(seen()).toEqual({ isSaved: false, isOwner: false })
  await act(() => signIn(store, username))
  await act(() => jest.advanceTimersByTimeAsync(200))
  expect(seen()).toEqual(known)
})
