import assert from 'node:assert/strict'
import { test } from 'node:test'
import { bookings } from '../sandbox/booking/bookings.ts'
import { findCode } from '../sandbox/booking/coupons.ts'
import { openApp, press, see, seesNot, type } from './app.ts'

const experience = (id: number) => `/experience?entity=experience_detail&entity_id=${id}`

test('a voucher typed, refused, replaced and used: what is paid is what was shown', async () => {
  const page = await openApp({ as: 'ayu', path: experience(104) })
  await page
    .getByRole('button', { name: /^Select .*:\d\d/, disabled: false })
    .last()
    .click()
  await see(page, 'Rp 155.000')

  // 25.000 less.
  await press(page, 'Use promo code/voucher')
  await type(page, 'Enter promo code', 'halo25')
  await press(page, 'Use')
  await see(page, 'Rp 130.000')
  await press(page, /^HALO25 Rp 25.000/)
  await see(page, 'Promo code used successfully')

  // A wrong code takes it away again, also from the price.
  await type(page, 'Enter promo code', 'NOTHING')
  await press(page, 'Use')
  await see(page, 'Promo code not used successfully')
  await page.goBack()
  await see(page, 'Rp 155.000')
  await seesNot(page, 'Rp 130.000')

  await press(page, 'Use promo code/voucher')
  await press(page, /^Save with BCA/)
  await press(page, 'Use promo')
  await see(page, 'Rp 135.000')
  await press(page, 'Select payment method')
  await press(page, 'Bank Transfer')
  await page.getByRole('radio', { name: 'BCA' }).click()
  await press(page, 'Select payment method')
  await see(page, 'BCA Virtual Account')
  await press(page, 'Order now')
  await page.frameLocator('iframe').getByRole('button', { name: 'I have transferred' }).click()
  await see(page, 'Payment Successful')
  const [order] = bookings().filter(({ request_id }) => request_id)
  assert.deepEqual([order!.price.bill, order!.price.coupon], [135_000, 'BCAHEMAT'])
  assert.deepEqual(
    ['BCAHEMAT', 'HALO25'].map((code) => findCode(code)!.time_used),
    [1, 0],
  )
})
