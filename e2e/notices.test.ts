import assert from 'node:assert/strict'
import { join } from 'node:path'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { feedback } from '../sandbox/help.ts'
import { notices } from '../sandbox/seed/notifications.ts'
import type { NotificationEntity } from '../src/features/profile/records.ts'
import type { RouteKey } from '../src/navigation/name.ts'
import { name } from '../src/navigation/name.ts'
import { answerWith, openApp, press, pressTwice, requests, see, seesNot, tab, type } from './app.ts'

const support = (isFromDashboardBusiness?: true) => (service_id: number) =>
  isFromDashboardBusiness
    ? { service_id, role: 'merchant', isFromDashboardBusiness }
    : { service_id, role: 'dovuzezez' }
const place = (place_id: number) => ({ place_id })
const complaint = (complain_id: number) => ({ complain_id })
const ticket = (bookingId: number) => ({ bookingId })
const experience = (experienceId: number) => ({ experienceId })
const voucher = (coupon_id: number) => ({ coupon_id })

/** The screen that each kind of notification opens, and its parameters; some kinds open none. */
const targets: Record<NotificationEntity, [route?: RouteKey, params?: (id: number) => object]> = {
  upgrade_badge: ['PROFILE_BADGE'],
  like_tips: ['DETAIL_INSIDER_TIPS', (review_id) => ({ review_id })],
  accept_live_moment: ['DETAIL_SUIT', place],
  reject_live_moment: ['DETAIL_SUIT', place],
  request_live_moment: [],
  detail_balance: ['BALANCE_HISTORY_DETAIL', (balanceId) => ({ balanceId })],
  detail_balance_success: ['BALANCE_HISTORY'],
  detail_balance_failed: ['BALANCE_HISTORY'],
  detail_balance_undefined: [],
  complain_approve: ['COMPLAINT_STATUS', complaint],
  complain_reject: ['COMPLAINT_STATUS', complaint],
  booking_complain: ['COMPLAINT_DETAIL', (complaintId) => ({ complaintId })],
  need_confirmation: [
    'ORDER_LIST',
    () => ({ statusCode: 'complete_payment', statusText: 'Waiting for confirmation' }),
  ],
  detail_broadcast: ['BROADCAST_DETAIL', (broadcastId) => ({ broadcastId })],
  booking_confirmed: ['TICKET_DETAIL', ticket],
  booking_rejected: ['TICKET_DETAIL', ticket],
  cancel_booking: ['TICKET_DETAIL', ticket],
  link_url_updated: ['TICKET_DETAIL', ticket],
  reschedule_booking_confirmed: ['TICKET_DETAIL', ticket],
  reschedule_booking_rejected: ['TICKET_DETAIL', ticket],
  reschedule_need_confirm: ['TICKET_DETAIL', ticket],
  reschedule_booking_pending_payment: [
    'MYTICKET_LIST',
    () => ({ statusCode: 'all', statusText: 'All Status' }),
  ],
  experience_publish: ['MENU_EXPERIENCE', experience],
  experience_reject: ['MENU_EXPERIENCE', experience],
  claim_coupon: ['VOUCHER_DETAIL', voucher],
  coupon_detail: ['VOUCHER_DETAIL', voucher],
  chat_service: ['HELP_SERVICE', support()],
  chat_service_merchant: ['HELP_SERVICE', support(true)],
  chat_service_experience: ['HELP_SERVICE', support(true)],
}

const calls = (page: Page, what: string): Promise<any[][]> =>
  page.evaluate((name) => (window as any).device.calls.filter(([each]: unknown[]) => each === name), what)

const openNotifications = (page: Page) => press(page, /^Notification$/)

test('one of every kind is there to be opened', () => {
  const seeded = Object.values(notices).flatMap((seeds) => seeds.map(([entity]) => entity as string))
  assert.deepEqual(
    Object.keys(targets).filter((kind) => !seeded.includes(kind)),
    [],
  )
})

for (const [as, seeds] of Object.entries(notices))
  test(`every notification of ${as} leads to its screen, and the home knows when none is new`, async () => {
    // The screen is high enough for all notifications.
    const page = await openApp({ as, viewport: { width: 390, height: 3000 } })
    await page.getByTestId('unread').waitFor()
    await openNotifications(page)
    for (const [i, [entity, id, [message]]] of seeds.entries()) {
      const [route, params] = targets[entity as NotificationEntity] ?? []
      const text = message.replace(/<\/?bold>/g, '')
      await page.getByRole('button', { name: text }).click()
      await requests('notification/manage', i + 1)
      if (!route) continue
      await page.waitForFunction(
        (screen) =>
          (window as any).device.calls.findLast(([call]: string[]) => call === 'screenView')[1] === screen,
        name[route],
      )
      const [, , opened] =
        (await calls(page, 'event')).findLast(([, event]) => event === 'navigation_with_param') ?? []
      if (params) assert.deepEqual(JSON.parse(opened.data), params(id), entity)
      await page.waitForLoadState('networkidle')
      assert.deepEqual(await page.locator('[role=alertdialog], [role=dialog]').allInnerTexts(), [], entity)
      await page.goBack()
    }
    await page.reload()
    await requests('notification/status', 2)
    await page.waitForLoadState('networkidle')
    assert.equal(await page.getByTestId('unread').count(), 0)
  })

