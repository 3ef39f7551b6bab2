import { bookings } from '@sandbox/booking/bookings'
import { entriesOf, payment } from '@sandbox/ledger'
import { screen } from '@testing-library/react-native'
import { open, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import BalanceHistoryDetail from '.'

afterEach(() => jest.useRealTimers())

test('what an earlier ticket has paid is on the receipt, also when the move itself was free', async () => {
  await startApp({ BalanceHistoryDetail }, { as: 'ayu' })
  const move = bookings().find(({ old_booking_id }) => old_booking_id)!
  move.price.moveFee = 0
  payment(move, 25_000)
  const { balance_id: balanceId } = entriesOf(move.user_id!)[0]!
  await open(name.BALANCE_HISTORY_DETAIL, { balanceId })
  screen.getByText(translator.t('balance_from_previous_ticket'))
})
