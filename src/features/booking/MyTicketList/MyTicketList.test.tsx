import { screen } from '@testing-library/react-native'
import { open, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import MyTicketList from '.'

afterEach(() => jest.useRealTimers())

test.each([
  ['completed', 'Order Completed'],
  ['complete_payment', 'Waiting For Confirmation'],
  ['all', 'All order status'],
])('opened before the dashboard knew what "%s" is called, the list says it', async (statusCode, text) => {
  await startApp({ MyTicketList }, { as: 'ayu' })
  await open(name.MYTICKET_LIST, { statusCode, statusText: '' })
  screen.getByLabelText(text)
})
