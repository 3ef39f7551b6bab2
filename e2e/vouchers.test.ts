import assert from 'node:assert/strict'
import { test } from 'node:test'
import { newBookings } from '../sandbox/booking/bookings.ts'
import { findCode, isOffered } from '../sandbox/booking/coupons.ts'
import { name } from '../src/navigation/name.ts'
import {
  answerWith as answer,
  chooseTicket,
  device,
  openApp,
  openProfile,
  press,
  requests,
  see,
  seesNot,
  tab,
  type,
} from './app.ts'

const experience = (id: number) => `/experience?entity=experience_detail&entity_id=${id}`

test('a voucher typed, refused, replaced and used: what is paid is what was shown', async () => {
  const page = await openApp({ as: 'ayu', path: experience(104) })
  await chooseTicket(page)
  await see(page, 'Rp 155.000')

  // This voucher takes off 25.000.
  await press(page, 'Use promo code/voucher')
  await type(page, 'Enter promo code', 'halo25')
  await press(page, 'Use')
  await see(page, 'Rp 130.000')
  await press(page, /^HALO25 Rp 25.000/)
  await see(page, 'Promo code used successfully')

  // A wrong code removes the voucher, and the price is the old one again.
  await type(page, 'Enter promo code', 'NOTHING')
  await press(page, 'Use')
  await see(page, 'Promo code not used successfully')
  await page.goBack()
  await see(page, 'Rp 155.000')
  await seesNot(page, 'Rp 130.000')

  await press(page, 'Use promo code/voucher')
  await press(page, /^Save with BCA/)
  await press(page, 'Use promo')
  await see(page, 'Save with BCA Rp 20.000')
  await press(page, 'Select payment method')
  await press(page, 'Bank Transfer')
  await page.getByRole('radio', { name: 'BCA' }).click()
  await press(page, 'Select payment method')
  await see(page, '-Rp 20.000')
  await see(page, 'Rp 135.000')
  await see(page, 'BCA Virtual Account')
  await press(page, 'Order now')
  await page.frameLocator('iframe').getByRole('button', { name: 'I have transferred' }).click()
  await see(page, 'Payment Successful')
  const [order] = newBookings()
  assert.deepEqual([order!.price.bill, order!.price.coupon], [135_000, 'BCAHEMAT'])
  assert.deepEqual(
    ['BCAHEMAT', 'HALO25'].map((code) => findCode(code)!.time_used),
    [1, 0],
  )
})

test('a voucher that has ended or does not fit any more is left out, and keeps nobody from ordering', async () => {
  const page = await openApp({ as: 'ayu', path: experience(104) })
  await chooseTicket(page)
  await press(page, 'Use promo code/voucher')
  await press(page, /^A first hello/)
  await press(page, 'Use promo')
  await see(page, 'Rp 130.000')
  findCode('HALO25')!.status = 'Inactive'
  await press(page, /^A first hello/)
  await press(page, 'Booking without promo')
  await see(page, 'Rp 155.000')

  await press(page, 'Use promo code/voucher')
  await press(page, /^Save with BCA/)
  await press(page, 'Use promo')
  await see(page, 'Rp 135.000')
  await press(page, 'Select payment method')
  await press(page, 'Credit Card')
  await page.getByRole('radio', { name: 'Credit Card' }).click()
  await press(page, 'Select payment method')
  await see(page, 'This voucher is only for BCA Virtual Account')
  await press(page, 'Close')
  await see(page, 'Use promo code/voucher')
  await see(page, 'Rp 155.000')
  await press(page, 'Order now')
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay now' }).click()
  await see(page, 'Payment Successful')
  assert.deepEqual(
    newBookings().map(({ price }) => price.bill),
    [155_000],
  )
})

