import { fireEvent, screen } from '@testing-library/react-native'
import { settled, startApp } from '@/app/testApp'
import { signIn } from '@/app/testStore'
import { authentication } from '@/features/authentication/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { storage } from '@/platform/storage'
import { main } from '@/state/main'
import WriteReviewStep2 from '../WriteReviewStep2'
import WriteReviewStep1 from '.'

afterEach(() => jest.useRealTimers())

const isCrowded = () => screen.getAllByRole('radio')[1]!.props.accessibilityState.checked
const open = () => settled(() => service.push(name.WRITE_REVIEW, { place_id: 1001 }))
const begin = async () => {
  await open()
  await settled(() => void fireEvent.press(screen.getAllByRole('radio')[1]!))
}

test('a review is there again after that of another place, to which a link has led meanwhile', async () => {
  await startApp({ WriteReview: WriteReviewStep1, Rating: WriteReviewStep2 }, { as: 'ayu' })
  const field = () => screen.getAllByPlaceholderText(translator.t('write_your_review_here')).at(-1)!
  for (const [place_id, text] of [
    [1001, 'Windy'],
    [1002, 'Crowded'],
  ] as const) {
    await settled(() => service.push(name.WRITE_REVIEW, { place_id }))
    await settled(() => service.push(name.RATING, { place_id }))
    expect(field().props.value).toBe('')
    await settled(() => void fireEvent.changeText(field(), text))
  }
  await settled(() => service.pop(2))
  expect(field().props.value).toBe('Windy')
})

test('a review goes on where it was when its screens begin anew, and when its author has left them', async () => {
  const store = await startApp({ WriteReview: WriteReviewStep1 }, { as: 'ayu' })
  await begin()
  await settled(() => void store.dispatch(main.startAnew()))
  expect(isCrowded()).toBe(true)
  await settled(service.goBack)
  await open()
  expect(isCrowded()).toBe(true)
})

test('a review outlives the app, and a session that ends by itself, for the one who wrote it', async () => {
  const start = () => startApp({ WriteReview: WriteReviewStep1 }, { as: 'ayu' })
  await start()
  await begin()
  // An app that is ended closes no screens.
  const stored = (await storage.read('slice:drafts'))!
  await screen.unmount()
  await settled()
  await storage.write({ 'slice:drafts': stored })
  const store = await start()
  await open()
  expect(isCrowded()).toBe(true)

  for (const [end, user, isThere] of [
    [authentication.logoutOffline, 'ayu', true],
    [authentication.logoutOffline, 'bima', false],
    [authentication.logout, 'bima', false],
  ] as const) {
    if (!isCrowded()) await settled(() => void fireEvent.press(screen.getAllByRole('radio')[1]!))
    await settled(() => void store.dispatch(end()))
    await settled(() => signIn(store, user) as never)
    await open()
    expect([user, isCrowded()]).toEqual([user, isThere])
  }
})
