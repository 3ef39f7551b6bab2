import assert from 'node:assert/strict'
import { phoneTest, requests } from './phone.ts'

phoneTest('from the first start over the sign-in to a restart', { isUsed: false }, async (phone) => {
  for (const title of [/^Brighten/, /^Personalized/, /^Discover, Book/]) {
    await phone.see(title)
    await phone.press('Next')
  }
  await phone.see('How are you?')
  await phone.press('Skip')
  await phone.press('Enable Location')
  await phone.press('Close')
  await phone.see('Popular Experience')

  // This also tests a sheet, whose animations run in the second engine, and the keyboard's events of a form.
  await phone.press('Profile')
  await phone.press('Log In')
  await phone.see("Let's Start Your Adventure")
  await phone.type('Email, Mobile No Or Username', 'Ayu')
  await phone.type('Password', 'Kelvaro#2026')
  await phone.press('Log In')
  await phone.until('the sign-in', () => phone.device.secrets.has('user_id'))

  await phone.restart()
  await phone.see('How are you?')
  assert.match(phone.device.storage.get('slice:authentication')!, /"isLogin":true/)
  await requests('user/profile', 2)
})

phoneTest('who refuses the position signs in with Google or Apple', { isUsed: false }, async (phone) => {
  const { platform, answers } = phone.device
  answers.set('ExpoLocation.getForegroundPermissionsAsync', { status: 'undetermined', canAskAgain: true })
  answers.set('ExpoLocation.requestForegroundPermissionsAsync', { status: 'denied', canAskAgain: true })
  answers.set('RNGoogleSignin.signIn', { user: { id: '1' }, serverAuthCode: 'code' })
  answers.set('RNGoogleSignin.getTokens', { accessToken: 'of-google', idToken: 'id' })
  const fullName = { givenName: 'Rangga', familyName: 'Wijaya' }
  answers.set('ExpoAppleAuthentication.requestAsync', {
    ...{ user: '2', identityToken: 'of-apple', authorizationCode: 'code', fullName },
  })
  answers.set('ExpoAppleAuthentication.getCredentialStateAsync', 1)

  for (let i = 0; i < 3; i++) await phone.press('Next')
  await phone.press('Skip')
  await phone.press('Enable Location')
  await phone.press('Close')
  const signIn = async (button: string) => {
    await phone.press('Profile')
    await phone.press('Log In')
    await phone.press(button)
    await phone.until('the sign-in', () => phone.device.secrets.has('user_id'))
  }
  await signIn('Sign in with Google')
  if (platform === 'ios') {
    await phone.dispatch({ type: 'AUTH_LOGOUT' })
    await phone.until('the sign-out', () => !phone.device.secrets.has('user_id'))
    await phone.press('Close')
    await signIn('Sign in with Apple')
  }
  assert.deepEqual(await requests('home/location'), [])
  const sent = (await requests('social-login')).map(({ body }) => body)
  assert.deepEqual(sent, [
    { token: 'of-google', provider: 'google', os: platform, name: '' },
    ...(platform === 'ios'
      ? [{ token: 'of-apple', provider: 'apple', os: 'ios', name: 'Rangga Wijaya' }]
      : []),
  ])
})
