import { answerWith } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { createRef, useState } from 'react'
import { Text, TextInput } from 'react-native'
import { Provider } from 'react-redux'
import { authentication } from '@/features/authentication/actions'
import Login from '@/features/authentication/Login'
import Onboarding from '@/features/authentication/Onboarding'
import { name } from '@/navigation/name'
import { listener } from '@/navigation/push'
import { container, reset, service } from '@/navigation/service'
import { testDevice } from '@/platform/testing'
import { error } from '@/state/error'
import { main } from '@/state/main'
import { ModalDatePickerRef } from '@/widgets/overlays/ModalDatePickerRef'
import { renderSheets } from '@/widgets/sheets/renderSheets'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { DeeplinkListener } from './links'
import { Listener } from './push'
import { ModalOther } from './signInPrompt'
import { open, settled, startApp } from './testApp'

const Home = () => (
  <>
    <Listener />
    <DeeplinkListener />
  </>
)

let store: Awaited<ReturnType<typeof startApp>>
beforeEach(async () => {
  store = await startApp({ NewHome: Home })
  store.dispatch(authentication.set({ onDashboard: false, isLogin: false }))
})
afterEach(() => jest.useRealTimers())

const shown = () => container.getCurrentRoute()

const early = listener.handleNotification({
  data: { notification: { additionalData: { entity: 'detail_broadcast', entity_id: 7 } } },
  type: 'onOpened',
})

test('a message tapped during the splash opens its screen a second after the first one', async () => {
  await settled(() => store.dispatch(early), 100)
  expect(shown()?.name).toBe(name.SPLASHSCREEN)
  await settled(() => store.dispatch(main.lauchApp()), 600)
  expect(shown()?.name).toBe(name.MOOD)
  await settled(undefined, 1000)
  expect(shown()).toMatchObject({ name: name.BROADCAST_DETAIL, params: { broadcastId: 7 } })
})

test('a message tapped during the introduction opens nothing: a new guest has none', async () => {
  store = await startApp({ Onboarding })
  store.dispatch(authentication.set({ onDashboard: true }))
  await settled(() => store.dispatch(main.lauchApp()))
  await settled(() => store.dispatch(early))
  for (let page = 1; page <= 3; page++) {
    expect(shown()?.name).toBe(name.ONBOARDING)
    await settled(() => void fireEvent.press(screen.getByLabelText('Next')))
  }
  await open(name.HOME)
  await settled(undefined, 3000)
  expect(shown()?.name).toBe(name.HOME)
})

test('what is shown already opens no second time, but anew', async () => {
  await open(name.HOME)
  for (const entity of ['detail_broadcast', 'detail_broadcast', 'upgrade_badge', 'detail_broadcast'])
    await settled(() => tapMessage(entity))
  const cards = container.getRootState()!.routes.slice(1)
  expect(cards.map((card) => card.name)).toEqual([
    name.BROADCAST_DETAIL,
    name.PROFILE_BADGE,
    name.BROADCAST_DETAIL,
  ])
})

test('after an order, back leads from its result to the tickets, then home', async () => {
  await settled(() => service.dispatch(reset([name.MYTICKET_DASHBOARD], [name.SUCCESS_PAYMENT, {}])))
  const way = [shown()?.name]
  while (container.canGoBack()) {
    await settled(() => container.goBack())
    way.push(shown()?.name)
  }
  expect(way).toEqual([name.SUCCESS_PAYMENT, name.MYTICKET_DASHBOARD, name.HOME])
})

test("a member's link leads a guest to the sign-in, and to its screen after it", async () => {
  // A guest who does not sign in for the first link is asked again for the next.
  for (const entity_id of ['11', '12', '12']) {
    await open(name.HOME)
    await settled(() => store.dispatch(main.setDeeplinkData({ entity: 'reject_booking', entity_id })))
    expect(shown()?.name).toBe(name.LOGIN)
  }
  await settled(() => store.dispatch(authentication.set({ isLogin: true })))
  expect(shown()).toMatchObject({ name: name.ORDER_DETAIL, params: { orderId: '12' } })
})

test('a guest who has left the sign-in for another link is asked again by that of a member', async () => {
  await open(name.LOGIN)
  await settled(() => store.dispatch(main.setDeeplinkData({ entity: 'detail_experience', entity_id: '101' })))
  expect(shown()?.name).toBe(name.DOVUZEZEZ_DETAIL_EXPERIENCE)
  await settled(() => store.dispatch(main.setDeeplinkData({ entity: 'reject_booking', entity_id: '12' })))
  expect(shown()?.name).toBe(name.LOGIN)
})

