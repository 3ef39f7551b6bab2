import type { UserProfile } from '../src/features/profile/records.ts'
import { rupiah } from './format.ts'
import { balanceOf } from './ledger.ts'
import { seeded } from './world.ts'

export interface Account extends UserProfile {
  password: string
  /** "Inactive" until the phone number is verified, "Deleted" until support reactivates the account. */
  status: 'Active' | 'Inactive' | 'Deleted'
  invited_by?: string
  /** The provider and its token, by which a sign-in with Google or Apple finds this account. */
  identity?: string
}

/** Signs in to every seeded account. */
export const seedPassword = 'Kelvaro#2026'

const seed: [username: string, name: string, phone: string, more?: Partial<Account>][] = [
  ['ayu', 'Ayu Lestari', '6281234567801', { language: 'en' }],
  ['bima', 'Bima Pratama', '6281234567802', { is_bussiness_account: 1 }],
  ['citra', 'Citra Maharani Kusumawardhani', '6281234567803', { language: 'en' }],
  ['dewa', 'Dewa Putu Ardana', '6281234567804', { status: 'Deleted' }],
  ['eka', 'Eka Saputra', '6281234567805', { avatar: '', email: '', is_email_verified: false }],
]

/** A complete account: `fields` replace the default values. */
export function newAccount(
  fields: Partial<Account> & Pick<Account, 'user_id' | 'username' | 'name'>,
): Account {
  const referral_code = `${fields.username.toUpperCase()}${fields.user_id}`
  return {
    avatar: '',
    phone_number: '',
    email: `${fields.username}@example.com`,
    instagram: '',
    facebook: '',
    language: 'id',
    send_content_notif: 1,
    send_live_moment_notif: 1,
    is_bussiness_account: 0,
    get total_balance() {
      return balanceOf(this.user_id)
    },
    get total_balance_format() {
      return rupiah(this.total_balance)
    },
    is_connect_google: false,
    is_email_verified: true,
    referral_code,
    share_link: `https://kelvaro.example/invite?entity=referral_code&entity_id=${referral_code}`,
    password: seedPassword,
    status: 'Active',
    ...fields,
  }
}

export const accounts = seeded(() => ({
  list: seed.map(([username, name, phone_number, more], i) =>
    newAccount({ user_id: i + 1, username, name, phone_number, avatar: `people/${username}.webp`, ...more }),
  ),
}))

/** By user name, e-mail address or phone number, as people type them. */
export const findAccount = (login = '') => {
  const typed = login.trim().toLowerCase()
  const digits = typed.replace(/^(\+|0|62)+/, '')
  return accounts.list.find(
    (each) =>
      each.username === typed || (typed && each.email === typed) || each.phone_number === `62${digits}`,
  )
}
