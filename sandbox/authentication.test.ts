import { accounts } from './accounts'
import { ask, install } from './caller'

beforeEach(install)

const password = 'Rahasia#123'
const sari = { name: 'Sari', username: 'sari', password, confirm_password: password }

test('a refusal and a new account speak the language of the request', async () => {
  await expect(ask('Login', { username: 'ayu', password }, 'id')).rejects.toThrow('Kata sandi salah')
  await expect(ask('Login', { username: 'ayu', password }, 'en')).rejects.toThrow(
    'The password is not correct',
  )
  await ask('Register', sari, 'en')
  expect(accounts.list.at(-1)).toMatchObject({ username: 'sari', language: 'en' })
})

test.each([{ username: {} }, { username: 7 }, { password: ['a'] }, { username: null }])(
  'a sign-in with %j is refused',
  async (wrong) => {
    await expect(ask('Login', { username: 'ayu', password, ...wrong })).rejects.toThrow(/not|must/)
  },
)
