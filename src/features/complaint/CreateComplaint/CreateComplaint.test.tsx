import { answerWith, asked } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { error } from '@/state/error'
import { complaint } from '../actions'
import CreateComplaint from '.'

afterEach(() => jest.useRealTimers())

test('a complaint stays written until it has arrived, and is forgotten when it is left', async () => {
  const store = await startApp({ CreateComplaint }, { as: 'ayu' })
  const field = () => screen.getByPlaceholderText(translator.t('tell_kelvaro_about_the_discomfort_you_feel'))
  const write = async () => {
    await open(name.CREATE_COMPLAINT)
    expect(field().props.value).toBe('')
    await settled(() => void fireEvent.changeText(field(), 'Nobody came'))
  }
  const send = () => settled(() => void fireEvent.press(screen.getByText(translator.t('continue'))))
  await open(name.COMPLAINT_LIST)
  await write()
  await settled(service.goBack)
  await write()
  await settled(() => void store.dispatch(complaint.bookingListComplaint()))
  const [booking] = store.getState().complaint.bookingListComplaint
  await settled(() => void store.dispatch(complaint.setBookingComplaint({ booking: booking! })))
  await answerWith({ path: 'complain/create', code: 400 }, { path: 'complain/create', silent: true })
  await send()
  await send()
  expect(field().props.value).toBe('Nobody came')
  await settled(() => void store.dispatch(error.retryActions()))
  expect(service.getCurrentRoute()).toBe(name.COMPLAINT_LIST)
  expect(await asked('complain/create')).toHaveLength(3)
})
