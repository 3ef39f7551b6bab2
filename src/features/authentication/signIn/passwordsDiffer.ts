import { translator } from '@/i18n'

interface Passwords {
  password: string
  confirm_password: string
}

/** Puts a message under both fields if the passwords differ. */
export function passwordsDiffer(
  { password, confirm_password }: Passwords,
  tell: (messages: Passwords) => void,
) {
  const differ = password !== confirm_password
  const message = translator.t('password_not_match')
  if (differ) tell({ password: message, confirm_password: message })
  return differ
}
