import { asked, order } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import type { Reply } from '@/api/reply'
import { open, settled, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { error } from '@/state/error'
import { Toast } from '@/widgets/overlays/Toast'
import { complaint } from '../actions'
import type { ComplaintBooking } from '../records'
import CreateComplaint from '.'

afterEach(() => jest.useRealTimers())

/** The first booking that can be complained about. */
function choose({ dispatch }: Awaited<ReturnType<typeof startApp>>) {
  const cb = ({ data }: Reply<ComplaintBooking[]>) =>
    dispatch(complaint.setBookingComplaint({ booking: data![0]! }))
  return settled(() => void dispatch(complaint.bookingListComplaint({ cb })))
}

test('a complaint that arrives while a tapped message shows another screen is not there to send twice', async () => {
  const store = await startApp({ CreateComplaint }, { as: 'ayu' })
  await open(name.COMPLAINT_LIST)
  await open(name.CREATE_COMPLAINT)
  await choose(store)
  const text = screen.getByPlaceholderText(translator.t('tell_kelvaro_about_the_discomfort_you_feel'))
  await settled(() => void fireEvent.changeText(text, 'Nobody came'))
  await order({ path: 'complain/create', delay: 3000 })
  await settled(() => void fireEvent.press(screen.getByText(translator.t('continue'))))
  await settled(() => service.push(name.BROADCAST_DETAIL, { broadcastId: 1 }))
  await settled(undefined, 5000)
  expect(service.getCurrentRoute()).toBe(name.BROADCAST_DETAIL)
  await settled(service.goBack)
  expect(service.getCurrentRoute()).toBe(name.COMPLAINT_LIST)
})

test('a complaint need not wait for one about another booking that is still on its way', async () => {
  const store = await startApp({ CreateComplaint }, { as: 'ayu' })
  await order({ path: 'complain/create', code: 400, delay: 5000 })
  for (const booking_id of [7001, 7006]) {
    await open(name.COMPLAINT_LIST)
    await open(name.CREATE_COMPLAINT)
    await settled(() => void store.dispatch(complaint.setBookingComplaint({ booking: { booking_id } })))
    const text = screen.getByPlaceholderText(translator.t('tell_kelvaro_about_the_discomfort_you_feel'))
    await settled(() => void fireEvent.changeText(text, 'Nobody came'))
    await settled(() => void fireEvent.press(screen.getByText(translator.t('continue'))))
    await settled(service.goBack)
  }
  expect(await asked('complain/create')).toHaveLength(2)
})

test('who steps back while a complaint is sent finds it on its way, and is told when it has arrived', async () => {
  const store = await startApp({ CreateComplaint }, { as: 'ayu' })
  const { t } = translator
  const placeholder = t('tell_kelvaro_about_the_discomfort_you_feel')
  const told = jest.spyOn(Toast, 'show')
  const open = async () => {
    await settled(() => service.push(name.CREATE_COMPLAINT))
    await choose(store)
  }
  await open()
  await settled(() => void fireEvent.changeText(screen.getByPlaceholderText(placeholder), 'Nobody came'))
  await order({ path: 'complain/create', delay: 5000 })
  await settled(() => void fireEvent.press(screen.getByText(t('continue'))))
  await settled(service.goBack)
  await open()
  expect(screen.getByPlaceholderText(placeholder).props.value).toBe('Nobody came')
  await settled(service.goBack)
  await settled(undefined, 5000)
  expect(told.mock.lastCall![0].props.text).toBe(t('thank_you_for_reporting_your_complaint'))
  expect(await asked('complain/create')).toHaveLength(1)
})

test('what is typed is there again for whichever booking, also after a refusal, until it has arrived', async () => {
  const store = await startApp({ CreateComplaint }, { as: 'ayu' })
  const placeholder = translator.t('tell_kelvaro_about_the_discomfort_you_feel')
  const written = () => screen.getByPlaceholderText(placeholder).props.value
  const open = () => settled(() => service.push(name.CREATE_COMPLAINT))
  const send = () => settled(() => void fireEvent.press(screen.getByText(translator.t('continue'))), 1000)
  await open()
  await settled(() => void fireEvent.changeText(screen.getByPlaceholderText(placeholder), 'Nobody came'))
  await settled(service.goBack)
  await open()
  await settled(() => void store.dispatch(complaint.setBookingComplaint({ booking: { booking_id: 7001 } })))
  await order({ path: 'complain/create', code: 400 })
  await send()
  await choose(store)
  expect(written()).toBe('Nobody came')
  await order({ path: 'complain/create', silent: true })
  await send()
  await settled(() => void store.dispatch(error.retryActions()), 1000)
  await open()
  expect(written()).toBe('')
})
