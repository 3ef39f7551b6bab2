import { join } from 'node:path'
import { Hono } from 'hono'
import { cors } from 'hono/cors'
import './authentication.ts'
import './booking/agenda.ts'
import './booking/broadcasting.ts'
import './balance.ts'
import './booking/merchant.ts'
import './booking/review.ts'
import './business/banks.ts'
import './business/choices.ts'
import './business/experiences.ts'
import './business/holidays.ts'
import './business/profile.ts'
import './business/statistics.ts'
import './experience/catalogue.ts'
import './complaint/complaints.ts'
import './contribution/addPlace.ts'
import './contribution/addresses.ts'
import './contribution/own.ts'
import './contribution/reports.ts'
import './contribution/reviews.ts'
import './contribution/tips.ts'
import './core.ts'
import './destination/detail.ts'
import './destination/search.ts'
import './experience/detail.ts'
import './help.ts'
import './notifications.ts'
import './profile.ts'
import './promotion/merchant.ts'
import './promotion/vouchers.ts'
import './experience/reviews.ts'
import './experience/search.ts'
import './experience/slots.ts'
import './destination/suitcase.ts'
import './wishlist.ts'
import { api } from './api.ts'
import { calendar } from './booking/calendar.ts'
import { paymentPage } from './booking/paymentPage.ts'
import { curation } from './business/curation.ts'
import { consent } from './business/google.ts'
import { control } from './control.ts'
import { pages } from './pages.ts'
import { readInside } from './serve.ts'
import { uploadedFile } from './uploads.ts'
import { catchUp } from './world.ts'

catchUp()

const types: Record<string, string> = {
  webp: 'image/webp',
  png: 'image/png',
  jpg: 'image/jpeg',
  mp4: 'video/mp4',
  pdf: 'application/pdf',
}

/** Sends a stored file, to requests with or without the session header. */
async function storedFile(key: string) {
  const uploaded = uploadedFile(key)
  if (uploaded) {
    // A saved file keeps its name, whose ending says which program opens it.
    const name = `inline; filename*=UTF-8''${encodeURIComponent(uploaded.name)}`
    return new Response(uploaded, { headers: { 'content-type': uploaded.type, 'content-disposition': name } })
  }
  const bytes = await readInside(join(import.meta.dirname, 'files'), key)
  if (!bytes) return Response.json({ code: 404, error: { message: 'No such file' } }, { status: 404 })
  return new Response(bytes, {
    headers: { 'content-type': types[key.split('.').pop() ?? ''] ?? 'application/octet-stream' },
  })
}

/** The stand-in for the API server: it answers the endpoints that the app uses, and keeps what it is sent. */
export const server = new Hono()
  .use(
    cors({
      origin: '*',
      allowHeaders: ['vodovuvodo', 'lang', 'content-type', 'accept', 'cache-control', 'pragma', 'expires'],
      maxAge: 600,
    }),
  )
  .route('/sandbox', control)
  .route('/sandbox', curation)
  .get('/api/s3/get_file', (context) => storedFile(context.req.query('file_key') ?? ''))
  .route('/api/calendar', calendar)
  .route('/', consent)
  .route('/api/midtrans', paymentPage)
  .route('/api/pages', pages)
  .route('/', api)
