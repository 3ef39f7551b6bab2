import { isClosed } from '@sandbox/business/holidays'
import { answerWith } from '@sandbox/connect'
import { act, renderHook } from '@testing-library/react-native'
import dayjs from 'dayjs'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { startStore } from '@/app/testStore'
import { experience } from '@/features/experience/actions'
import type { OwnExperience } from '@/features/experience/records'
import { businessAccount } from '../account/actions'
import type { BusinessHoliday } from '../records'
import { useSetClosingTime } from './useSetClosingTime'

afterEach(() => jest.useRealTimers())

async function open(store: Awaited<ReturnType<typeof startStore>>) {
  const own: OwnExperience[] = []
  const stored: BusinessHoliday[] = []
  store.dispatch(experience.getExperienceListMaster({ cb: ({ data = [] }) => own.push(...data) }))
  store.dispatch(businessAccount.getBusinessHoliday({ cb: ({ data = [] }) => stored.push(...data) }))
  await jest.advanceTimersByTimeAsync(600)
  const onSaved = jest.fn()
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = await renderHook(() => useSetClosingTime(own, stored, onSaved), { wrapper })
  const after = (change: (closing: typeof result.current) => void) =>
    act(async () => {
      change(result.current)
      await jest.advanceTimersByTimeAsync(600)
    })
  return {
    after,
    onSaved,
    now: () => result.current,
    names: () => result.current.chosen.map(({ name }) => name),
  }
}

test('closings are kept by experience, and what is chosen anew takes their place', async () => {
  const store = await startStore({ as: 'bima' })
  const { after, now, names, onSaved } = await open(store)
  expect([now().isGeneral, now().canSave]).toEqual([true, false])
  await after(({ general }) => general.add())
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
  // Choosing again keeps the times of the experiences that stay chosen.
  await after(({ choose }) => choose())
  expect(now().canSave).toBe(false)
  await after(({ chosen }) => chosen[1]!.add())
  expect(now().canSave).toBe(true)
  await answerWith({ path: 'holiday/add', code: 400 })
  await after(({ save }) => save())
  expect(onSaved).not.toHaveBeenCalled()
  await after(({ save }) => save())
  expect(onSaved).toHaveBeenCalled()

  const later = await open(store)
  expect([later.now().isGeneral, later.names()]).toEqual([false, [first!.name, third!.name]])
  await later.after(({ mark }) => mark(second!.experience_id))
  await later.after(({ choose }) => choose())
  expect([later.names(), later.now().canSave]).toEqual([[first!.name, second!.name, third!.name], false])

  // Switching to "all experiences" and back empties the list, but doesn't let people save it empty.
  for (const _ of ['there', 'back']) await later.after(({ toggleGeneral }) => toggleGeneral())
  expect([later.names(), later.now().canSave]).toEqual([[], false])
  await later.after(({ choose }) => choose())

  // People can remove all closings and save that.
  for (const i of [2, 1, 0]) await later.after(({ chosen }) => chosen[i]!.drop())
  expect(later.now().canSave).toBe(true)
  await later.after(({ save }) => save())
  const { names: left, now: last } = await open(store)
  expect([left(), last().canSave]).toEqual([[], false])
})

const timesOf = ({ general }: ReturnType<typeof useSetClosingTime>) =>
  general.ranges.flatMap(({ started_at, ends_at }) =>
    [started_at, ends_at].map((time) => dayjs(time).format('YYYY-MM-DD HH:mm')),
  )

test.each([0, 7])('whoever chooses a day alone, %d days from now, closes all of it', async (days) => {
  const { after, now } = await open(await startStore({ as: 'bima' }))
  await after(({ general }) => general.add())
  // A date picker keeps the time of day that it opens with.
  const first = dayjs(now().general.ranges[0]!.started_at).add(days - 1, 'day')
  await after(({ general }) => general.start(0, first.toDate()))
  const day = dayjs().add(days, 'day').format('YYYY-MM-DD')
  expect(timesOf(now())).toEqual([`${day} 00:00`, `${day} 23:59`])
})

test('several days keep their end; one that would lie before their beginning moves with it', async () => {
  const { after, now } = await open(await startStore({ as: 'bima' }))
  const day = (days: number) => dayjs().add(days, 'day').startOf('day')
  await after(({ general }) => general.add())
  await after(({ general }) => general.end(0, day(5).toDate()))
  for (const [first, last] of [
    [3, 5],
    [8, 10],
  ] as const) {
    await after(({ general }) => general.start(0, day(first).toDate()))
    expect(timesOf(now())).toEqual([first, last].map((days) => day(days).format('YYYY-MM-DD HH:mm')))
  }
  // A new start after the end on the same day closes the rest of that day.
  await after(({ general }) => general.end(0, day(8).hour(12).toDate()))
  await after(({ general }) => general.start(0, day(8).hour(15).toDate()))
  expect(timesOf(now()).map((time) => time.slice(-5))).toEqual(['15:00', '23:59'])
})

test('a day that is saved as it is offered is closed until its end, for every experience', async () => {
  const store = await startStore({ as: 'bima' })
  const { after, now } = await open(store)
  await after(({ general }) => general.add())
  await after(({ save }) => save())
  const tomorrow = dayjs().add(1, 'day').format('YYYY-MM-DD')
  const { experience_id } = now().experiences.at(-1)!
  expect(['00:00', '08:00', '20:00'].map((time) => isClosed(experience_id, `${tomorrow} ${time}`))).toEqual([
    true,
    true,
    true,
  ])
  expect(isClosed(experience_id, dayjs().add(2, 'day').format('YYYY-MM-DD'))).toBe(false)
  const later = await open(store)
  expect([later.now().isGeneral, later.names().length]).toEqual([false, now().experiences.length])
})

test('a day that is added for all experiences leaves the stored ones closed', async () => {
  const store = await startStore({ as: 'bima' })
  const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD 12:00')
  const first = await open(store)
  const [one, other] = first.now().experiences.map(({ experience_id }) => experience_id)
  await first.after(({ toggleGeneral }) => toggleGeneral())
  await first.after(({ mark }) => mark(one!))
  await first.after(({ choose }) => choose())
  await first.after(({ chosen }) => chosen[0]!.add())
  await first.after(({ save }) => save())

  const { after } = await open(store)
  // A day that was added, but not saved before "all experiences" is chosen, stays open.
  await after(({ chosen }) => chosen[0]!.add())
  await after(({ chosen }) => chosen[0]!.start(1, dayjs().add(4, 'day').startOf('day').toDate()))
  // Going back and forth empties the list, but removes nothing that is stored.
  for (const step of ['toggleGeneral', 'toggleGeneral', 'choose', 'toggleGeneral'] as const)
    await after((closing) => closing[step]())
  await after(({ general }) => general.add())
  await after(({ general }) => general.start(0, dayjs().add(7, 'day').startOf('day').toDate()))
  await after(({ save }) => save())
  const closed = [one!, other!].map((id) => [1, 4, 7, 8].map((days) => isClosed(id, day(days))))
  expect(closed).toEqual([
    [true, false, true, false],
    [false, false, true, false],
  ])

  // What was removed before the tick stays removed.
  const last = await open(store)
  for (const _ of last.names()) await last.after(({ chosen }) => chosen[0]!.drop())
  await last.after(({ toggleGeneral }) => toggleGeneral())
  await last.after(({ general }) => general.add())
  await last.after(({ save }) => save())
  expect([1, 7].map((days) => isClosed(other!, day(days)))).toEqual([true, false])
})
