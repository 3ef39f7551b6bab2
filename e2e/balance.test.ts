import assert from 'node:assert/strict'
import { test } from 'node:test'
import dayjs from 'dayjs'
import type { Page } from 'playwright-core'
import { findAccount } from '../sandbox/accounts.ts'
import { codeFor } from '../sandbox/authentication.ts'
import { rupiah } from '../sandbox/format.ts'
import { entriesOf } from '../sandbox/ledger.ts'
import { name } from '../src/navigation/name.ts'
import {
  answerWith,
  device,
  letGo,
  openApp,
  openProfile,
  press,
  requests,
  see,
  seesNot,
  type,
} from './app.ts'

const bima = () => findAccount('bima')!
const openHistory = async (page: Page) => {
  await openProfile(page)
  // A tap on the word "Balance" opens the history, too, not only one on the amount.
  await page.getByText('Balance', { exact: true }).click()
  await see(page, 'Transaction History')
}

async function enterCode(page: Page) {
  await see(page, 'OTP code sent!')
  const code = codeFor(bima().phone_number)
  await page.getByLabel(/1\/4/).click()
  // A refused code stays in its boxes until it is deleted.
  await page.keyboard.press('Backspace')
  await page.keyboard.type(code, { delay: 30 })
}

async function askForMoney(page: Page, amount: string) {
  await press(page, 'Withdraw Balance')
  await press(page, /Bima Pratama/)
  await type(page, 'Enter Nominal', amount)
  await press(page, 'Continue')
  await enterCode(page)
}

test('money is withdrawn once, however often the button is pressed, and the history adds up', async () => {
  const page = await openApp({ as: 'bima' })
  const before = bima().total_balance
  await openHistory(page)
  await press(page, 'Withdraw Balance')
  await press(page, /Bima Pratama/)
  await type(page, 'Enter Nominal', '9.999')
  await page.getByRole('button', { name: 'Continue', disabled: true }).waitFor()
  await type(page, 'Enter Nominal', String(before + 1))
  await press(page, 'Continue')
  await see(page, /^Your balance is low/)
  await press(page, 'OK')
  await type(page, 'Enter Nominal', '150000')
  await see(page, 'Rp 155.000')
  await press(page, 'Continue')
  await page.getByLabel(/1\/4/).click()
  await page.keyboard.type('0000', { delay: 30 })
  await press(page, 'Next')
  await see(page, 'The OTP code is not correct')
  await press(page, 'OK')
  await enterCode(page)
  await answerWith({ path: 'balance/withdraw', isHeld: true })
  await page.getByRole('button', { name: 'Next' }).dblclick()
  letGo()
  await see(page, 'Withdrawal In Process')
  await see(page, 'Rp 5.000')
  await see(page, 'Rp 150.000')
  const sent = await requests('balance/withdraw', 1)
  assert.deepEqual(
    sent.map(({ body }) => body),
    [{ account_id: 1, amount: '150000', withdrawal_fee: '5000' }],
  )
  assert.equal(bima().total_balance, before - 155_000)

  await press(page, 'Close')
  await see(page, rupiah(before - 155_000))
  await see(page, '- Rp 150.000')
  await device(page, 'go', name.MANAGE_BUSINESS)
  await see(page, rupiah(before - 155_000))
  const sum = entriesOf(2).reduce((total, { amount, hasFailed }) => total + (hasFailed ? 0 : amount), 0)
  assert.equal(sum, before - 155_000)
})

test('a withdrawal whose answer is lost is not sent again: the history tells that it has left', async () => {
  const page = await openApp({ as: 'bima' })
  const before = bima().total_balance
  await openHistory(page)
  await page.route('**/balance/withdraw', async (route) => {
    await route.fetch()
    await route.abort()
  })
  await askForMoney(page, '20000')
  await press(page, 'Next')
  await see(page, /^What you sent may have arrived/)
  // The rows of the last visit must not pass for the present ones: somebody could withdraw again.
  await answerWith({ path: 'balance/list', code: 400, message: 'Not now' })
  await press(page, 'Transaction History')
  await see(page, 'Not now')
  await press(page, 'Close')
  await press(page, 'Try Again')
  await see(page, '- Rp 20.000')
  await see(page, rupiah(before - 25_000))
  const [fee, withdrawn] = entriesOf(2)
  assert.deepEqual(
    [
      (await requests('balance/withdraw')).length,
      fee!.amount,
      withdrawn!.amount,
      withdrawn!.to!.account_name,
    ],
    [1, -5000, -20_000, 'Bima Pratama'],
  )
})

