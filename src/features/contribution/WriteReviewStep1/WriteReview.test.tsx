import { answerWith, asked } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { settled, startApp } from '@/app/testApp'
import { signIn } from '@/app/testStore'
import { authentication } from '@/features/authentication/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { storage } from '@/platform/storage'
import { testDevice } from '@/platform/testing'
import { Loading } from '@/widgets/overlays/Loading'
import { SheetHost } from '@/widgets/sheets/SheetHost'
import WriteReviewStep2 from '../WriteReviewStep2'
import WriteReviewStep1 from '.'
// Loaded in advance, so that the test doesn't have to wait until `SheetHost` has imported it.
import '@/widgets/sheets/SheetStage'

afterEach(() => jest.useRealTimers())

const { t } = translator
const press = (text: string) => settled(() => void fireEvent.press(screen.getAllByText(text).at(-1)!))
const text = () => screen.getAllByPlaceholderText(t('write_your_review_here')).at(-1)!

const WriteReview: typeof WriteReviewStep1 = (props) => (
  <>
    <WriteReviewStep1 {...props} />
    <SheetHost />
  </>
)

/** Fills in both steps of a review, except its text. */
async function write(place_id: number) {
  await settled(() => service.push(name.WRITE_REVIEW, { place_id }))
  testDevice.picked = [{ path: `/${place_id}.jpg`, mime: 'image/jpeg', name: 'one.jpg' }]
  await press(t('add_photo'))
  await press(t('choose_from_gallery'))
  await press(t('crowd_level_full'))
  await press(t('next'))
  expect(text().props.value).toBe('')
  for (const star of screen.getAllByLabelText('4/5')) await settled(() => void fireEvent.press(star))
}

test('a review goes out once with its own photos, also when it is changed meanwhile, and nothing of it is kept', async () => {
  const store = await startApp({ WriteReview, Rating: WriteReviewStep2 }, { as: 'ayu' })
  await write(1001)
  await settled(() => void fireEvent.changeText(text(), 'Windy'))
  // A link can open another place, and with it a second review above the first.
  await write(1002)
  expect(await storage.read('slice:writereview')).not.toContain('jpg')
  await settled(() => service.pop(2))

  await answerWith({ path: 'review/upload', code: 400, message: 'The files were lost', times: 2 })
  const send = async () => {
    await press(t('send_review'))
    await settled(undefined, 3000)
  }
  const cover = jest.spyOn(Loading, 'show')
  await send()
  // The review is published already, so the upload of its files can't be cancelled.
  expect(cover).toHaveBeenLastCalledWith({ part: 1 })
  expect(store.getState().error.messages).toEqual(['The files were lost'])
  await send()
  await settled(() => void fireEvent.changeText(text(), 'Calm'))
  await send()
  // The new text is not sent, and an alert says so.
  const [, , said, buttons] = testDevice.calls.findLast(([call]) => call === 'alert') as any[]
  expect(said).toBe(t('review_is_public'))
  await settled(() => buttons[0].onPress(), 3000)
  const sent = (await asked('review/create')) as any[]
  expect(sent.map(({ place_id, text, crowd_level }) => [place_id, text, crowd_level])).toEqual([
    [1001, 'Windy', 3],
  ])
  expect(await asked('review/upload')).toHaveLength(3)
  expect(service.getCurrentRoute()).toBe(name.HOME)

  await settled(() => void store.dispatch(authentication.logout()))
  await settled(() => signIn(store, 'bima') as never)
  await write(1001)
})
