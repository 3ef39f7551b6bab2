import { netCode } from './netCode'

interface Envelope {
  code: number
  message?: string
  status_code?: number
}

export interface Accepted<D = any> extends Envelope {
  data?: D
  meta?: { next_page?: number; [field: string]: unknown }
  error?: undefined
}

export interface Refusal extends Envelope {
  error?: { message?: string; errors?: { code: string | number; message: string }[] }
  data?: undefined
}

/** What the API server wraps its answers in; `isAccepted` tells which of the two it is. */
export type Reply<D = any> = Accepted<D> | Refusal

/** What a list that comes in pages says of itself. */
export interface Page {
  page: number
  /** 0 when there is no further page. */
  next_page: number
  total: number
}

/** Nothing is shown as done, closed or counted before this says yes. */
export const isAccepted = <D>(reply: Reply<D> | undefined): reply is Accepted<D> =>
  reply?.code === 200 && !reply.error

/** Some answers carry their refusal inside their data. */
export const unwrapped = (reply: Reply<{ error?: Refusal['error'] } | undefined>): Reply =>
  reply.data?.error ? { ...reply, data: undefined, error: reply.data.error } : reply

/** These say nothing about what was asked for, which may have been done before. */
const unheard: number[] = [
  netCode.CODE_TOKEN_EXPIRED,
  netCode.CODE_TOKEN_INVALID,
  netCode.CODE_UNAUTHENTICATED,
  netCode.HTTP_ERR_TIMEOUT,
  netCode.HTTP_ERR_TOO_MANY_REQUEST,
]

/** A server that breaks down while it works may have done it. */
export const isOutcome = ({ code }: Refusal) => code < 500 && !unheard.includes(code)

/** What was sent may have been done, though no answer says so: only an answer with an error is a refusal. */
export const mayHaveArrived = ({ code, error }: Refusal) =>
  !(code < 500) || (!error && !unheard.includes(code))

/** The code of the first error that a refusal names. */
export const firstError = ({ error }: Reply) => error?.errors?.[0]?.code
export const hasError = ({ error }: Reply, name: string) => !!error?.errors?.some(({ code }) => code === name)

/** How a part of an answer is read: a list by its items, a record by its fields. What is not named is a text. */
export type Shape = 'text' | 'number' | 'flag' | [Shape, 'optional'?] | { [field: string]: Shape | undefined }

/**
 * The server writes null for what is missing, or leaves it out, and numbers and flags come as texts by turns. From here on
 * a list is there even when it is empty, and the rest is what its type says, so that nothing behind has to ask.
 */
export function read(value: any, shape: Shape = 'text'): any {
  const [item, isOptional] = Array.isArray(shape) ? shape : []
  if (value === null || value === undefined) return item && !isOptional ? [] : undefined
  if (shape === 'flag') return !!value && value !== '0' && value !== 'false'
  if (shape === 'number') return value === '' || Number.isNaN(Number(value)) ? value : Number(value)
  if (typeof value !== 'object') return value
  const fields = typeof shape === 'object' && !Array.isArray(shape) ? shape : undefined
  // An empty record may come as an empty list.
  if (Array.isArray(value) && (value.length || !fields))
    return value.filter((each) => each !== null).map((each) => read(each, item))
  const all = Object.keys({ ...fields, ...value }).map((field) => [
    field,
    read(value[field], fields?.[field]),
  ])
  return Object.fromEntries(all.filter(([, inner]) => inner !== undefined))
}
