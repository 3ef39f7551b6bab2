import { order as answerWith } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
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
