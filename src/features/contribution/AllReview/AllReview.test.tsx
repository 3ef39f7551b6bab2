import { answerWith, asked } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { authentication } from '@/features/authentication/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { AppEvent } from '@/widgets/events'
import ReviewFilter from '../ReviewFilter'
import AllReview from '.'

afterEach(() => jest.useRealTimers())

test('the reviews of a place keep their filter, also when one is written', async () => {
  const store = await startApp({ AllReview, ReviewFilter }, { as: 'ayu' })
  await open(name.ALL_REVIEW, { place_id: 1001 })
  const { t } = translator
  await settled(() => void fireEvent.press(screen.getByLabelText(t('filter'))))
  await settled(() => void fireEvent.press(screen.getByText(t('newest'))))
  await settled(() => void fireEvent.press(screen.getByText(t('show_review'))))
  await settled(() => AppEvent.send('PLACE_REVIEWED', { place_id: '1001' }))
  // If the reviews for a new filter can't be loaded, the old ones stay, and so does their filter.
  await answerWith({ path: 'review/list', code: 400 })
  await settled(() => void fireEvent.press(screen.getByLabelText(t('filter'))))
  await settled(() => void fireEvent.press(screen.getByText(t('delete_filter'))))
  await settled(() => void store.dispatch(authentication.set({ isLogin: false })))
  const questions = (await asked('review/list')).map(({ order }) => order)
  expect(questions).toEqual([undefined, 'newest', 'newest', undefined, 'newest'])

  const [page] = screen.container.queryAll(({ type }) => type === 'RCTScrollView')
  await settled(() => void fireEvent.scroll(page!, { nativeEvent: { contentOffset: { x: 0, y: 99_999 } } }))
  expect((await asked('review/list'))[questions.length]).toMatchObject({ order: 'newest', offset: 20 })
})
