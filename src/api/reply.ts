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

/** Any response of the API server; `isAccepted` tells which of the two it is. */
export type Reply<D = any> = Accepted<D> | Refusal

/** The fields that come with each page of a list. */
export interface Page {
  page: number
  /** 0 when there is no further page. */
  next_page: number
  total: number
}

/** Whether the server has done what was asked. Only then may the app show it as done. */
export const isAccepted = <D>(reply: Reply<D> | undefined): reply is Accepted<D> =>
  reply?.code === 200 && !reply.error

/** The server may send an empty record or list for "no error". */
const isError = (error: unknown) => !!error && (typeof error !== 'object' || Object.keys(error).length > 0)

/** Some refusals have their error inside `data`: moves it to where all others have it. */
export function unwrapped(reply: Reply<{ error?: Refusal['error'] } | undefined>): Reply {
  const inner = reply.data?.error
  if (isError(inner)) return { ...reply, data: undefined, error: inner }
  return isError(reply.error) ? reply : { ...reply, error: undefined }
}

/** The same request may succeed later. */
const refusedUnread: number[] = [
  netCode.CODE_TOKEN_EXPIRED,
  netCode.CODE_TOKEN_INVALID,
  netCode.CODE_UNAUTHENTICATED,
  netCode.HTTP_ERR_TIMEOUT,
  netCode.HTTP_ERR_TOO_MANY_REQUEST,
]

/** Whether the server has decided about the request, and would refuse the same one again. */
export const isFinal = ({ code }: Refusal) => code < 500 && !refusedUnread.includes(code)

/** Whether the server may still have done what was asked: it broke down, or doesn't name an error. */
export const mayHaveArrived = ({ code, error }: Refusal) =>
  !(code < 500) || (!error && !refusedUnread.includes(code))

/** The code of the first error that a refusal names. */
export const firstError = ({ error }: Reply) => error?.errors?.[0]?.code
export const hasError = ({ error }: Reply, name: string) => !!error?.errors?.some(({ code }) => code === name)

/**
 * The type of a value in a response. A list names that of its items; fields that aren't named are texts. "As sent"
 * is for responses whose type isn't known.
 */
export type Shape =
  'text' | 'number' | 'flag' | 'as sent' | [Shape, 'optional'?] | { [field: string]: Shape | undefined }

/**
 * Gives the values of a response their types, so that no screen has to check them. The server may leave out
 * an empty list or send null for it, and it sends some numbers and flags as texts, and some texts as numbers.
 */
export function read(value: any, shape: Shape = 'as sent'): any {
  const [item, isOptional] = Array.isArray(shape) ? shape : []
  if (value === null || value === undefined) return item && !isOptional ? [] : undefined
  if (shape === 'flag') return !!value && value !== '0' && value !== 'false'
  // A code such as "014" is no number.
  if (shape === 'number')
    return value === '' || /^0\d/.test(value) || Number.isNaN(Number(value)) ? value : Number(value)
  if (typeof value === 'number' && shape === 'text') return String(value)
  if (typeof value !== 'object') return value
  const fields = typeof shape === 'object' && !Array.isArray(shape) ? shape : undefined
  // An empty record may come as an empty list.
  if (Array.isArray(value) && (value.length || !fields))
    return value.filter((each) => each !== null).map((each) => read(each, item))
  const all = Object.keys({ ...fields, ...value }).map((field) => [
    field,
    read(value[field], fields && (fields[field] ?? 'text')),
  ])
  return Object.fromEntries(all.filter(([, inner]) => inner !== undefined))
}
