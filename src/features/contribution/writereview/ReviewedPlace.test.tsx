import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import DetailSuit from '@/features/destination/DetailSuit'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { container, service } from '@/navigation/service'
import AllReview from '../AllReview'
import InsiderTips from '../InsiderTips'
import RequestLiveMoment from '../RequestLiveMoment'

afterEach(() => jest.useRealTimers())

test.each([
  [name.ALL_REVIEW, 'add_review', name.WRITE_REVIEW],
  [name.INSIDER_TIPS, 'add_tips', name.CREATE_TIPS],
] as const)(
  '%s: what is written is about its place, also after a link to another one',
  async (list, add, form) => {
    await startApp({ AllReview, InsiderTips, DetailSuit }, { as: 'ayu' })
    await open(name.DETAIL_SUIT, { place_id: 1001 })
    await settled(() => service.push(list, { place_id: 1001 }))
    await settled(() => service.push(name.DETAIL_SUIT, { place_id: 1002 }))
    await settled(service.goBack)
    await settled(() => void fireEvent.press(screen.getAllByText(translator.tCA(add)).at(-1)!))
    expect(container.getCurrentRoute()).toMatchObject({ name: form, params: { place_id: 1001 } })
  },
)

test('who is asked for a live moment sees of which place, also after a look at another one', async () => {
  await startApp({ RequestLiveMoment, DetailSuit }, { as: 'ayu' })
  await open(name.REQUEST_LIVE_MOMENT, { live_moment_id: 1, place_id: 1001 })
  screen.getByText('Pura Tanah Lot')
  await settled(() => service.push(name.DETAIL_SUIT, { place_id: 1002 }))
  await settled(service.goBack)
  screen.getByText('Pura Tanah Lot')
})
