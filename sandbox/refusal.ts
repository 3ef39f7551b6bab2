type Errors = { code: string | number; message: string }[]

/** What a handler throws to refuse. */
export class Refusal extends Error {
  readonly status: number
  readonly code: number
  readonly errors: Errors
  constructor(status: number, code: number, message: string, errors: Errors = []) {
    super(message)
    this.status = status
    this.code = code
    this.errors = errors
  }
}

/** Refuses with the text that people read, and the fields that it is about. */
export function refuse(message: string, errors: Errors = []): never {
  throw new Refusal(400, 400, message, errors)
}

/** A text that was sent, without blanks around it; nothing counts as an empty one, anything else is refused. */
export function textOf(value: unknown) {
  const text = value ?? ''
  return typeof text === 'string' ? text.trim() : refuse('This must be a text')
}
