import { upload } from '@/platform/upload'
import { AppConfig } from './AppConfig'
import answers from './answers.json'
import { type Endpoint, endpoints } from './endpoints'
import { type Accepted, isAccepted, type Refusal, read, type Shape, unwrapped } from './reply'

export type Headers = Record<string, string | number>

/** For requests that send files: they report their progress, and `signal` can cancel them. */
export interface Transfer {
  /** Gets the part of the films that has been compressed for sending, 0 to 1. Each try begins with 0. */
  onPrepared?(part: number): void
  /** Gets the part that has been sent, 0 to 1. */
  onProgress?(part: number): void
  signal?: AbortSignal
}

interface RequestOptions extends Transfer {
  headers?: Headers
  /** `FormData` is sent as it is, with its files; any other object as JSON. */
  body?: object
  query?: Record<string, unknown>
}

/** A request ends in one of three ways: accepted, refused by the server, or without a usable answer. */
type Outcome<D = any> =
  | { kind: 'done'; reply: Accepted<D> }
  | { kind: 'fail'; reply: Refusal }
  | { kind: 'error'; exception: Error }

const shapes = answers as object as Partial<Record<Endpoint, Shape>>

const hasRows = (page: object) => Object.values(page).some((rows) => Array.isArray(rows) && rows.length)

/**
 * Milliseconds to wait for a response, for an upload to end, and for the response to files. Systems count what they
 * have taken as sent: on a slow line, much of it may still wait on the phone.
 */
const timeouts = { answer: 30_000, upload: 300_000, uploaded: 120_000 }

export async function doRequest<D>(
  name: Endpoint,
  { headers, body, query, onProgress, signal }: RequestOptions = {},
): Promise<Outcome<D>> {
  const [path, method] = endpoints[name].split(' ').reverse() as [string, string?]
  const sent = new globalThis.Headers({ 'Content-Type': 'application/json' })
  for (const [header, value] of Object.entries(headers ?? {})) sent.set(header, String(value))
  const isForm = body instanceof FormData
  // For a form the system sets this header: it chooses the boundary between the form's parts.
  if (isForm) sent.delete('Content-Type')

  const url = `${AppConfig.API_HOST}/${path}${toQuery(query)}`
  const tooLate = new AbortController()
  const giveUpIn = (time: number) => setTimeout(() => tooLate.abort(), time)
  let timer = giveUpIn(isForm ? timeouts.upload : timeouts.answer)
  function onSent(part: number) {
    if (part === 1) {
      clearTimeout(timer)
      timer = giveUpIn(onProgress ? timeouts.uploaded : timeouts.answer)
    }
    onProgress?.(part)
  }
  const settings = {
    headers: sent,
    signal: signal ? AbortSignal.any([tooLate.signal, signal]) : tooLate.signal,
  }

  try {
    const response = isForm
      ? await upload(url, { ...settings, body }, onSent)
      : await fetch(url, { ...settings, method: method ?? 'POST', body: body && JSON.stringify(body) })
    const reply = unwrapped(
      read(await response.json(), {
        code: 'number',
        status_code: 'number',
        data: shapes[name] ?? 'as sent',
      }) ?? {},
    )
    // A page without rows is the last one, even if it names a next one. Else its list would ask for ever.
    if (reply.data?.next_page && !hasRows(reply.data)) reply.data.next_page = 0
    return response.ok && isAccepted<D>(reply) ? { kind: 'done', reply } : { kind: 'fail', reply }
  } catch {
    // The system's message is not for users: without one, the error panel shows its own text.
    return { kind: 'error', exception: new Error('') }
  } finally {
    clearTimeout(timer)
  }
}

function toQuery(query: RequestOptions['query']) {
  const given = Object.entries(query ?? {}).filter(([, value]) => value !== undefined && value !== null)
  return given.length ? `?${new URLSearchParams(given.map(([key, value]) => [key, String(value)]))}` : ''
}
