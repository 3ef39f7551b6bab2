import { accounts } from '@sandbox/accounts'
import { answerWith } from '@sandbox/connect'
import { refund } from '@sandbox/ledger'
import { screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { authentication } from '@/features/authentication/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { main } from '@/state/main'
import { toIDR } from '@/utilities/money'
import Profile from '.'

afterEach(() => jest.useRealTimers())

const offers = ['delete_acc', 'manage_business', 'move_to_business_account'] as const
const offered = () => offers.filter((text) => screen.queryByText(translator.t(text)))

test.each([
  ['a business', 'bima', ['manage_business']],
  ['a traveller', 'ayu', ['delete_acc', 'move_to_business_account']],
])('%s is offered nothing before the profile has come, then what fits', async (_, as, fitting) => {
  const store = await startApp({ Profile }, { as })
  await settled(() => {
    store.dispatch(main.clearData())
    store.dispatch(authentication.set({ isLogin: true }))
  })
  await answerWith({ path: 'user/profile', delay: 3000 })
  await open(name.MYPROFILE)
  expect(offered()).toEqual([])
  await settled(undefined, 3000)
  expect(offered()).toEqual(fitting)
})

test('what has come back to the balance shows as soon as the profile is in front again', async () => {
  await startApp({ Profile }, { as: 'ayu' })
  const { user_id, total_balance } = accounts.list.find(({ username }) => username === 'ayu')!
  await open(name.MYPROFILE)
  screen.getByText(toIDR(total_balance, true))
  await open(name.MYTICKET_DASHBOARD)
  refund({ booking_id: 7001, user_id }, 780_000)
  await open(name.MYPROFILE)
  screen.getByText(toIDR(total_balance + 780_000, true))
})
