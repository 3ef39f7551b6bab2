import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { codeFor } from '../sandbox/authentication.ts'
import {
  answerWith,
  closeBanner,
  device,
  letGo,
  openApp,
  openProfile,
  press,
  requests,
  see,
  seesNot,
  tab,
  type,
} from './app.ts'

const password = 'Kelvaro#2026'

async function toLogin(page: Page) {
  await tab(page, 'Profile').click()
  await press(page, 'Log In')
  await see(page, "Let's Start Your Adventure")
}

async function logIn(page: Page, username = 'ayu', secret = password) {
  await type(page, 'Email, Mobile No Or Username', username)
  await type(page, 'Password', secret)
  await press(page, 'Log In')
}

async function signIn(page: Page, ...as: string[]) {
  await toLogin(page)
  await logIn(page, ...as)
}

const typeCode = async (page: Page, code: string) => {
  await page.getByRole('textbox').first().click()
  // A refused code stays in its boxes until it is deleted.
  await page.keyboard.press('Backspace')
  await page.keyboard.type(code, { delay: 30 })
  await press(page, 'Next')
}

test('the first start leads through the introduction and the mood to the home, only once', async () => {
  const page = await openApp({ isUsed: false })
  for (const title of [
    'Brighten up your day',
    'Personalized your activities',
    'Discover, Book, Experience',
  ]) {
    await see(page, title)
    await press(page, 'Next')
  }
  await press(page, 'Skip')
  await press(page, 'Reject')
  await closeBanner(page)
  await tab(page, 'Home').waitFor()
  await page.reload()
  await tab(page, 'Home').or(page.getByText('Skip')).first().waitFor()
  assert.equal(await page.getByText('Brighten up your day').count(), 0)
})

test('a registration with an invitation ends signed in, with its voucher', async () => {
  const page = await openApp()
  await tab(page, 'Profile').click()
  await press(page, 'Register')
  await type(page, 'Name', 'Rangga Wijaya')
  await type(page, 'Username', 'AYU')
  await type(page, 'Password', 'short')
  await type(page, 'Confirm Password', 'Rahasia#123')
  await type(page, 'Invitation Code (Optional)', 'BIMA2')
  await press(page, 'Register')
  await see(page, 'Password must be longer than nine characters')
  await type(page, 'Password', 'Rahasia#123')
  await press(page, 'Register')
  await see(page, 'This username is already taken')
  await type(page, 'Username', 'Rangga')
  const tried = (await requests('registration/create')).length
  await answerWith({ path: 'registration/create', isHeld: true })
  await press(page, 'Register')
  await requests('registration/create', tried + 1)
  await page.getByRole('button', { name: 'Register', includeHidden: true }).last().dispatchEvent('click')
  await page.getByLabel('Confirm Password').press('Enter')
  await page.getByLabel('Invitation Code').press('Enter')
  letGo()

  await type(page, 'Enter phone number', '81299988877')
  await press(page, 'Next')
  await see(page, '+6281299988877')
  await typeCode(page, codeFor('6281299988877'))
  await see(page, 'Registration Successful')
  await press(page, 'Continue')
  await see(page, 'Rp 50.000')
  const [created, ...again] = (await requests('registration/create')).slice(tried)
  assert.equal(created!.body.username, 'rangga')
  assert.deepEqual(again, [])
})

test('a refused sign-in says why; an accepted one outlives a restart and ends with the sign-out', async () => {
  const page = await openApp()
  await signIn(page, 'ayu', 'wrong')
  await see(page, 'The password is not correct')
  await type(page, 'Password', password)
  await press(page, 'Log In')
  await seesNot(page, "Let's Start Your Adventure")
  await page.waitForFunction(() => (window as any).device.push.tags.phoneNumber === '6281234567801')
  await page.reload()
  await tab(page, 'Home').waitFor()
  assert.equal((await requests('user/profile', 2)).length, 2)

  await page.context().setOffline(true)
  await device(page, 'dispatch', { type: 'AUTH_LOGOUT' })
  await see(page, 'Connection Failed')
  await page.context().setOffline(false)
  await press(page, 'Try Again')
  await seesNot(page, 'Sorry ...')
  // The banner's screen could not be loaded without a network either.
  await press(page, 'Try Again')
  await closeBanner(page)
  await tab(page, 'Profile').click()
  await see(page, 'you must first log in')
  assert.equal(await page.evaluate(() => localStorage.getItem('secure.user_id')), null)
})

