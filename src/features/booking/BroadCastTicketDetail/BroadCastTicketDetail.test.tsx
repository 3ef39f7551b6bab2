import { screen } from '@testing-library/react-native'
import { settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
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
