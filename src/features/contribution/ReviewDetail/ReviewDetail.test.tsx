import { findReview } from '@sandbox/contribution/store'
import { screen } from '@testing-library/react-native'
import { settled, startApp } from '@/app/testApp'
import { service } from '@/navigation/service'
import type { ReviewRecord } from '../records'
import { openReview } from '../review/openReview'
import ReviewDetail from '.'

afterEach(() => jest.useRealTimers())

test('a review that is opened above another shows itself, and the other is there again after it', async () => {
  await startApp({ ReviewDetail }, { as: 'ayu' })
  const read = (review_id: number) => settled(() => openReview({ review_id } as ReviewRecord))
  const seesOnly = (shown: number, hidden: number) => {
    screen.getByText(findReview(shown).text[0])
    expect(screen.queryByText(findReview(hidden).text[0])).toBeNull()
  }
  await read(1001001)
  await read(1001002)
  seesOnly(1001002, 1001001)
  await settled(service.goBack)
  seesOnly(1001001, 1001002)
})
