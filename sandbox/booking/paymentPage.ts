import { Hono } from 'hono'
import { html, raw } from 'hono/html'
import { dateText, type Lang, rupiah, say, type Words } from '../format.ts'
import { fontFaces } from '../pages.ts'
import { catchUp } from '../world.ts'
import { bookings, cancel, numberOf, offerOf, receivePayment } from './bookings.ts'
import { slotText } from './checkout.ts'
import { infoOf, methodName, methods } from './methods.ts'
import type { Booking } from './types.ts'

/** The buttons of the page, with the `transaction_status` that each leads to. */
const outcomes = {
  pay: 'settlement',
  later: 'pending',
  refuse: 'failed',
} as const
type Outcome = keyof typeof outcomes

const words = {
  title: ['Payment', 'Pembayaran'],
  amount: ['Amount to pay', 'Jumlah yang harus dibayar'],
  before: ['Pay before', 'Bayar sebelum'],
  order: ['Order', 'Pesanan'],
  account: ['Transfer to this account', 'Transfer ke rekening ini'],
  bill: ['Bill to pay, company 70012', 'Tagihan yang dibayar, perusahaan 70012'],
  card: ['Card number', 'Nomor kartu'],
  expiry: ['Valid until', 'Berlaku hingga'],
  code: ['Security code', 'Kode keamanan'],
  transferred: ['I have transferred', 'Saya sudah transfer'],
  payNow: ['Pay now', 'Bayar sekarang'],
  later: ['Pay later', 'Bayar nanti'],
  refuse: ['Let the bank refuse', 'Biarkan bank menolak'],
  back: ['Back to Kelvaro', 'Kembali ke Kelvaro'],
  closed: ['This payment is closed', 'Pembayaran ini sudah ditutup'],
  settlement: ['Thank you, your payment has arrived', 'Terima kasih, pembayaranmu sudah diterima'],
  pending: ['We are waiting for your payment', 'Kami menunggu pembayaranmu'],
  failed: ['Your bank has refused the payment', 'Bank menolak pembayaranmu'],
  note: [
    'This page stands in for a payment service. No money moves.',
    'Halaman ini menggantikan layanan pembayaran. Tidak ada uang yang berpindah.',
  ],
} satisfies Record<string, Words>

const style = raw(`<style>${fontFaces}
  * { box-sizing: border-box }
  body { margin: 0; padding: 24px 20px 32px; color: #17324d; background: #f4f7fa; font: 15px/1.5 Poppins, sans-serif }
  main { max-width: 440px; margin: auto }
  h1 { margin: 0 0 16px; font-size: 20px; font-weight: 600 }
  section { margin-bottom: 16px; padding: 16px 20px; border-radius: 16px; background: #fff }
  small, label { display: block; color: #5d7186; font-size: 13px }
  strong { display: block; font-weight: 600; margin-bottom: 12px; overflow-wrap: anywhere }
  .sum { font-size: 28px; line-height: 1.3 }
  .number { font-size: 20px; letter-spacing: 1px }
  input { width: 100%; margin: 4px 0 12px; padding: 12px; border: 1px solid #c9d3da; border-radius: 8px; font: inherit }
  .pair { display: flex; gap: 12px }
  button, a { display: block; width: 100%; margin-top: 12px; padding: 14px; border: 1px solid #0a6fb3; border-radius: 24px;
    color: #0a6fb3; background: none; font: inherit; font-weight: 600; text-align: center; text-decoration: none; cursor: pointer }
  .main { color: #fff; background: #0a6fb3 }
  footer { margin-top: 24px; color: #5d7186; font-size: 13px; text-align: center }
</style>`)

/**
 * In a browser the app shows this page in a frame and can't read its address, so the page sends it. Each page
 * replaces the one before in the history, so that the browser's back button leads to the app.
 */
const script = raw(`<script>
  parent.postMessage({ webview: 'navigation', url: location.href }, '*')
  addEventListener('click', (event) => {
    const link = event.target.closest('a')
    if (!link) return
    event.preventDefault()
    location.replace(link.href)
  })
  let isSent
  addEventListener('submit', async (event) => {
    event.preventDefault()
    if (isSent) return
    isSent = true
    const body = new URLSearchParams(new FormData(event.target, event.submitter))
    location.replace((await fetch(event.target.action, { method: 'POST', body })).url)
  })
</script>`)