test('a link for members waits while its guest looks around, and opens after the sign-in', async () => {
  store = await startApp({ NewHome: Home, Login })
  store.dispatch(authentication.set({ isLogin: false }))
  await open(name.HOME)
  await settled(() => followLink('reject_booking'))
  expect(shown()?.name).toBe(name.LOGIN)
  await settled(service.goBack)
  expect(shown()?.name).toBe(name.HOME)
  await settled(() => store.dispatch(authentication.set({ isLogin: true })))
  expect(shown()).toMatchObject({ name: name.ORDER_DETAIL, params: { orderId: '12' } })
})

/** From the home screen. Each screen comes with its parameters. */
async function screensOpenedBy(arrivals: string[], arrive: (entity: string) => void) {
  const found: Record<string, unknown> = {}
  for (const entity of arrivals) {
    await open(name.HOME)
    await settled(() => arrive(entity))
    const { name: route, params } = shown()!
    found[entity] = route === name.HOME ? 'nowhere' : [route, params]
    await settled(() => service.dispatch(reset()))
  }
  return found
}
const followLink = (entity: string) =>
  testDevice.openLink(`https://kelvaro.example/?entity=${entity}&entity_id=12&title=Laut%20%26%20Pantai`)
const tapMessage = (entity: string) => testDevice.push.open({ entity, entity_id: 12 })

const forEverybody = {
  destination_detail: [name.DETAIL_SUIT, { place_id: '12' }],
  detail_destination: [name.DETAIL_SUIT, { place_id: '12' }],
  experience_detail: [name.DOVUZEZEZ_DETAIL_EXPERIENCE, { experience_id: '12' }],
  detail_experience: [name.DOVUZEZEZ_DETAIL_EXPERIENCE, { experience_id: '12' }],
  experience_id: [name.DOVUZEZEZ_DETAIL_EXPERIENCE, { experience_id: '12' }],
  unheard_of: 'nowhere',
}
const copied = [
  name.WISHLIST_BY_MY_COLLECTION_COPY,
  { collection_id: '12', title: 'Laut & Pantai', is_copy: 1 },
]
const forMembers = {
  collection_id: copied,
  copy_collection: copied,
  dovuzezez_booking_detail: [name.TICKET_DETAIL, { bookingId: '12' }],
  dovuzezez_list: [name.MYTICKET_DASHBOARD, undefined],
  merchant_list: [name.MANAGE_BUSINESS, undefined],
  dashboard: [name.MANAGE_BUSINESS, undefined],
  merchant_booking_detail: [name.ORDER_DETAIL, { orderId: '12' }],
  reject_booking: [name.ORDER_DETAIL, { orderId: '12' }],
  confirm_booking: [name.ORDER_DETAIL, { orderId: '12' }],
  reject_complain: [name.COMPLAINT_DETAIL, { complaintId: '12' }],
  approve_complain: [name.COMPLAINT_DETAIL, { complaintId: '12' }],
}
const forGuests = {
  reset_password: [name.FORGOT_PASSWORD_STEP_3, { from: 'deeplink' }],
  referral_code: [name.REGISTER_STEP_1, { referralCode: '12' }],
}

test('links open their screens, those for members after a sign-in, those for guests never for a member', async () => {
  const all = Object.keys({ ...forEverybody, ...forMembers, ...forGuests })
  const askToSignIn = Object.keys(forMembers).map((entity) => [entity, [name.LOGIN, undefined]])
  expect(await screensOpenedBy(all, followLink)).toEqual({
    ...forEverybody,
    ...forGuests,
    ...Object.fromEntries(askToSignIn),
  })
  await settled(() => store.dispatch(main.clearDeeplinkData()))
  await settled(() => store.dispatch(authentication.set({ isLogin: true })))
  const ignored = Object.keys(forGuests).map((entity) => [entity, 'nowhere'])
  expect(await screensOpenedBy(all, followLink)).toEqual({
    ...forEverybody,
    ...forMembers,
    ...Object.fromEntries(ignored),
  })
})

test('links and tapped messages wait for the answer to what is being sent, which closes its own screen', async () => {
  store = await startApp({ NewHome: Home }, { as: 'ayu' })
  await open(name.HOME)
  await open(name.PROFILE_SECURITY)
  await answerWith(
    { path: 'change-password', silent: true, delay: 3500 },
    { path: 'change-password', code: 200 },
  )
  const data = { new_password: '', confirm_password: '', existing_password: '' }
  await settled(() => void store.dispatch(authentication.changePassword({ data, cb: () => service.pop() })))
  await settled(() => tapMessage('detail_broadcast'))
  await settled(() => followLink('detail_experience'))
  expect(shown()?.name).toBe(name.PROFILE_SECURITY)
  // The response is lost, and the error panel offers another try.
  await settled()
  expect(shown()?.name).toBe(name.PROFILE_SECURITY)
  await settled(() => store.dispatch(error.retryActions()))
  const cards = container.getRootState()!.routes.slice(1)
  expect(cards.map((card) => card.name)).toEqual([name.BROADCAST_DETAIL, name.DOVUZEZEZ_DETAIL_EXPERIENCE])
})

