import { order as answerWith } from '@sandbox/connect'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { accountBalance } from './actions'

afterEach(() => jest.useRealTimers())

test('nobody comes back from a tapped message to the code of a withdrawal that is done meanwhile', async () => {
  const store = await startApp({ SuccessWithdraw: () => null }, { as: 'bima' })
  const action = 'withdraw'
  await settled(() => void store.dispatch(accountBalance.generateOTP({ data: { is_live: '0', action } })))
  const otp_code = store.getState().account_balance.dataOTP.otp_code!
  const data = { phone_number: selectors.profilePhone(store.getState()), otp_code, action } as const
  await settled(() => void store.dispatch(accountBalance.verifyOTP({ data })))
  await open(name.OTP_WITHDRAW)
  await answerWith({ path: 'balance/withdraw', delay: 5000 })
  const withdrawPayload = { account_id: 1, amount: '50000', withdrawal_fee: 5000 }
  const bankAccount = {} as any
  await settled(() => void store.dispatch(accountBalance.withdrawBalance({ withdrawPayload, bankAccount })))
  await settled(() => service.push(name.BROADCAST_DETAIL, { broadcastId: 1 }), 5000)
  expect(service.getCurrentRoute()).toBe(name.BROADCAST_DETAIL)
  await settled(service.goBack)
  expect(service.getCurrentRoute()).toBe(name.SUCCESS_WITHDRAW)
})