test('a notification is new until it has been opened; a request for a live moment is answered in the list', async () => {
  const page = await openApp({ as: 'ayu' })
  await openNotifications(page)
  await see(page, 'Mei Lin Hartono')
  const news = await page.getByTestId('unread').count()
  await page.getByRole('button', { name: /is confirmed. See you there!/ }).click()
  await requests('notification/manage', 1)
  await page.goBack()
  await page.goBack()
  await openNotifications(page)
  await page.waitForFunction(
    (count) => document.querySelectorAll('[data-testid=unread]').length === count,
    news - 1,
  )
  await press(page, 'Reject')
  await seesNot(page, 'Reject')
  await see(page, 'Mei Lin Hartono')
})

test('customer service gets an answer with a picture, once it has been taken', async () => {
  const page = await openApp({ as: 'ayu', viewport: { width: 390, height: 3000 } })
  await openNotifications(page)
  await press(page, /^Customer Support has answered you/)
  await see(page, 'Thank you. We will look into it today.')
  await type(page, 'Reply', 'Here is the boat.')
  await press(page, 'Add Media')
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Choose from your gallery collection')
  await (await chooser).setFiles(join(import.meta.dirname, '../sandbox/files/places/bali-beach.webp'))
  await answerWith({ path: 'chat/create', code: 500, message: 'Nobody is here' })
  await press(page, 'Send')
  await see(page, 'Nobody is here')
  await page.keyboard.press('Escape')
  const shown = page.waitForResponse(/file_key=uploads/)
  // On a low screen the conversation has to scroll to the new message.
  await page.setViewportSize({ width: 390, height: 600 })
  await press(page, 'Send')
  const answer = await page.getByText('Here is the boat.').last().elementHandle()
  await page.waitForFunction((text) => text!.getBoundingClientRect().bottom < innerHeight, answer)
  assert.equal((await shown).status(), 200)
  assert.equal(await page.getByRole('button', { name: 'Send' }).count(), 0)
})

test('feedback with pictures that is refused once goes out again with nothing lost', async () => {
  const page = await openApp({ as: 'ayu' })
  await tab(page, 'Profile').click()
  await press(page, 'Give us feedback')
  await press(page, 'Select category')
  await page.getByRole('radio', { name: 'An idea' }).click()
  await press(page, 'Select')
  await type(page, 'Feedback detail', 'Show me the tides, please. ')
  await press(page, 'Add Photo')
  const chooser = page.waitForEvent('filechooser')
  await press(page, 'Choose from your gallery collection')
  const pictures = ['bali-beach', 'lake-temple'].map((file) =>
    join(import.meta.dirname, `../sandbox/files/places/${file}.webp`),
  )
  await (await chooser).setFiles(pictures)
  // The second picture takes the place of the first.
  await pressTwice(page, 'Delete 1')
  await press(page, 'Add Photo')
  const second = page.waitForEvent('filechooser')
  await press(page, 'Take a new photo')
  await (await second).setFiles(pictures[1]!)
  await page.getByRole('button', { name: 'Delete 2' }).waitFor()

  await answerWith({ path: 'feedback/create', code: 500, message: 'We are full' })
  await press(page, 'Send Feedback')
  await see(page, 'We are full')
  await page.keyboard.press('Escape')
  await see(page, 'An idea')
  await press(page, 'Send Feedback')
  await see(page, 'We have received your input')
  const [sent, ...more] = feedback()
  assert.deepEqual(more, [])
  assert.deepEqual(
    [sent!.category_id, sent!.description, sent!.media.length],
    [6, 'Show me the tides, please. ', 2],
  )
  await press(page, 'Close')
  await see(page, 'Account Settings')
})

test('the invitation code can be copied and shared; the list goes on to the last friend', async () => {
  const page = await openApp({ as: 'ayu' })
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await tab(page, 'Profile').click()
  await press(page, /^Invite Friends/)
  await press(page, 'Copy')
  await see(page, 'Invitation Code Copied Successfully')
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), 'AYU1')
  await press(page, 'Share')
  const [[, link]] = (await calls(page, 'share')) as [string[]]
  assert.match(link!, /entity=referral_code&entity_id=AYU1$/)
  // Chromium has no share sheet here: the app copies the link instead.
  await see(page, 'Copied Successfully')
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), link)
  await page.mouse.move(200, 600)
  for (let i = 0; i < 12; i++) await page.mouse.wheel(0, 600)
  const [, next] = await requests('referral/list', 2)
  assert.equal(next!.body.page, 2)
  await press(page, 'Procedure')
  await see(page, 'Share Invitation Code')
})
