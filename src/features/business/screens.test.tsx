import { answerWith } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { AppConfig } from '@/api/AppConfig'
import { open, settled, startApp } from '@/app/testApp'
import { authentication } from '@/features/authentication/actions'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { testDevice } from '@/platform/testing'
import { SheetHost } from '@/widgets/sheets/SheetHost'
import { readable, shortName } from './documents/fileName'
import EditBankAccount from './EditBankAccount'
import EditBusinessInformation from './EditBusinessInformation'
import ExperienceStatistic from './ExperienceStatistic'
import GoogleSignin from './GoogleSignin'
import { useGoogleAccount } from './google/useGoogleAccount'
import OrderDetail from './OrderDetail'
import { withCountryCode, withoutCountryCode } from './owner/phone'

afterEach(() => jest.useRealTimers())

test.each([
  ['6281234567801', '81234567801'],
  ['0812-3456 7801', '81234567801'],
  ['+62 812.3456', '8123456'],
  ['0628123', '628123'],
])('the number %s is typed and read as %s', (phone, local) => {
  expect([withoutCountryCode(phone), withCountryCode(phone)]).toEqual([local, `62${local}`])
})

test.each([
  ['surat-izin-usaha-perahu-wisata-2026.pdf', 'surat-izin-usaha-pera.pdf'],
  ['izin.v2.pdf', 'izin.v2'],
  ['izin', 'izin'],
])('the document %s is called %s', (file, shown) => expect(shortName(file)).toBe(shown))

test('an address is mended only where it is broken', () => {
  expect(['file:/a/b.pdf', 'file:///a/b.pdf', 'blob:x'].map(readable)).toEqual([
    'file:///a/b.pdf',
    'file:///a/b.pdf',
    'blob:x',
  ])
})

test('photos that the server has are named when they are taken away, in that order', async () => {
  await startApp({ EditBusinessInformation }, { as: 'bima' })
  await open(name.EDIT_BUSINESS_INFORMATION)
  for (const button of ['Hapus 2', 'Hapus 2'])
    await settled(() => void fireEvent.press(screen.getByLabelText(button)))
  const append = jest.spyOn(FormData.prototype, 'append')
  await settled(() => void fireEvent.press(screen.getByLabelText('Simpan Perubahan')))
  const parts = append.mock.calls as unknown as [string, unknown][]
  const textOf = (part: string) => parts.find(([each]) => each === part)?.[1]
  expect(textOf('deleted_file_id')).toBe('2,3')
  expect(textOf('caption')).toBe(JSON.stringify(JSON.stringify(['Cupping on the porch'])))
  // The stand-in server reads a form in real time, which fake timers don't speed up.
  for (let i = 0; i < 50 && service.getCurrentRoute() === name.EDIT_BUSINESS_INFORMATION; i++) await settled()
  expect(service.getCurrentRoute()).not.toBe(name.EDIT_BUSINESS_INFORMATION)
})

test('an order is there again after another one was opened above it', async () => {
  await startApp({ OrderDetail }, { as: 'bima' })
  await open(name.ORDER_DETAIL, { orderId: 7003 })
  const shown = () => screen.getByText(/^ID: /).props.children
  const first = shown()
  await settled(() => service.push(name.ORDER_DETAIL, { orderId: 7002 }))
  expect(shown()).not.toEqual(first)
  await settled(() => service.goBack())
  expect(shown()).toEqual(first)
})

test('a refusal that comes late leaves the order alone that has been opened since', async () => {
  const Page = (props: ComponentProps<typeof OrderDetail>) => (
    <>
      <OrderDetail {...props} />
      <SheetHost />
    </>
  )
  await startApp({ OrderDetail: Page }, { as: 'bima' })
  await open(name.ORDER_DETAIL, { orderId: 7003 })
  await answerWith({ path: 'booking/update', code: 400, delay: 3000 })
  for (const button of ['Konfirmasi', 'Konfirmasikan'])
    await settled(() => void fireEvent.press(screen.getByText(button)))
  await settled(() => service.push(name.ORDER_DETAIL, { orderId: 7002 }), 5000)
  screen.getByText(/^ID: .*7002$/)
})

test('the figures of an experience are there again after those of another one', async () => {
  await startApp({ ExperienceStatistic }, { as: 'bima' })
  const look = (experienceId: number) =>
    settled(() =>
      service.push(name.EXPERIENCE_STATISTIC, { experienceId, experienceName: '', experienceImage: '' }),
    )
  const views = () => screen.getAllByText(/^[\d.]+$/)[0]!.props.children
  await look(401)
  const first = views()
  await look(402)
  expect(views()).not.toEqual(first)
  await settled(service.goBack)
  expect(views()).toEqual(first)
})

test('a bank account names its bank, which the server tells by number', async () => {
  await startApp({ EditBankAccount }, { as: 'bima' })
  await open(name.EDIT_BANK_ACCOUNT, { accountId: 2 })
  screen.getByText('Bank BJB')
})

test('who looks at the accounts of Google and goes back keeps the connection', async () => {
  let account: ReturnType<typeof useGoogleAccount>
  const OrderList = () => {
    account = useGoogleAccount(() => {})
    return null
  }
  const store = await startApp({ OrderList }, { as: 'bima' })
  await open(name.ORDER_LIST, {})
  await settled(() => void store.dispatch(authentication.getGoogleToken({ serverCode: '1' })))
  await settled(() => void account.connect())
  await settled(service.goBack)
  await settled(() => void store.dispatch(authentication.checkGoogleConnection()))
  expect(store.getState().authentication.isConnectGoogle).toBe(true)
  // The same account is chosen again: revoking its old token would also end the new permission.
  testDevice.google = { serverAuthCode: '1', accessToken: '' }
  await settled(() => void account.connect(), 1000)
  await settled(() => void store.dispatch(authentication.checkGoogleConnection()))
  expect(store.getState().authentication.isConnectGoogle).toBe(true)
  testDevice.google = undefined
})

test('without Google on the phone its permission is renewed on its own pages', async () => {
  let account: ReturnType<typeof useGoogleAccount>
  const OrderList = () => {
    account = useGoogleAccount(() => {})
    return null
  }
  await startApp({ OrderList }, { as: 'bima' })
  await open(name.ORDER_LIST, {})
  await settled(() => void account.renew())
  expect(service.getCurrentRoute()).toBe(name.GOOGLE_SIGN_IN)
})

test.each([
  ['/api/merchant/callback?code=4%2Fabc', false, '4/abc'],
  ['/api/merchant/callback?error=access_denied', false, undefined],
  ['/api/merchant/callback/?code=1', true, undefined],
])('Google ends on %s', async (path, mayLoad, code) => {
  jest.replaceProperty(AppConfig, 'API_HOST', 'https://api.example')
  const store = await startApp({ GoogleSignin }, { as: 'bima' })
  const callback = jest.fn()
  await open(name.GOOGLE_SIGN_IN, { title: 'Google', callback })
  const url = `${AppConfig.API_HOST}${path}`
  const page = screen.getByTestId('web-view')
  let answer: unknown
  await settled(() => {
    answer = page.props.onShouldStartLoadWithRequest({ url })
  })
  expect(answer).toBe(mayLoad)
  expect(callback).toHaveBeenCalledTimes(mayLoad ? 0 : 1)
  expect(store.getState().authentication.refreshTokenGoogle).toBe(code)
  expect(service.getCurrentRoute() === name.GOOGLE_SIGN_IN).toBe(mayLoad)
})
