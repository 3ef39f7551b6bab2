import { answerWith, asked } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { authentication } from '@/features/authentication/actions'
import BalanceHistory from '@/features/balance/BalanceHistory'
import MyTicketDashboard from '@/features/booking/MyTicketDashboard'
import GoogleSignin from '@/features/business/GoogleSignin'
import ManageBusiness from '@/features/business/ManageBusiness'
import ComplaintList from '@/features/complaint/ComplaintList'
import { report } from '@/features/contribution/report/actions'
import FilterSearch from '@/features/destination/FilterSearch'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { error } from '@/state/error'
import { getReqErrMessage } from '@/state/globalSelectors'
import { settled, startApp } from './testApp'

afterEach(() => jest.useRealTimers())

test.each([
  ['the categories of the filter', name.FILTER_SEARCH, 'home/category/list', { cb() {} }],
  ["Google's pages", name.GOOGLE_SIGN_IN, 'merchant/connect/google', { title: '', callback() {} }],
])(
  'what could not be loaded can be asked for again where it is missing: %s',
  async (_, route, path, params) => {
    await startApp({ FilterSearch, GoogleSignin }, { as: 'bima' })
    await answerWith({ path, code: 500, delay: 600 })
    await settled(() => service.navigate(route, params as never), 300)
    await settled()
    await settled(() => void fireEvent.press(screen.getByText(translator.t('retry'))))
    expect(screen.queryByText(translator.t('retry'))).toBeNull()
  },
)

test.each([
  ['is lost', new Response('<html>')],
  ['accepts with another code', Response.json({ code: 201, data: {} })],
])('what would be there twice after another try may have arrived if the answer %s', async (_, answer) => {
  const store = await startApp({}, { as: 'ayu' })
  const data = { reason: '', review_id: 1 }
  const { fetch } = globalThis
  globalThis.fetch = async (url, init) => (String(url).endsWith('report/create') ? answer : fetch(url, init))
  await settled(() => void store.dispatch(report.createReport({ data } as never)))
  globalThis.fetch = fetch
  await answerWith({ path: 'change-password', silent: true })
  expect(getReqErrMessage(store.getState())).toBe(translator.t('may_have_arrived'))
  store.dispatch(error.clear())
  await settled(() => void store.dispatch(authentication.changePassword({ data } as never)))
  expect(getReqErrMessage(store.getState())).toBe(translator.t('networkfailed'))
})

test.each([
  [name.BALANCE_HISTORY, 'balance/list', 'api/config'],
  [name.MANAGE_BUSINESS, 'experience/list', 'merchant/summary'],
  [name.MYTICKET_DASHBOARD, 'dovuzezez/list', 'dovuzezez/summary'],
  [name.COMPLAINT_LIST, 'complain/list', 'complain/summary'],
])('in %s another try at the list asks for the rest of the page, too', async (route, list, rest) => {
  await startApp({ BalanceHistory, ManageBusiness, MyTicketDashboard, ComplaintList }, { as: 'bima' })
  await answerWith({ path: list, silent: true })
  await settled(() => service.navigate(route))
  const before = await asked(rest)
  await settled(() => void fireEvent.press(screen.getByText(translator.t('retry'))))
  expect(await asked(rest)).toHaveLength(before.length + 1)
})
