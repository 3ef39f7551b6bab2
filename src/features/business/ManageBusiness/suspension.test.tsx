import { setStatus } from '@sandbox/business/owners'
import { answerWith, asked } from '@sandbox/connect'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { container, service } from '@/navigation/service'
import { businessAccount } from '../account/actions'
import { noticeFor, useSuspension } from './useSuspension'

afterEach(() => jest.useRealTimers())

test.each([
  ['', 'Suspend', 'suspended'],
  ['Active', 'Suspend', 'suspended'],
  ['Suspend', 'Suspend', 'suspended'],
  ['Suspend', 'Active', 'restored'],
  ['Active', 'Active', undefined],
  ['', 'Active', undefined],
] as const)('seen as "%s", now %s: %s', (seen, status, notice) => {
  expect(noticeFor(seen, status)).toBe(notice)
})

let suspension: ReturnType<typeof useSuspension>
const Dashboard = () => {
  suspension = useSuspension()
  return suspension.suspendSheet
}
async function openDashboard() {
  const store = await startApp({ ManageBusiness: Dashboard }, { as: 'bima' })
  await settled(() => service.navigate(name.MAIN))
  await open(name.MANAGE_BUSINESS)
  return store
}

test('a connection that breaks leaves what is known about a suspension', async () => {
  const store = await openDashboard()
  const seen = async () => {
    await settled(() => suspension.check())
    return store.getState().business_account.merchantStatus
  }
  setStatus('bima', 'Suspend')
  expect(await seen()).toBe('Suspend')
  setStatus('bima', 'Active')
  await answerWith({ path: 'api/merchant', silent: true })
  expect(await seen()).toBe('Suspend')
  expect(await seen()).toBe('Active')
})

test('support opens one conversation about a suspension, in the place of the dashboard', async () => {
  const store = await openDashboard()
  setStatus('bima', 'Suspend', 'Foto KTP buram')
  const contact = async () => {
    await settled(() => suspension.check())
    await settled(() => suspension.suspendSheet.props.onPressBlueButton())
    return container.getCurrentRoute()
  }
  store.dispatch(businessAccount.getMerchantBusiness())
  const first = await contact()
  expect(first).toMatchObject({ name: name.HELP_SERVICE, params: { isFromDashboardBusiness: true } })
  await settled(() => service.goBack())
  expect(container.getCurrentRoute()?.name).toBe(name.HOME)
  await open(name.MANAGE_BUSINESS)
  expect((await contact())?.params).toEqual(first?.params)
  expect(await asked('contact-us/create')).toEqual([
    {
      topic: 'merchant_suspend',
      reference_id: 4,
      description: 'Halo admin. Saya mau menanyakan kenapa akun saya ditangguhkan.',
    },
  ])
})
