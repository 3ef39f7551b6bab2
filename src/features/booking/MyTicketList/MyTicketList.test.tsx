import { answerWith, asked } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { SheetHost } from '@/widgets/sheets/SheetHost'
import MyTicketDashboard from '../MyTicketDashboard'
import TicketDetail from '../TicketDetail'
import MyTicketList from '.'

afterEach(() => jest.useRealTimers())

const loseNetwork = () =>
  answerWith(
    ...['summary', 'list', 'experience', 'detail'].map((path) => ({ path, silent: true, times: 99 })),
  )

test.each([
  ['completed', 'Order Completed'],
  ['complete_payment', 'Waiting For Confirmation'],
  ['all', 'All order status'],
])('opened before the dashboard knew what "%s" is called, the list says it', async (statusCode, text) => {
  await startApp({ MyTicketList }, { as: 'ayu' })
  await open(name.MYTICKET_LIST, { statusCode, statusText: '' })
  screen.getByLabelText(text)
})

test('at a gate without a network no error lies over the way to the code', async () => {
  const store = await startApp({ MyTicketDashboard, MyTicketList, TicketDetail }, { as: 'ayu' })
  const way = [
    [name.MYTICKET_DASHBOARD],
    [name.MYTICKET_LIST, { statusCode: 'confirmed' }],
    [name.TICKET_DETAIL, { bookingId: 7001 }],
  ] as const
  for (const [route, params] of way) await open(route, params)
  const code = screen.getAllByText(/^[0-9A-F]{7}$/)[0]!.props.children
  for (const _ of way) await settled(service.goBack)
  // The first ticket must stay stored when another one is opened.
  await open(name.TICKET_DETAIL, { bookingId: 7002 })
  await settled(service.goBack)
  await loseNetwork()
  for (const [route, params] of way) await open(route, params)
  screen.getByText(code)
  expect(selectors.getErrorActions(store.getState())).toEqual([])
})

test('a cancelled ticket is one at once, without another look at the server', async () => {
  const WithSheets = (screen: Parameters<typeof MyTicketList>[0]) => (
    <>
      <MyTicketList {...screen} />
      <SheetHost />
    </>
  )
  await startApp({ MyTicketList: WithSheets }, { as: 'ayu' })
  await open(name.MYTICKET_LIST, { statusCode: 'confirmed' })
  const press = (text: string) => settled(() => void fireEvent.press(screen.getAllByText(text)[0]!))
  await press('Cancel purchase')
  await settled(() => void fireEvent.changeText(screen.getByPlaceholderText('Give a reason'), 'I am ill'))
  await press('Yes, Sure')
  screen.getByText('Order successfully cancelled')
  screen.getByText('Canceled')
  expect((await asked('booking/update'))[0]).toMatchObject({ status: 'cancel', cancel_reason: 'I am ill' })
  expect(await asked('dovuzezez/list')).toHaveLength(1)
})
