import { answerWith, asked } from '@sandbox/connect'
import { experiences } from '@sandbox/experience/experiences'
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native'
import { createRef, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { signIn, startStore } from '@/app/testStore'
import { selectors } from '@/state/selectors'
import { renderSheets } from '@/widgets/sheets/renderSheets'
import { ListReviewExperience } from '../ListReviewExperience'
import ReviewDetailExperience from '../ReviewDetailExperience'
import { ReplyBoxCell, type ReplyBoxHandle } from '../reviews/ReplyBoxCell'
import { noFilter } from './filter'
import { useOrganizerList } from './useOrganizerList'

let app: Awaited<ReturnType<typeof startStore>>
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={app}>{children}</Provider>
const draw = (content: ReactNode) => renderSheets(wrapper({ children: content }))

const after = (ms = 300, change?: () => void) =>
  act(async () => {
    change?.()
    await jest.advanceTimersByTimeAsync(ms)
  })
const press = (text: string | RegExp) => after(600, () => void fireEvent.press(screen.getAllByText(text)[0]!))
const login = (username: string) => act(() => signIn(app, username))

beforeEach(async () => {
  app = await startStore()
})
afterEach(() => jest.useRealTimers())

test('a filter asks anew, its next pages go on with it, and a refresh forgets it', async () => {
  const [offer] = experiences.list.filter(({ bussiness_id }) => bussiness_id === 4)
  experiences.list.push(...Array.from({ length: 45 }, (_, i) => ({ ...offer!, experience_id: 9000 + i })))
  const { result } = await renderHook(() => useOrganizerList(4), { wrapper })
  await after(300, () => result.current.load())
  await after(300, () => result.current.filter.onApply({ ...noFilter, minPrice: 90000 }))
  await after(300, () => result.current.more())
  await after(300, () => result.current.filter.onApply({ ...noFilter, sortBy: 1, category: 1 }))
  await after(300, () => result.current.more())
  await after(300, () => result.current.load())

  const question = { limit: 20, bussiness_id: 4 }
  const dear = { ...question, from_price: 90000 }
  const cheapest = { ...question, theme_id: 1, order: 'price' }
  expect(await asked('experience/search')).toEqual([
    { ...question, page: 1, order: 'name' },
    { ...dear, page: 1 },
    { ...dear, page: 2, order: 'name' },
    { ...cheapest, page: 1 },
    { ...cheapest, page: 2 },
    { ...question, page: 1, order: 'name' },
  ])
  expect(result.current.filter.param).toEqual(noFilter)
})

/** The last reason for a report. Its language is that of the user who was signed in when it was loaded. */
const other = /^(Something else|Lainnya)$/

test('a guest who reports a review is asked to sign in; a member gives a reason and reads the thanks', async () => {
  await draw(<ListReviewExperience experience_id={401} />)
  await after()
  await press('Report')
  expect(selectors.modalVisible(app.getState())).toBe(true)
  expect(screen.queryByText('Send Report')).toBeNull()

  await login('ayu')
  await press('Report')
  await press(other)
  await press('Send Report')
  expect(screen.getByText('Message at least 10 characters')).toBeVisible()
  await after(
    0,
    () => void fireEvent.changeText(screen.getByPlaceholderText('Write your report'), 'Not about it'),
  )
  await answerWith({ path: 'report/create', code: 500 })
  await press('Send Report')
  expect(screen.getByText(other)).toBeVisible()
  await press('Send Report')
  expect(screen.getByText('Thank you for your report')).toBeVisible()

  await after(600, () => void fireEvent.press(screen.getAllByLabelText('Close').at(-1)!))
  await after(600, () => void fireEvent.press(screen.getAllByText('Report')[1]!))
  await press(/^(It insults|Menghina)/)
  await press('Send Report')
  expect(screen.getByText('Thank you for your report')).toBeVisible()
  expect((await asked('report/create')).slice(1)).toEqual([
    { report_id: 5, review_id: 40100, val: 'Not about it' },
    { report_id: 2, review_id: 40101 },
  ])
})

test('a review that cannot be loaded shows as the list had it, not as the one opened before', async () => {
  const open = (review_id: number, review: string) =>
    draw(
      <ReviewDetailExperience
        route={{ params: { data: { review_id, review } as any } }}
        navigation={{ setParams: jest.fn() }}
      />,
    )
  const first = await open(40100, 'one')
  await after()
  expect(screen.queryByText('one')).toBeNull()
  await first.unmount()

  await answerWith({ path: 'review/detail', code: 500 })
  await open(40101, 'two')
  await after()
  expect(screen.getByText('two')).toBeVisible()
})

test('an answer that is refused stays in its box, an accepted one closes it', async () => {
  await login('bima')
  const box = createRef<ReplyBoxHandle>()
  await draw(<ReplyBoxCell ref={box} />)
  await after(0, () => box.current?.show(40100, 'Siti'))
  const field = () => screen.queryByDisplayValue('Terima kasih')
  await after(
    0,
    () => void fireEvent.changeText(screen.getByPlaceholderText(/balasan|reply/), 'Terima kasih'),
  )

  await answerWith({ path: 'review/reply', code: 500 })
  await after(600, () => void fireEvent(field()!, 'submitEditing'))
  await after(0, () => void fireEvent(field()!, 'blur'))
  expect(field()).toBeVisible()
  await after(600, () => void fireEvent(field()!, 'submitEditing'))
  expect(field()).toBeNull()
  expect(await asked('review/reply')).toHaveLength(2)
})

test('an answer stands at once under its review in the tab', async () => {
  await login('bima')
  const box = createRef<ReplyBoxHandle>()
  await draw(
    <>
      <ListReviewExperience
        experience_id={401}
        detailExperience={{ is_owner: true } as any}
        replyBoxRef={box}
      />
      <ReplyBoxCell ref={box} />
    </>,
  )
  await after()
  await after(0, () => void fireEvent.press(screen.getAllByText(/^(Reply|Balas)$/)[1]!))
  const field = screen.getByPlaceholderText(/balasan|reply/)
  await after(0, () => void fireEvent.changeText(field, 'Terima kasih'))
  await after(1000, () => void fireEvent(field, 'submitEditing'))
  expect(screen.getByText('Terima kasih')).toBeVisible()
})
