import { asked, order } from '@sandbox/connect'
import { act, renderHook } from '@testing-library/react-native'
import dayjs from 'dayjs'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { startStore } from '@/app/testStore'
import { testDevice } from '@/platform/testing'
import { useSetClosingTime } from './useSetClosingTime'

afterEach(() => jest.useRealTimers())

async function open(store: Awaited<ReturnType<typeof startStore>>) {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(() => useSetClosingTime(), { wrapper })
  const after = (change?: (closing: typeof result.current) => void) =>
    act(async () => {
      change?.(result.current)
      await jest.advanceTimersByTimeAsync(600)
    })
  await after()
  return { after, now: () => result.current, names: () => result.current.chosen.map(({ name }) => name) }
}

test('closings are kept by experience, and what is chosen anew takes their place', async () => {
  const store = await startStore({ as: 'bima' })
  const { after, now, names } = await open(store)
  expect([now().isGeneral, now().canSave]).toEqual([true, false])
  await after(({ general }) => general.add())
  await after(({ general }) => general.change(0, { ends_at: new Date() }))
  expect(now().canSave).toBe(false)
  const ends_at = new Date(Date.now() + 2 * 86_400_000)
  await after(({ general }) => general.change(0, { ends_at }))
  expect(now().canSave).toBe(true)
  await after(({ toggleGeneral }) => toggleGeneral())
  const [first, second, third] = now().experiences
  for (const { experience_id } of [third!, first!, second!]) await after(({ mark }) => mark(experience_id))
  await after(({ choose }) => choose())
  await after(({ chosen }) => chosen[1]!.drop())
  expect([names(), now().marked]).toEqual([
    [first!.name, third!.name],
    [third!.experience_id, first!.experience_id],
  ])

  await after(({ chosen }) => chosen[0]!.add())
  // Choosing once more keeps the times of those who stay.
  await after(({ choose }) => choose())
  expect(now().canSave).toBe(false)
  await after(({ chosen }) => chosen[1]!.add())
  for (const i of [0, 1]) await after(({ chosen }) => chosen[i]!.change(0, { ends_at }))
  expect(now().canSave).toBe(true)
  await order({ path: 'holiday/add', code: 400 })
  await after(({ save }) => save())
  expect(names()).toHaveLength(2)
  await after(({ save }) => save())

  const later = await open(store)
  expect([later.now().isGeneral, later.names()]).toEqual([false, [first!.name, third!.name]])
  await later.after(({ mark }) => mark(second!.experience_id))
  await later.after(({ choose }) => choose())
  expect(later.names()).toEqual([first!.name, second!.name, third!.name])

  expect(later.now().canSave).toBe(false)

  // All of them can be taken back, by their names or by their last days.
  for (const i of [1, 0]) await later.after(({ chosen }) => chosen[i]!.drop())
  await later.after(({ chosen }) => chosen[0]!.remove(0))
  expect(later.now().canSave).toBe(true)
  await later.after(({ save }) => save())
  const { names: left, now: open3 } = await open(store)
  expect([left(), open3().canSave]).toEqual([[], false])
})

test.each([0, 7])('whoever chooses a day alone, %d days from now, closes all of it', async (days) => {
  const { after, now } = await open(await startStore({ as: 'bima' }))
  await after(({ general }) => general.add())
  const [range] = now().general.ranges
  // Pickers keep the time that they open with.
  await after(({ general }) =>
    general.change(0, {
      started_at: dayjs(range!.started_at)
        .add(days - 1, 'day')
        .toDate(),
    }),
  )
  const times = now().general.ranges.flatMap((range) => [range.started_at, range.ends_at])
  const day = dayjs().add(days, 'day').format('YYYY-MM-DD')
  expect(times.map((time) => dayjs(time).format('YYYY-MM-DD HH:mm'))).toEqual([
    `${day} 00:00`,
    `${day} 23:59`,
  ])
  expect(now().canSave).toBe(true)
})

test('whoever was closed altogether adds the next day to the last one', async () => {
  const store = await startStore({ as: 'bima' })
  const first = await open(store)
  await first.after(({ general }) => general.add())
  await first.after(({ save }) => save())
  const later = await open(store)
  expect([later.now().isGeneral, later.now().general.ranges.length]).toEqual([true, 1])
  await later.after(({ general }) => general.add())
  await later.after(({ general }) => general.change(1, { ends_at: dayjs().add(9, 'day').toDate() }))
  await later.after(({ save }) => save())
  const { now } = await open(store)
  expect(now().general.ranges.map(({ ends_at }) => dayjs(ends_at).diff(dayjs(), 'day'))).toEqual([1, 8])
})

test('who begins anew is told that the stored closings will be gone, and can still keep them', async () => {
  const store = await startStore({ as: 'bima' })
  const close = async ({ after }: Awaited<ReturnType<typeof open>>) => {
    await after(({ general }) => general.add())
    await after(({ general }) => general.change(0, { ends_at: new Date(Date.now() + 86_400_000) }))
    await after(({ save }) => save())
  }
  const saved = async () => (await asked('holiday/add')).length
  await close(await open(store))
  expect(await saved()).toBe(1)

  const later = await open(store)
  for (let i = 0; i < 2; i++) await later.after(({ toggleGeneral }) => toggleGeneral())
  await close(later)
  expect(await saved()).toBe(1)
  const [, , , buttons] = testDevice.calls.findLast(([call]) => call === 'alert')!
  const [keep, replace] = buttons as { onPress?(): void }[]
  expect(keep!.onPress).toBeUndefined()
  await later.after(() => replace!.onPress!())
  expect(await saved()).toBe(2)
})
