import type { AlertButton } from 'react-native'
import { translator } from '@/i18n'
import { alert } from '@/platform/alert'

interface ServerError {
  /** If a form is refused, the name of the field. */
  code: string | number
  message?: string
}

/** The message for one field of a refused form, as the list that fields show. */
export function getErrorMessage(errors: readonly ServerError[] | null | undefined, code: string | number) {
  const message = errors?.find((error) => String(error.code) === String(code))?.message
  return message ? [message] : undefined
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return { payload: { errors: [{ message: text }] } }
  }
}

/** The messages of a failed action, given as it is or as JSON; any other text is a message itself. */
export function getMessageError(source: unknown, separator: string): string
export function getMessageError(source: unknown): string | string[]
export function getMessageError(source: unknown, separator?: string) {
  const failure = (typeof source === 'string' ? parsed(source) : source) as
    | { payload?: { errors?: Partial<ServerError>[] } }
    | null
    | undefined
  const errors = failure?.payload?.errors
  const messages = Array.isArray(errors) ? errors.flatMap(({ message }) => message || []) : []
  if (!messages.length) return translator.t('somethingWrong')
  return separator === undefined ? messages : messages.join(separator)
}

export function showMessageError(source: unknown, buttons: AlertButton[] = [], separator = ', ') {
  const isNotice = !buttons.length
  alert(
    translator.t('oops'),
    getMessageError(source, separator),
    isNotice ? [{ text: translator.t('close_panel') }] : buttons,
    { cancelable: isNotice },
  )
}
