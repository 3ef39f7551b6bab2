import { type Context, Hono } from 'hono'
import { resetWorld, seeded } from './world.ts'

/** What a test has told the server to answer instead of its own answer. */
export interface PlannedAnswer {
  /** The end of the address that gets this answer; without it, any address does. */
  path?: string
  code?: number
  message?: string
  errors?: { code: string | number; message: string }[]
  /** Milliseconds to wait before the answer. With a delay alone, the server's own answer follows. */
  delay?: number
  /** Holds the answer back until `letGo` is called. */
  isHeld?: boolean
  /** Answers with a gateway's error page instead of JSON. */
  silent?: boolean
  times?: number
}

interface Logged {
  method: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
  body: unknown
}

const state = seeded(() => ({
  log: [] as Logged[],
  plannedAnswers: [] as PlannedAnswer[],
  held: [] as (() => void)[],
  isLoose: false,
}))

export async function record({ req }: Context) {
  const isJson = /^(application\/json|text\/plain)/.test(req.header('content-type') ?? '')
  const text = isJson ? await req.raw.clone().text() : ''
  let body: unknown = text || undefined
  try {
    if (text) body = JSON.parse(text)
  } catch {}
  state.log.push({ method: req.method, path: req.path, query: req.query(), headers: req.header(), body })
}

export async function plannedAnswer(path: string): Promise<Response | undefined> {
  const planned = state.plannedAnswers.find((each) => path.endsWith(each.path ?? ''))
  if (!planned) return
  planned.times = (planned.times ?? 1) - 1
  if (planned.times <= 0) state.plannedAnswers.splice(state.plannedAnswers.indexOf(planned), 1)
  if (planned.delay) await new Promise((done) => setTimeout(done, planned.delay))
  if (planned.isHeld) await new Promise<void>((done) => state.held.push(done))
  if (planned.silent) return new Response('<html>Bad gateway</html>', { status: 502 })
  const { code, message = 'Ordered by a test', errors = [] } = planned
  if (code === undefined) return
  return Response.json(
    { code, message, error: { message, errors } },
    { status: code >= 400 && code < 600 ? code : 400 },
  )
}

/** Sends the answers that were held back, and holds no more. */
export function letGo() {
  for (const planned of state.plannedAnswers) planned.isHeld = false
  for (const go of state.held.splice(0)) go()
}

/** Whether the server writes numbers and flags as texts, texts of digits as numbers, and leaves out what is empty. */
export function writeLoosely(isLoose: boolean) {
  state.isLoose = isLoose
}

function loose(_: string, value: unknown) {
  if (value === '') return undefined
  if (typeof value === 'number' || typeof value === 'boolean') return String(value)
  if (typeof value === 'string' && /^[1-9]\d{0,14}$/.test(value)) return Number(value)
  if (typeof value !== 'object' || !value || Object.keys(value).length) return value
  return Array.isArray(value) ? undefined : []
}

export const written = async (answer: Response) =>
  state.isLoose ? new Response(JSON.stringify(await answer.json(), loose), answer) : answer

/** For tests and for trying things out: the request log, planned answers, and a fresh world. */
export const control = new Hono()
  .get('/log', (context) => context.json(state.log))
  .post('/order', async (context) => {
    state.plannedAnswers.push(...[await context.req.json()].flat())
    return context.json({})
  })
  .post('/reset', (context) => {
    resetWorld()
    return context.json({})
  })
