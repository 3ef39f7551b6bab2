import { useState } from 'react'
import type { Reply } from '../../api/reply'
import { translator } from '../../i18n'
import { getErrorMessage } from '../../utilities/messages'
import { getRefData, useRefInput } from '../../widgets'

/** The fields of a form of this feature: their values on submitting, and the messages that stand under them. */
export function useFields<Key extends string>() {
  const [fields, ref] = useRefInput()
  const [errors, setErrors] = useState<Partial<Record<Key, string[]>>>({})
  const clear = () => setErrors({})
  const show = (keys: Key[], messageOf: (key: Key) => string[] | undefined) =>
    setErrors(Object.fromEntries(keys.map((key) => [key, messageOf(key)])) as typeof errors)

  return {
    /** What every field has in common. Touching any of them clears all messages. */
    field: (refKey: Key) =>
      ({ refKey, ref, loginRegister: true, errorProps: errors[refKey], onFocus: clear }) as const,
    /** Hands over the form when every field passes its rules; else the first that fails takes the focus. */
    collect(use: (form: Record<Key, string>) => void) {
      clear()
      getRefData<Record<Key, string>>(fields, use)
    },
    /** Each field says what the server says of it; the first one also says what concerns none of them. */
    refuse({ error }: Reply, ...keys: Key[]) {
      const isSaid = keys.some((key) => getErrorMessage(error?.errors, key))
      const rest = isSaid || !error?.message ? undefined : [error.message]
      show(keys, (key) => getErrorMessage(error?.errors, key) ?? (key === keys[0] ? rest : undefined))
    },
    /** Every field says the same. */
    tell: (message: string | undefined, ...keys: Key[]) =>
      show(keys, () => (message ? [message] : undefined)),
  }
}

export const passwordsDiffer = () => translator.t('password_not_match')
