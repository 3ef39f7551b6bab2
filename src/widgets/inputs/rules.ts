import type { KeyboardTypeOptions } from 'react-native'
import { type TextKey, translator } from '@/i18n'

/** What a field demands of its text. */
export interface FieldRules {
  required?: boolean
  /** The text is cut to this many characters. */
  maxLength?: number
  lowercase?: boolean
  /** "password" asks for a strong one. */
  roles?: string
  /** The sign-in form takes whatever password was typed. */
  loginPage?: boolean
  /** Allows only a mobile number without its country code. */
  phonepad?: boolean
  /** Allows only what can be a person's name. */
  alphabet?: boolean
  keyboardType?: KeyboardTypeOptions
}

const mailbox = /^[\w!#$%&'*+/=?^`{|}~-]+(\.[\w!#$%&'*+/=?^`{|}~-]+)*$/
const domain = /^([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z\d]([a-z\d-]*[a-z\d])?$/i

export function isEmail(text: string) {
  const at = text.lastIndexOf('@')
  return at > 0 && mailbox.test(text.slice(0, at)) && domain.test(text.slice(at + 1))
}

const strong = [/^.{9}/s, /[a-z]/, /[A-Z]/, /\d/, /[!#$%^&*()\-_+=[\]{}?;:'"<>/,.~|`@]/]
const isStrong = (text: string) => strong.every((part) => part.test(text))

const nameRules: [RegExp, TextKey][] = [
  [/[\d\\`@!#$%&()*+/:;<=>?[\]^_{|}~]/, 'nameCanContainAlphabet'],
  [/^ /, 'nameMustStartAlphabet'],
  [/ $/, 'nameMustEndAlphabet'],
  [/ {2}/, 'nameCannotMuchSpace'],
]

/** The text as the field keeps it. */
export function tidy(text: string, { maxLength, lowercase }: FieldRules) {
  // By characters, so that no emoji is cut in half.
  const cut =
    maxLength !== undefined && text.length > maxLength ? [...text].slice(0, maxLength).join('') : text
  return lowercase ? cut.toLowerCase() : cut
}

/** The messages that show while the user types. */
export const typingErrors = (text: string, { required }: FieldRules) =>
  required && !text ? [translator.t('required')] : []

/** The messages that show once the user is done with the field. */
export function finalErrors(
  text: string,
  { keyboardType, phonepad, roles, loginPage, alphabet }: FieldRules,
) {
  const isTyped = text !== ''
  const isLong = text.length >= 8 && text.length <= 12
  const errors = [
    isTyped && keyboardType === 'email-address' && !isEmail(text) && 'emailnotvalid',
    isTyped && phonepad && !/^\+?8[1-9][\d\s]+$/.test(text) && 'phoneNumberValidation',
    isTyped && keyboardType === 'phone-pad' && !isLong && 'phonelengthvalidation',
    roles === 'password' && !loginPage && !isStrong(text) && 'passwordlengthvalidation',
    alphabet && nameRules.find(([forbidden]) => forbidden.test(text))?.[1],
  ] as const
  return errors.filter((key) => !!key).map((key) => translator.t(key))
}
