import { upload } from '@/platform/upload'
import { AppConfig } from './AppConfig'
import answers from './answers.json'
import { type Endpoint, endpoints } from './endpoints'
import { type Accepted, isAccepted, type Refusal, read, type Shape, unwrapped } from './reply'

export type Headers = Record<string, string | number>

/** Whoever sends files may watch them go, or give up. */
export interface Transfer {
  /** Gets the part of the films that has been made smaller before they are sent, 0 to 1. With 0 each try begins anew. */
  onPrepared?(part: number): void
  /** Gets the part that has been sent, 0 to 1. */
  onProgress?(part: number): void
  signal?: AbortSignal
}

interface RequestOptions extends Transfer {
  headers?: Headers
  /** A record becomes JSON; a form keeps its files. */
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

/** How long an answer may take, and before it all that is sent: films need minutes on a phone's connection. */
const patience = { answer: 30_000, upload: 300_000 }

export async function doRequest<D>(
  name: Endpoint,
  { headers, body, query, onProgress, signal }: RequestOptions = {},
): Promise<Outcome<D>> {
  const [path, method] = endpoints[name].split(' ').reverse() as [string, string?]
  const sent = new globalThis.Headers({ 'Content-Type': 'application/json' })
  for (const [header, value] of Object.entries(headers ?? {})) sent.set(header, String(value))
  const isForm = body instanceof FormData
  // Only the sender of a form knows the boundary between its parts.
  if (isForm) sent.delete('Content-Type')

  const url = `${AppConfig.API_HOST}/${path}${toQuery(query)}`
  const tooLate = new AbortController()
  const giveUpIn = (time: number) => setTimeout(() => tooLate.abort(), time)
  let timer = giveUpIn(isForm ? patience.upload : patience.answer)
  function onSent(part: number) {
    if (part === 1) {
      clearTimeout(timer)
      timer = giveUpIn(patience.answer)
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
      read(await response.json(), { code: 'number', status_code: 'number', data: shapes[name] }) ?? {},
    )
    // A page without rows is the last one, whatever it names: else its list would ask for ever.
    if (reply.data?.next_page && !hasRows(reply.data)) reply.data.next_page = 0
    return response.ok && isAccepted<D>(reply) ? { kind: 'done', reply } : { kind: 'fail', reply }
  } catch {
    // What a system says of a broken connection is no text for people; without one the panel uses its own.
    return { kind: 'error', exception: new Error('') }
  } finally {
    clearTimeout(timer)
  }
}

function toQuery(query: RequestOptions['query']) {
  const given = Object.entries(query ?? {}).filter(([, value]) => value !== undefined && value !== null)
  return given.length ? `?${new URLSearchParams(given.map(([key, value]) => [key, String(value)]))}` : ''
}
