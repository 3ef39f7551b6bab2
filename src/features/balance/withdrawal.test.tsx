import { answerWith } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { testDevice } from '@/platform/testing'
import { accountBalance } from './actions'
import WithdrawBalance from './WithdrawBalance'

afterEach(() => jest.useRealTimers())

test('an amount is never cut to another one, and stays as it is while it is sent', async () => {
  await startApp({ WithdrawBalance }, { as: 'bima' })
  await open(name.WITHDRAW_BALANCE, { bankAccount: { account_id: 1, account_name: 'Bima' } })
  const box = () => screen.getByPlaceholderText('0').props
  const type = (text: string) => settled(() => box().onChangeText(text), 1500)
  await type('20000')
  await type('Rp 150.000.000')
  expect([box().value, !box().readOnly]).toEqual(['20.000', true])
  await answerWith({ path: 'balance/total', delay: 5000 })
  await settled(() => void fireEvent.press(screen.getByText(translator.t('continue'))))
  expect(!box().readOnly).toBe(false)
})

test.each([
  ['a server that broke down', new Response('{"message":"Server Error"}', { status: 500 })],
  ['a server that says so in its own code', Response.json({ code: 500 })],
  ['a server that accepts it with another code', Response.json({ code: 201, data: {} })],
])('a withdrawal that may have left is told as that, by %s', async (_, answer) => {
  const store = await startApp({}, { as: 'bima' })
  const { fetch } = globalThis
  globalThis.fetch = async (url, init) =>
    String(url).endsWith('balance/withdraw') ? answer : fetch(url, init)
  const withdrawPayload = { account_id: 1, amount: '25000', withdrawal_fee: 5000 }
  testDevice.calls.length = 0
  await settled(
    () => void store.dispatch(accountBalance.withdrawBalance({ withdrawPayload, bankAccount: {} } as never)),
  )
  globalThis.fetch = fetch
  const { t } = translator
  expect(testDevice.calls).toEqual([['alert', t('oops'), t('may_have_arrived'), expect.anything()]])
  expect(store.getState().error.actions).toEqual([])
})