test('who starts with an expired session on a slow network stays signed in', async () => {
  const expired = { path: 'user/profile', code: 100 }
  // The server handles the first requests late: their token has been renewed by then, and is invalid.
  const slow = [
    { path: 'token/refresh', delay: 300 },
    { delay: 1500, times: 12 },
  ]
  const page = await openApp({ as: 'ayu', answers: [expired, ...slow] })
  await requests('token/refresh', 1)
  await openProfile(page)
  await see(page, 'Move to business account')
  await see(page, 'Ayu Lestari')
  assert.equal((await requests('token/refresh')).length, 1)
})

test('closed in the middle of a sign-in, the app starts as a guest, and the server knows nobody either', async () => {
  const page = await openApp()
  // The server signs the user in, but its answer never arrives.
  await page.route('**/user/login', async (route) => void (await route.fetch()))
  await signIn(page)
  await requests('user/login', 1)
  await page.reload()
  await requests('user/logout', 1)
  await tab(page, 'Profile').click()
  await see(page, 'you must first log in')
})

test('a forgotten password: a wrong code, another one, and in with the new password', async () => {
  const page = await openApp()
  await toLogin(page)
  await type(page, 'Password', 'Lama#Sekali9')
  await press(page, 'Forget Password?')
  await type(page, 'Enter phone number', '81234567801')
  await press(page, 'Next')
  await see(page, '+6281234567801')
  const first = codeFor('6281234567801')
  await typeCode(page, first === '1111' ? '2222' : '1111')
  await see(page, 'The OTP code is not correct')
  await page.clock.install()
  await page.clock.runFor(61_000)
  await press(page, 'Resend OTP')
  await requests('generate_otp', 2)
  await typeCode(page, first)
  await see(page, 'The OTP code is not correct')
  assert.equal(await page.getByRole('textbox').last().inputValue(), first.at(-1))
  await typeCode(page, codeFor('6281234567801'))
  await see(page, 'Create your new password')
  await type(page, 'Password', 'Baru#Sekali9')
  await type(page, 'Confirm New Password', 'Baru#Sekali9')
  await press(page, 'Log In')
  await see(page, 'New Password Reset Successful')
  await press(page, 'Log In')
  await logIn(page, 'ayu', 'Baru#Sekali9')
  await seesNot(page, "Let's Start Your Adventure")
})

test('a new phone number needs a code from the old one and one from the new', async () => {
  const page = await openApp({ as: 'ayu' })
  await requests('user/profile', 1)
  const start = { phone_number: '6281234567801', from: 'changeNumber', is_live: '1' }
  await device(page, 'dispatch', { type: 'AUTH_OTP_GET', payload: start })
  await see(page, '+6281234567801')
  await typeCode(page, codeFor('6281234567801'))
  await type(page, 'Enter phone number', '81311122233')
  await press(page, 'Next')
  await see(page, '+6281311122233')
  // The first box has the focus already.
  await page.keyboard.type(codeFor('6281311122233'), { delay: 30 })
  await press(page, 'Next')
  await see(page, 'Change Phone Number Successfully')
  const [checked] = (await requests('verify_otp')).slice(-1)
  assert.equal(checked!.body.old_phone_number, '6281234567801')
})

test('a suspended account asks support to come back, and comes back by its link', async () => {
  const page = await openApp()
  await signIn(page, 'dewa')
  await see(page, 'Your account is no longer active')
  await press(page, 'Contact Kelvaro CS')
  await type(page, 'Email', 'dewa@example.com')
  await type(page, 'Write reason for account reactivation', 'I travel again')
  await press(page, 'Send')
  await press(page, 'Back to Home')
  await tab(page, 'Home').waitFor()
  await device(page, 'openLink', 'https://kelvaro.example/?entity=reactivate_user&entity_id=4')
  await see(page, 'your account has been reactivated')
  await press(page, 'Log In')
  await logIn(page, 'dewa')
  await seesNot(page, "Let's Start Your Adventure")
})

test('a guest who taps a message about a thing of a member signs in on the way, and finds it', async () => {
  const page = await openApp()
  await device(page, 'push.open', { entity: 'detail_broadcast', entity_id: 1 })
  await see(page, 'Please log in first')
  await press(page, 'Log In')
  await logIn(page)
  await see(page, 'High tide in the morning')
})
