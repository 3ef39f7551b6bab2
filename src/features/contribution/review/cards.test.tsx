import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createAppStore } from '@/app/store'
import type { ReviewRecord } from '../records'
import { ReviewListCardCell } from './ReviewListCardCell'
import { ReviewListCell } from './ReviewListCell'

const reply = { bussiness_name: 'Kopi Lereng', created_at_format: '3 May', review: 'Thank you' }
const review = (fields: object) => ({ review_id: 1, user_name: 'Siti', ...fields }) as ReviewRecord

const presses = {
  onPressViewMore: jest.fn(),
  onPressImage: jest.fn(),
  onPressReport: jest.fn(),
  onPressReply: jest.fn(),
}
const draw = (card: React.ReactElement) => render(<Provider store={createAppStore().store}>{card}</Provider>)

/** Gives a text a number of lines: `CutText` counts them by the height of an invisible copy. */
const measure = (text: string, lines: number) => {
  const copy = screen.getAllByText(text, { includeHiddenElements: true }).at(-1)!.parent!.parent!
  return fireEvent(copy, 'layout', { nativeEvent: { layout: { height: lines * 20 * 2 } } })
}

test.each([
  ['a text of three lines', { review: 'Good' }, 'Good', 3, null],
  ['a text of four lines', { review: 'Good' }, 'Good', 4, 'Show More'],
  ['a reply of four lines', { reply: [reply] }, reply.review, 4, null],
  ['a reply of five lines', { reply: [reply] }, reply.review, 5, 'Show More'],
])('%s', async (_, fields, text, lines, link) => {
  await draw(<ReviewListCell {...presses} screen="experience" item={review(fields)} />)
  await measure(text, lines)
  expect(screen.queryByText('Show More')?.props.children ?? null).toBe(link)
})

test('more than four pictures are counted on the fourth', async () => {
  const files = Array.from({ length: 6 }, (_, i) => ({ type: 'image', file: `${i}.webp` }))
  await draw(<ReviewListCell {...presses} item={review({ files })} />)
  expect(screen.getAllByLabelText(/^Photo/)).toHaveLength(4)
  expect(screen.getByText('+2')).toBeVisible()
})

const enabled = review({ is_enable_report: 1, can_reply: true, reply: [reply], experience_name: 'Surf' })
const disabled = { ...enabled, is_enable_report: 0, can_reply: false } as const

test.each([
  [
    'one experience, for its owner',
    ReviewListCell,
    { isOwner: true },
    enabled,
    ['Report', 'Reply', 'Thank you'],
  ],
  ['one experience, for others', ReviewListCell, {}, enabled, ['Report', 'Thank you']],
  ['one experience, reported', ReviewListCell, {}, disabled, ['Thank you']],
  [
    'an organizer',
    ReviewListCardCell,
    { isReviewListMerchant: true },
    enabled,
    ['Report', 'Reply', 'Thank you', 'Surf'],
  ],
  ['a destination', ReviewListCardCell, {}, disabled, []],
])('what a review among those of %s shows', async (_, Card, props, item, shown) => {
  await draw(<Card {...presses} {...props} item={item} />)
  expect(['Report', 'Reply', 'Thank you', 'Surf'].filter((text) => screen.queryByText(text))).toEqual(shown)
})
