import assert from 'node:assert/strict'
import { requests, road } from './phone.ts'

road('from the first start over the sign-in to a restart', { isUsed: false }, async (phone) => {
  for (const title of [/^Brighten/, /^Personalized/, /^Discover, Book/]) {
    await phone.see(title)
    await phone.press('Next')
  }
  await phone.see('How are you?')
  await phone.press('Skip')
  await phone.press('Enable Location')
  await phone.press('Close')
  await phone.see('Popular Experience')

  // The sheet runs in the second engine, and the form uses the keyboard's events.
  await phone.press('Profile')
  await phone.press('Log In')
  await phone.see("Let's Start Your Adventure")
  await phone.type('Email, Mobile No Or Username', 'ayu')
  await phone.type('Password', 'Kelvaro#2026')
  await phone.press('Log In')
  await phone.until('the sign-in', () => phone.device.secrets.has('user_id'))

  await phone.restart()
  await phone.see('How are you?')
  assert.match(phone.device.storage.get('slice:authentication')!, /"isLogin":true/)
  await requests('user/profile', 2)
})
