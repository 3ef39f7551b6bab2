import { type Context, Hono } from 'hono'
import { type Endpoint, endpoints } from '../src/api/endpoints.ts'
import type { Account } from './accounts.ts'
import { plannedAnswer, record, written } from './control.ts'
import type { Lang } from './format.ts'
import { Refusal } from './refusal.ts'
import { accountOf, findSession, type Session } from './sessions.ts'
import { catchUp } from './world.ts'

export interface Ask<B = any> {
  /** The body of a POST, JSON or form, or the query of a GET. */
  data: B
  session: Session
  /** The signed-in account. Only endpoints for members can rely on it: guests have none. */
  user: Account
  lang: Lang
  /** This server's own address, for links to it. */
  origin: string
  /** Makes the full address of a stored file from its key. */
  address(key: string): string
}

type Access = 'open' | 'guest' | 'member'
interface Route {
  method: string
  access: Access
  answer(ask: Ask): unknown
}
const routes = new Map<string, Route>()

/**
 * Registers an endpoint's answer. "open" needs no session, "guest" needs one, "member" also an account. Some
 * endpoints share an address under two names: one answer serves both.
 */
export function on<B = any>(name: Endpoint, access: Access, answer: (ask: Ask<B>) => unknown) {
  const [path, method = 'POST'] = endpoints[name].split(' ').reverse() as [string, string?]
  if (routes.has(`/${path}`)) throw new Error(`${path} has an answer already`)
  routes.set(`/${path}`, { method, access, answer })
}

const langOf = ({ req }: Context): Lang => (req.header('lang') === 'id' ? 'id' : 'en')

async function readBody(context: Context) {
  const type = context.req.header('content-type') ?? ''
  if (type.startsWith('multipart/form-data')) return context.req.parseBody({ all: true })
  const text = await context.req.text()
  if (!text) return {}
  try {
    const body = JSON.parse(text)
    if (body && typeof body === 'object') return body
  } catch {}
  throw new Refusal(400, 400, 'The body is not JSON')
}

async function answer(context: Context) {
  const route = routes.get(context.req.path)
  if (!route) throw new Refusal(404, 404, `No such endpoint: ${context.req.path}`)
  if (context.req.method !== route.method) throw new Refusal(405, 405, `Use ${route.method}`)
  const data = route.method === 'GET' ? context.req.query() : await readBody(context)
  const session = route.access === 'open' ? ({} as Session) : findSession(context.req.header('vodovuvodo'))
  const user = accountOf(session)
  if (route.access === 'member' && !user)
    throw new Refusal(401, 401, ['Please log in first', 'Silakan masuk dulu'])
  const lang = langOf(context)
  const { origin } = new URL(context.req.url)
  const address = (key: string) => `${origin}/api/s3/get_file?file_key=${key}`
  catchUp()
  const answer = (await route.answer({ data, session, user: user!, lang, origin, address })) ?? {}
  return context.json({ code: 200, message: 'OK', data: answer })
}

export const api = new Hono()

api.use(async (context, next) => {
  await record(context)
  const planned = await plannedAnswer(context.req.path)
  if (planned) return planned
  await next()
  context.res = await written(context.res)
})
api.all('*', answer)
api.onError((error, context) => {
  const refusal = error instanceof Refusal ? error : new Refusal(500, 500, String(error))
  if (refusal.status === 500) console.error(error)
  return context.json(refusal.reply(langOf(context)), refusal.status as 400)
})