const page = (lang: Lang, content: unknown) => html`<!doctype html>
<html lang="${lang}">
<head>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${say(lang, words.title)}</title>${style}
</head>
<body><main><h1>${say(lang, words.title)}</h1>${content}<footer>${say(lang, words.note)}</footer></main>${script}</body>
</html>`

const linkBack = (lang: Lang) => html`<a href="/api/midtrans/finish">${say(lang, words.back)}</a>`

function instructions(booking: Booking, lang: Lang) {
  const info = infoOf(booking, { address: (key) => key })
  if (info) {
    const isBill = typeof info.va_number === 'object'
    return html`<section>
      <small>${info.bank}: ${say(lang, isBill ? words.bill : words.account)}</small>
      <strong class="number">${isBill ? (info.va_number as { bill_key: string }).bill_key : info.va_number}</strong>
    </section>`
  }
  if (methods[booking.payment_code]?.group !== 'credit_card') return ''
  return html`<section>
    <label>${say(lang, words.card)}<input inputmode="numeric" value="4811 1111 1111 1114"></label>
    <div class="pair">
      <label>${say(lang, words.expiry)}<input value="12/29"></label>
      <label>${say(lang, words.code)}<input inputmode="numeric" value="123"></label>
    </div>
  </section>`
}

function form(booking: Booking, lang: Lang) {
  const isTransfer = methods[booking.payment_code]?.group === 'bank_transfer'
  const button = (outcome: Outcome, text: Words, look = '') =>
    html`<button class="${look}" name="outcome" value="${outcome}">${say(lang, text)}</button>`
  return html`<form method="post" action="/api/midtrans/${lang}/pay">
    <input type="hidden" name="token" value="${booking.token}">
    <section>
      <small>${say(lang, words.amount)}</small>
      <strong class="sum">${rupiah(booking.price.bill)}</strong>
      <small>${say(lang, words.before)}</small>
      <strong>${dateText(booking.deadline, lang, 'dddd, D MMMM YYYY, HH:mm')}</strong>
      <small>${say(lang, words.order)} ${numberOf(booking)}, ${methodName(booking.payment_code, lang)}</small>
      <strong>${say(lang, offerOf(booking).name)}<br>${slotText(booking, lang)}</strong>
    </section>
    ${instructions(booking, lang)}
    ${button('pay', isTransfer ? words.transferred : words.payNow, 'main')}
    ${button('later', words.later)}
    ${button('refuse', words.refuse)}
    ${linkBack(lang)}
  </form>`
}

const findOpen = (token: unknown) => {
  catchUp()
  return bookings().find((each) => each.token === token && each.status === 'pending_payment')
}

const langOf = (text: string): Lang => (text === 'id' ? 'id' : 'en')
const isOutcome = (value: unknown): value is Outcome => Object.keys(outcomes).includes(String(value))

/** The stand-in for the payment service: the page for a booking, and those that follow its buttons. */
export const paymentPage = new Hono()
  .get('/finish', (context) => context.html(page('en', linkBack('en'))))
  .post('/:lang/pay', async (context) => {
    const lang = langOf(context.req.param('lang'))
    const { token, outcome } = await context.req.parseBody()
    const booking = findOpen(token)
    if (!booking || !isOutcome(outcome)) return context.redirect(`/api/midtrans/${lang}/done`, 303)
    if (outcome === 'pay') receivePayment(booking)
    if (outcome === 'refuse') cancel(booking)
    return context.redirect(
      `/api/midtrans/${lang}/done?order_id=${numberOf(booking)}&transaction_status=${outcomes[outcome]}`,
      303,
    )
  })
  .get('/:lang/done', (context) => {
    const lang = langOf(context.req.param('lang'))
    const status = context.req.query('transaction_status') as 'settlement' | 'pending' | 'failed'
    return context.html(
      page(lang, html`<strong>${say(lang, words[status] ?? words.closed)}</strong>${linkBack(lang)}`),
    )
  })
  .get('/:lang/', (context) => {
    const lang = langOf(context.req.param('lang'))
    const booking = findOpen(context.req.query('token'))
    return context.html(page(lang, booking ? form(booking, lang) : closed(lang)))
  })

const closed = (lang: Lang) => html`<strong>${say(lang, words.closed)}</strong>${linkBack(lang)}`
