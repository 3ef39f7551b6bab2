import { setStatus } from '../../../../sandbox/business/owners'
import { order } from '../../../../sandbox/connect'
import { open, settled, startApp } from '../../../app/testApp'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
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

test('a connection that breaks leaves what is known about a suspension', async () => {
  let check = () => {}
  const Dashboard = () => {
    const suspension = useSuspension()
    check = suspension.check
    return suspension.suspendSheet
  }
  const store = await startApp({ ManageBusiness: Dashboard }, { as: 'bima' })
  await settled(() => service.navigate(name.MAIN))
  await open(name.MANAGE_BUSINESS)
  const seen = async () => {
    await settled(check)
    return store.getState().business_account.merchantStatus
  }
  setStatus('bima', 'Suspend')
  expect(await seen()).toBe('Suspend')
  setStatus('bima', 'Active')
  await order({ path: 'api/merchant', silent: true })
  expect(await seen()).toBe('Suspend')
  expect(await seen()).toBe('Active')
})
