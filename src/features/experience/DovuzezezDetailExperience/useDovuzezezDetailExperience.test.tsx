import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { signIn, startStore } from '@/app/testStore'
import { useDovuzezezDetailExperience } from './useDovuzezezDetailExperience'

afterEach(() => jest.useRealTimers())

test.each([
  ['ayu', 105, { isSaved: true, isOwner: false }],
  ['bima', 401, { isSaved: true, isOwner: true }],
])('the open detail knows %s after a sign-in', async (username, experience_id, known) => {
  const store = await startStore()
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(() => useDovuzezezDetailExperience(experience_id), { wrapper })
  const seen = () => ({
    isSaved: result.current.isSaved,
    isOwner: result.current.detailExperience?.is_owner,
  })
  await act(() => jest.advanceTimersByTimeAsync(200))
  expect(seen()).toEqual({ isSaved: false, isOwner: false })
  await act(() => signIn(store, username))
  await act(() => jest.advanceTimersByTimeAsync(200))
  expect(seen()).toEqual(known)
})
