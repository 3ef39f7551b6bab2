import { brotliCompressSync, constants } from 'node:zlib'
import { storageOf } from '../../e2e/world.ts'
import { listen } from '../../sandbox/serve.ts'
import { open } from './phone.mjs'

/** Compresses nearly as well as the best quality and ten times as fast: its time counts as loading time. */
const params = { [constants.BROTLI_PARAM_QUALITY]: 9 }

/** A proxy that compresses the texts, scripts and fonts of a server, as a real server does itself. */
const packed = (address) =>
  listen(async (request) => {
    const { pathname, search } = new URL(request.url)
    const { method, headers } = request
    const body = method === 'GET' ? undefined : await request.arrayBuffer()
    const answer = await fetch(address + pathname + search, { method, headers, body })
    const bytes = Buffer.from(await answer.arrayBuffer())
    const type = answer.headers.get('content-type') ?? ''
    const isPacked = /text|json|font/.test(type)
    return new Response(isPacked ? brotliCompressSync(bytes, { params }) : bytes, {
      status: answer.status,
      headers: { 'content-type': type, ...(isPacked && { 'content-encoding': 'br' }) },
    })
  })

/** Seconds at 400 kbit/s until the home shows its first card, and until a tap has opened the experience. */
export async function slowNetwork(browser, address) {
  const { address: front, close } = await packed(address)
  const page = await open(browser, front, { records: storageOf({}), slowness: 1, kilobits: 400 })
  const start = Date.now()
  const card = page.getByRole('button', { name: /Rp/ }).first()
  await card.waitFor({ timeout: 120_000 })
  const first = Date.now()
  await card.click()
  await page.getByText('What to do').waitFor({ timeout: 120_000 })
  const opened = Date.now()
  await page.context().close()
  close()
  return { card: (first - start) / 1000, experience: (opened - start) / 1000 }
}
