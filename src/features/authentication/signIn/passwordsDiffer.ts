import { translator } from '@/i18n'

interface Passwords {
  password: string
  confirm_password: string
}

/** Tells so under both fields if the two are not the same. */
export function passwordsDiffer(
  { password, confirm_password }: Passwords,
  tell: (messages: Passwords) => void,
) {
  const differ = password !== confirm_password
  const message = translator.t('password_not_match')
  if (differ) tell({ password: message, confirm_password: message })
  return differ
}
