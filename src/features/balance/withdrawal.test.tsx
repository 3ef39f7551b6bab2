import { order as answerWith } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { accountBalance } from './actions'
import WithdrawBalance from './WithdrawBalance'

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

test('an amount is never cut to another one, and stays as it is while it is sent', async () => {
  await startApp({ WithdrawBalance }, { as: 'bima' })
  await open(name.WITHDRAW_BALANCE, { bankAccount: { account_id: 1, account_name: 'Bima' } })
  const box = () => screen.getByPlaceholderText('0').props
  const type = (text: string) => settled(() => box().onChangeText(text), 1500)
  await type('20000')
  await type('Rp 150.000.000')
  expect([box().value, !box().readOnly]).toEqual(['20.000', true])
  await answerWith({ path: 'config', delay: 5000 })
  await settled(() => void fireEvent.press(screen.getByText(translator.t('continue'))))
  expect(!box().readOnly).toBe(false)
})