test('without a known fee a withdrawal goes on, and names none', async () => {
  const page = await openApp({ as: 'bima' })
  await openHistory(page)
  await answerWith({ path: 'config', code: 400, message: 'Not now' })
  await press(page, 'Withdraw Balance')
  await press(page, /Bima Pratama/)
  await see(page, 'Not now')
  await press(page, 'Close')
  await type(page, 'Enter Nominal', '20000')
  await press(page, 'Continue')
  await enterCode(page)
  await press(page, 'Next')
  await see(page, 'Withdrawal In Process')
  const [sent] = await requests('balance/withdraw', 1)
  assert.deepEqual(sent!.body, { account_id: 1, amount: '20000' })
})

test('a bank that does not take the money is told of, and nothing has left', async () => {
  const page = await openApp({ as: 'bima' })
  const before = bima().total_balance
  await openHistory(page)
  await answerWith({
    path: 'balance/withdraw',
    code: 400,
    errors: [{ code: 'withdrawal_failed', message: 'The bank says no' }],
  })
  await askForMoney(page, '20000')
  await press(page, 'Next')
  await see(page, 'Withdrawal Failed')
  await see(page, 'Rp 20.000')
  await seesNot(page, 'Ordered by a test')
  assert.equal(bima().total_balance, before)
  await press(page, 'Back to Home')
  await see(page, rupiah(before))
})

test('a bank account that is added on the way can be withdrawn to at once', async () => {
  const page = await openApp({ as: 'bima' })
  await openHistory(page)
  await press(page, 'Withdraw Balance')
  await press(page, /^Add new account/)
  await type(page, 'Account Owner Name', 'Bima Tabungan')
  await press(page, 'Choose bank name')
  await page.getByRole('radio', { name: 'Bank Jago' }).click()
  await press(page, 'Select')
  await type(page, 'Account number', '1370012345')
  await press(page, 'Continue')
  await press(page, /Bima Tabungan/)
  await see(page, 'Bank Jago • 1370012345')
})

test('the days before are read and downloaded', async () => {
  const page = await openApp({ as: 'bima' })
  await openHistory(page)
  const last = dayjs().subtract(1, 'month')
  const choose = async (at: number, day: dayjs.Dayjs) => {
    await page
      .getByRole('button', { name: /^\d{4}-\d\d-\d\d$|^Choose date$/i })
      .nth(at)
      .click()
    await page.getByTestId('date-field').fill(day.format('YYYY-MM-DD'))
    await press(page, 'Select')
  }
  // The first day can be at most a month before the last one, so the last one is moved first.
  await choose(1, dayjs().startOf('month'))
  await choose(0, last.startOf('month').add(1, 'day'))
  await choose(1, last.endOf('month'))
  const from = last.startOf('month').add(1, 'day').format('YYYY-MM-DD')
  const to = last.endOf('month').format('YYYY-MM-DD')
  const shown = entriesOf(2).filter(({ created }) => {
    const day = dayjs(created).format('YYYY-MM-DD')
    return day >= from && day <= to
  })
  assert.ok(shown.length)
  for (const { created } of shown) await see(page, dayjs(created).format('D MMM YYYY, HH:mm'))
  await press(page, 'Download Transaction History')
  const [file] = await Promise.all([page.waitForEvent('popup'), press(page, 'Pdf')])
  assert.match(file.url(), /get_file/)
  const [sent] = await requests('balance/download', 1)
  assert.deepEqual(sent!.body, { from_date: from, to_date: to, file_type: 'pdf' })

  const earned = shown.find(({ booking_id }) => booking_id)!
  await page.getByText(dayjs(earned.created).format('D MMM YYYY, HH:mm')).click()
  await see(page, /^Income of/i)
  const booking = (await page.getByText(/^KLV-/).last().textContent())!
  // A push message opens another entry above this one.
  await device(page, 'push.open', { entity: 'detail_balance', entity_id: 1 })
  await see(page, 'Withdrawal Successful')
  await press(page, 'Back')
  await see(page, booking)
})
