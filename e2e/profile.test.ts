import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { mailedCode } from '../sandbox/profile.ts'
import {
  answerWith,
  closeBanner,
  device,
  letGo,
  openApp,
  press,
  requests,
  see,
  seesNot,
  tab,
  type,
} from './app.ts'

/** Opens an entry of the profile's menu. */
async function open(page: Page, entry: RegExp, profile = 'Profile') {
  await tab(page, profile).click()
  await page.getByRole('button', { name: entry }).click()
}

const sendCode = async (page: Page, code: string) => {
  await see(page, 'Verification code has been sent!')
  await page.getByRole('textbox').first().fill(code)
  await press(page, 'Verification')
}

test('a new e-mail address is saved once its code is correct, with everything else', async () => {
  const page = await openApp({ as: 'ayu' })
  await open(page, /^Personal Information/)
  await type(page, 'Username', 'BIMA')
  await type(page, 'Email', 'lestari@example.com')
  await type(page, 'Instagram', '@ayu.pergi')
  await press(page, 'Save')
  await see(page, 'lestari@example.com')
  const code = mailedCode('lestari@example.com')
  await sendCode(page, code === '1111' ? '2222' : '1111')
  await see(page, 'The OTP code is not correct')
  assert.equal((await requests('profile/update')).length, 0)
  await page.clock.install()
  await page.clock.runFor(61_000)
  await press(page, 'Resend OTP')
  await requests('email-verification', 2)
  await sendCode(page, mailedCode('lestari@example.com'))

  await see(page, 'This username is already taken')
  await press(page, 'OK')
  await type(page, 'Username', 'lestari')
  await press(page, 'Save')
  await sendCode(page, mailedCode('lestari@example.com'))
  await see(page, 'Successfully Change Profile')
  await press(page, 'Continue Browsing')
  await see(page, 'Account Settings')
  await see(page, /^lestari$/)
  assert.deepEqual((await requests('profile/update')).at(-1)!.body, {
    name: 'Ayu Lestari',
    username: 'lestari',
    phone_number: '6281234567801',
    email: 'lestari@example.com',
    instagram: '@ayu.pergi',
    facebook: '',
  })
  assert.equal((await device(page, 'push.tags')).phoneNumber, '6281234567801')
})

test('another language changes every text, also those of the server, and goes back when it is refused', async () => {
  const page = await openApp({ as: 'ayu' })
  await open(page, /^Language/)
  await page.getByRole('radio', { name: 'Indonesia' }).click()
  await page.getByRole('heading', { name: 'Bahasa' }).waitFor()
  await page.goBack()
  await see(page, 'Pengaturan Akun')
  await tab(page, 'Beranda').click()
  await see(page, 'Kuliner')
  await page.reload()
  await tab(page, 'Beranda').waitFor()
  await open(page, /^Bahasa/, 'Profil')
  await answerWith({ path: 'profile/update', code: 500, message: 'Belum bisa' })
  await page.getByRole('radio', { name: /^English/ }).click()
  await see(page, 'Belum bisa')
  await page.keyboard.press('Escape')
  await page.getByRole('radio', { name: 'Indonesia', checked: true }).waitFor()
})

test('a profile that comes late is not saved as an empty one', async () => {
  const late = { path: 'api/user/profile', isHeld: true, times: 3 }
  const page = await openApp({ as: 'ayu', answers: [late] })
  await open(page, /^Personal Information/)
  await page.getByRole('heading', { name: 'Personal Info' }).waitFor()
  letGo()
  await type(page, 'Name', 'Ayu Baru')
  await press(page, 'Save')
  await see(page, 'Successfully Change Profile')
  const [sent] = await requests('profile/update')
  assert.partialDeepStrictEqual(sent!.body, { name: 'Ayu Baru', email: 'ayu@example.com' })
})

test('another picture is uploaded as soon as it is picked, and leaves what is typed', async () => {
  const page = await openApp({ as: 'ayu' })
  await open(page, /^Personal Information/)
  await type(page, 'Instagram', '@ayu.pergi')
  await type(page, 'Facebook', 'ayu.pergi')
  await press(page, 'Change Profile Picture')
  const chooser = page.waitForEvent('filechooser')
  const shown = page.waitForResponse(/file_key=uploads/)
  await press(page, 'Choose from your gallery collection')
  await (await chooser).setFiles('sandbox/files/people/nina.webp')
  await see(page, 'Successfully Change Profile')
  assert.equal((await shown).status(), 200)
  await page.keyboard.press('Escape')
  await seesNot(page, 'Successfully Change Profile')
  await press(page, 'Save')
  await see(page, 'Successfully Change Profile')
  await page.keyboard.press('Escape')
  await see(page, 'Account Settings')
  const [saved] = await requests('profile/update')
  assert.partialDeepStrictEqual(saved!.body, { instagram: '@ayu.pergi', facebook: 'ayu.pergi' })
})

test('a password changes with the present one; a deleted account ends signed out', async () => {
  const page = await openApp({ as: 'eka' })
  await open(page, /^Security/)
  await type(page, 'Current Password', 'Kelvaro#2025')
  await type(page, 'New Password', 'Baru#Sekali9')
  await type(page, 'Confirm New Password', 'Baru#Sekali8')
  await press(page, 'Save')
  await see(page, 'Password not match')
  await type(page, 'Confirm New Password', 'Baru#Sekali9')
  await press(page, 'Save')
  await see(page, 'The current password is not correct')
  await type(page, 'Current Password', 'Kelvaro#2026')
  await press(page, 'Save')
  await press(page, 'Continue Searching')

  await press(page, 'Delete Account')
  await see(page, 'Your account will not be recoverable')
  await press(page, 'Confirm')
  await see(page, 'Account deleted successfully')
  // A restart signs the user out, too, as closing the sheet does.
  await page.reload()
  await closeBanner(page)
  await tab(page, 'Profile').click()
  await see(page, 'you must first log in')
})
