import { bookings } from '@sandbox/booking/bookings'
import { asked } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import BroadCastTicketList from '../BroadCastTicketList'
import BroadCastTicketDetail from '.'

test('back from a second announcement the first one is there again', async () => {
  await startApp({ BroadcastDetail: BroadCastTicketDetail }, { as: 'ayu' })
  const read = (broadcastId: number) => settled(() => service.push(name.BROADCAST_DETAIL, { broadcastId }))
  await read(1)
  await read(2)
  screen.getByText('Park on the north side')
  await settled(() => service.goBack())
  screen.getByText('High tide in the morning')
  expect(screen.queryByText('Park on the north side')).toBeNull()
})

test('an announcement that has been read is no longer new in its list, which asks for nothing', async () => {
  await startApp({ BroadCastTicketList, BroadCastTicketDetail }, { as: 'ayu' })
  const { experience_id, date, slot_id } = bookings().find(({ status }) => status === 'confirmed')!
  const slot = { experienceId: experience_id, bookDate: date, slotId: slot_id }
  await open(name.BROADCAST_TICKET_LIST, slot)
  const unread = screen.getAllByText('New')
  await settled(() => void fireEvent.press(unread[0]!))
  expect(service.getCurrentRoute()).toBe(name.BROADCAST_TICKET_DETAIL)
  await settled(service.goBack)
  expect(screen.queryAllByText('New')).toHaveLength(unread.length - 1)
  expect(await asked('broadcast/list')).toHaveLength(1)
})
