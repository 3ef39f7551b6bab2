import { type Lang, say, type Words } from './format.ts'

/** A text for people, mostly in both languages. */
type Said = string | Words
type Errors = { code: string | number; message: Said }[]

const spoken = (text: Said, lang: Lang) => (typeof text === 'string' ? text : say(lang, text))

/** What a handler throws to refuse. */
export class Refusal extends Error {
  readonly status: number
  readonly code: number
  readonly text: Said
  readonly errors: Errors
  constructor(status: number, code: number, text: Said, errors: Errors = []) {
    super(spoken(text, 'en'))
    this.status = status
    this.code = code
    this.text = text
    this.errors = errors
  }

  /** The response, in the language of the request. */
  reply(lang: Lang) {
    const message = spoken(this.text, lang)
    const errors = this.errors.map((each) => ({ ...each, message: spoken(each.message, lang) }))
    return { code: this.code, status_code: this.status, message, error: { message, errors } }
  }
}

/** Refuses with the text that people read, and the fields that it is about. */
export function refuse(text: Said, errors: Errors = []): never {
  throw new Refusal(400, 400, text, errors)
}

/** Refuses because of one field; the same text stands for the field and for the whole request. */
export const refuseField = (code: string, message: Words) => refuse(message, [{ code, message }])

/** A text from a request, trimmed. A missing one counts as empty; a number or a list is refused. */
export function textOf(value: unknown) {
  const text = value ?? ''
  return typeof text === 'string' ? text.trim() : refuse('This must be a text')
}