test('a voucher made by a business takes off what it promises, once', async () => {
  const page = await openApp({ as: 'bima' })
  await openProfile(page)
  await press(page, /^Manage Business/i)
  await press(page, 'Promo')
  await press(page, /^Discount Voucher/)
  await see(page, 'NGOPI15')
  await press(page, 'Create Discount Voucher')
  await type(page, 'Voucher Name', 'Teh Sore')

  // The code is checked while it is typed.
  await page.getByPlaceholder('Voucher Code').pressSequentially('HALO25')
  await see(page, 'This voucher code is already in use')
  await type(page, 'Voucher Code', 'TEH20')
  await seesNot(page, 'This voucher code is already in use')
  const checks = await requests('promotion/coupon/validate', 2)
  assert.deepEqual(
    checks.map(({ body }) => body.coupon_code),
    ['HALO25', 'TEH20'],
  )

  await type(page, 'Voucher Quota', '1')
  // First a fixed amount with a minimum purchase, then a percentage without one.
  await type(page, 'Fixed Cut', '5000')
  const minimum = page.getByRole('switch', { name: 'Activate minimum purchase?' })
  await minimum.click()
  await type(page, 'Min. Purchase', '100000')
  await minimum.click()
  await page.getByRole('radio', { name: 'Percentage' }).click()
  await page.getByRole('button', { name: 'Create Voucher', disabled: true }).waitFor()
  await type(page, 'Percentage', '20')
  await type(page, 'Max. Discount', '30000')
  await press(page, 'Date')
  await press(page, 'Select')
  await page.getByRole('switch', { name: 'Activate a specific payment type?' }).click()
  await press(page, /^Select payment type/i)
  await page.getByRole('radio', { name: 'BCA' }).click()
  await press(page, 'Select')
  await page.getByRole('switch', { name: 'Promotion Status' }).click()
  await press(page, 'Create Voucher')
  await see(page, 'Voucher Was Created Successfully')
  await press(page, 'Okay')
  await see(page, 'TEH20')
  const [sent] = await requests('promotion/coupon/add', 1)
  const { from_date, ...body } = sent!.body
  assert.match(from_date, /^\d{4}-\d\d-\d\dT[\d:.]+Z$/)
  assert.deepEqual(body, {
    name: 'Teh Sore',
    coupon_code: 'TEH20',
    uses_limit: 1,
    discount_type: 'Percent',
    discount_amount: '20',
    payment_method: 'bca_va',
    to_date: '',
    status: 'Active',
    maximum_discount: 30_000,
  })

  const traveller = await openApp({ as: 'ayu', keepsData: true, path: experience(402) })
  await chooseTicket(traveller)
  await see(traveller, 'Rp 215.000')
  await press(traveller, 'Use promo code/voucher')
  await press(traveller, /^Teh Sore/)
  await press(traveller, 'Use promo')
  await see(traveller, 'Rp 185.000')
  // 20% of the price would be more than the maximum discount.
  await see(traveller, '-Rp 30.000')
  await press(traveller, 'Select payment method')
  await press(traveller, 'Bank Transfer')
  await traveller.getByRole('radio', { name: 'BCA' }).click()
  await press(traveller, 'Select payment method')
  await press(traveller, 'Order now')
  await traveller.frameLocator('iframe').getByRole('button', { name: 'I have transferred' }).click()
  await see(traveller, 'Payment Successful')
  const [order] = newBookings()
  assert.deepEqual([order!.price.bill, order!.price.coupon], [185_000, 'TEH20'])
  assert.equal(isOffered(findCode('TEH20')!), false)
})

test('a voucher is changed where it was refused, and its terms are what was saved', async () => {
  const page = await openApp({ as: 'bima' })
  await tab(page, 'Profile').waitFor()
  await device(page, 'go', name.DISCOUNT_VOUCHER_LIST)
  await press(page, /^Settings Coffee season/)
  await press(page, 'Change')
  // Another code is checked while it is typed; the voucher's own code is not.
  await type(page, 'Voucher Code', 'KOPI15')
  await requests('promotion/coupon/validate', 1)
  await type(page, 'Voucher Code', 'NGOPI15')
  await page.getByRole('radio', { name: 'Fixed cut' }).click()
  await type(page, 'Fixed cut', '35000')
  await page.getByRole('checkbox', { name: 'Over' }).click()
  await answer({ path: 'promotion/coupon/edit', code: 400, message: 'Not at this hour' })
  await press(page, 'Save')
  await see(page, 'Not at this hour')
  await press(page, 'Close')
  await press(page, 'Save')
  await see(page, 'Change Discount Successful')
  await press(page, 'Okay')
  await see(page, 'Rp 35.000')
  const [, saved] = await requests('promotion/coupon/edit', 2)
  assert.deepEqual([saved!.body.discount_type, saved!.body.to_date], ['Fixed', ''])
  await press(page, /^See more Coffee season/i)
  await see(page, 'Fixed Cut : Rp 35.000')
  const checks = await requests('promotion/coupon/validate')
  assert.deepEqual(
    checks.map(({ body }) => body.coupon_code),
    ['KOPI15'],
  )
})