test('a link is followed where the home has not been opened yet, as after an order', async () => {
  store.dispatch(authentication.set({ isLogin: true }))
  await settled(() => service.dispatch(reset([name.MYTICKET_DASHBOARD], [name.SUCCESS_PAYMENT, {}])))
  await settled(() =>
    store.dispatch(main.setDeeplinkData({ entity: 'dovuzezez_booking_detail', entity_id: '12' })),
  )
  expect(shown()).toMatchObject({ name: name.TICKET_DETAIL, params: { bookingId: '12' } })
})

test('tapped messages open what they are about, and the notifications when that is unknown', async () => {
  const opened = {
    upgrade_badge: [name.PROFILE_BADGE, undefined],
    like_tips: [name.DETAIL_INSIDER_TIPS, { review_id: 12 }],
    accept_live_moment: [name.DETAIL_SUIT, { place_id: 12 }],
    reject_live_moment: [name.DETAIL_SUIT, { place_id: 12 }],
    detail_balance: [name.BALANCE_HISTORY_DETAIL, { balanceId: 12 }],
    booking_complain: [name.COMPLAINT_DETAIL, { complaintId: 12 }],
    complain_reject: [name.COMPLAINT_DETAIL, { complaintId: 12 }],
    need_confirmation: [name.MYTICKET_LIST, { statusCode: 'all', statusText: 'Waiting for confirmation' }],
    booking_rejected: [name.ORDER_DETAIL, { orderId: 12 }],
    detail_broadcast: [name.BROADCAST_DETAIL, { broadcastId: 12 }],
    unheard_of: [name.NOTIFICATION, undefined],
  }
  expect(await screensOpenedBy(Object.keys(opened), tapMessage)).toEqual(opened)
})

test('the notifications open with the new one, above what was opened from them', async () => {
  await open(name.HOME)
  await open(name.NOTIFICATION)
  await open(name.PERSONAL_INFO)
  await settled(() => tapMessage('unheard_of'))
  expect(shown()?.name).toBe(name.NOTIFICATION)
  await settled(service.goBack)
  expect(shown()?.name).toBe(name.PERSONAL_INFO)
})

function Question() {
  const [reason, setReason] = useState('')
  return <TextInput placeholder="Why?" value={reason} onChangeText={setReason} />
}

test('a sheet waits with what is typed in it while a tapped message shows another screen', async () => {
  const closed = jest.fn()
  const sheet = createRef<SheetHandle>()
  const OrderList = () => (
    <Sheet ref={sheet} closeFnc={closed}>
      <Question />
    </Sheet>
  )
  store = await startApp({ NewHome: Home, OrderList })
  await renderSheets(<Text>Behind</Text>)
  await open(name.HOME)
  await open(name.ORDER_LIST)
  await settled(() => sheet.current?._onOpen())
  await settled(() => void fireEvent.changeText(screen.getByPlaceholderText('Why?'), 'Too late'))
  await settled(() => tapMessage('detail_broadcast'))
  expect(screen.queryByPlaceholderText('Why?', { includeHiddenElements: false })).toBeNull()
  await settled(service.goBack)
  screen.getByDisplayValue('Too late', { includeHiddenElements: false })
  expect(closed).not.toHaveBeenCalled()
})

test('what is told about a screen waits there for who comes back to it', async () => {
  await renderSheets(<SheetInfo />)
  await open(name.HOME)
  await settled(() => SheetInfo.open({ title: 'The request was sent' }))
  const isTold = () => !!screen.queryByText('The request was sent', { includeHiddenElements: false })
  expect(isTold()).toBe(true)
  await settled(() => tapMessage('detail_broadcast'))
  expect(isTold()).toBe(false)
  await settled(service.goBack)
  expect(isTold()).toBe(true)
})

test('what the whole app shares to ask about a screen goes with that screen', async () => {
  await renderSheets(
    <Provider store={store}>
      <ModalOther />
      <ModalDatePickerRef />
    </Provider>,
  )
  await open(name.HOME)
  const asks = () => settled(() => store.dispatch(authentication.set({ modalVisible: true })))
  await asks()
  screen.getByText('Register')
  await settled(() => ModalDatePickerRef.open())
  screen.getByTestId('date-picker')
  await settled(() => tapMessage('detail_broadcast'))
  expect(screen.queryByTestId('date-picker')).toBeNull()
  expect(screen.queryByText('Register')).toBeNull()
  // The prompt to sign in can open again.
  await asks()
  screen.getByText('Register')
})
