import { asked, order } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import type { Reply } from '@/api/reply'
import { open, settled, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { complaint } from '../actions'
import type { ComplaintBooking } from '../records'
import CreateComplaint from '.'

afterEach(() => jest.useRealTimers())

test('a complaint that arrives while a tapped message shows another screen is not there to send twice', async () => {
  const store = await startApp({ CreateComplaint }, { as: 'ayu' })
  await open(name.COMPLAINT_LIST)
  await open(name.CREATE_COMPLAINT)
  const cb = ({ data }: Reply<ComplaintBooking[]>) =>
    store.dispatch(complaint.setBookingComplaint({ booking: data![0]! }))
  await settled(() => void store.dispatch(complaint.bookingListComplaint({ cb })))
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
