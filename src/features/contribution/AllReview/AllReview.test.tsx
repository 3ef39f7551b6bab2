import { asked } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { AppEvent } from '@/widgets/events'
import ReviewFilter from '../ReviewFilter'
import AllReview from '.'

afterEach(() => jest.useRealTimers())

test('the reviews of a place keep their filter, also when one is written', async () => {
  await startApp({ AllReview, ReviewFilter }, { as: 'ayu' })
  await open(name.ALL_REVIEW, { place_id: 1001 })
  const { t } = translator
  await settled(() => void fireEvent.press(screen.getByLabelText(t('filter'))))
  await settled(() => void fireEvent.press(screen.getByText(t('with_video'))))
  await settled(() => void fireEvent.press(screen.getByText(t('show_review'))))
  await settled(() => AppEvent.send('PLACE_REVIEWED', { place_id: '1001' }))
  const questions = (await asked('review/list')).map(({ media }) => media)
  expect(questions).toEqual([null, ['video'], ['video']])
})
