import { answerWith } from '@sandbox/connect'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { startStore } from '@/app/testStore'
import { notification } from '@/features/profile/notices/actions'
import type { NotificationItem, NotificationList } from '@/features/profile/records'
import { usePagedList } from './usePagedList'

afterEach(() => jest.useRealTimers())

test('a list that is asked for anew brings all pages that are shown, from the first one on', async () => {
  const asked: (number | undefined)[] = []
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={createStore(() => 0)}>{children}</Provider>
  )
  const { result } = await renderHook(
    () =>
      usePagedList<string, { names: string[]; next_page: number }, { page?: number }>(
        ({ page = 1 }, { cb, onDone }) => {
          asked.push(page)
          const names = [`${page}a${asked.length}`, `${page}b${asked.length}`]
          cb?.({ code: 200, data: { names, next_page: page < 3 ? page + 1 : 0 } })
          onDone?.()
          return { type: 'ASK' }
        },
        ({ names }) => names,
      ),
    { wrapper },
  )
  await act(async () => result.current.load({}))
  await act(async () => result.current.more())
  await act(async () => result.current.refresh())
  expect(asked).toEqual([1, 2, 1, 2])
  expect(result.current.items).toEqual(['1a3', '1b3', '2a4', '2b4'])
  await act(async () => result.current.more())
  expect(asked.at(-1)).toBe(3)
})

test('what a screen asks for anew by itself fails without a word', async () => {
  const store = await startStore({ as: 'ayu' })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(
    () =>
      usePagedList<NotificationItem, NotificationList, { page?: number }>(
        (question, callbacks) => notification.get({ ...question, ...callbacks }),
        ({ notifications }) => notifications,
      ),
    { wrapper },
  )
  const after = (ask: () => void) =>
    act(async () => {
      ask()
      await jest.advanceTimersByTimeAsync(600)
    })
  await after(() => result.current.load({}))
  const shown = result.current.items.length
  expect(shown).toBeGreaterThan(0)
  await answerWith({ path: 'notification/list', silent: true, times: 2 })
  await after(() => result.current.refresh())
  expect([result.current.items.length, store.getState().error.messages]).toEqual([shown, []])
  await after(() => result.current.load({}))
  expect(store.getState().error.messages).toHaveLength(1)
})
