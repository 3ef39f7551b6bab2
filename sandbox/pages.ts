import { Hono } from 'hono'
import type { Ask } from './api.ts'
import { type Lang, say } from './format.ts'
import { experiences, faq, type Page, privacy, terms } from './seed/pages.ts'

const all: Record<string, Page> = { terms, privacy, faq, experiences }

const style = `
  body { margin: 0; padding: 20px; font: 15px/1.6 Poppins, sans-serif; color: #333 }
  h2, summary { font-size: 16px; font-weight: 600; margin: 24px 0 4px }
  h2:first-of-type { margin-top: 0 }
  summary { margin: 0; padding: 14px 0; cursor: pointer }
  details { border-bottom: 1px solid #e5e5e5 }
  p { margin: 0 0 12px }`

/** A frame cannot look into the page, so the page itself tells the browser's app how high it is. */
const tellHeight = `addEventListener('load', () => {
  if (parent !== window) parent.postMessage({ webview: 'message', data: String(document.body.scrollHeight) }, '*')
})`

function html({ title, parts, isFolded }: Page, lang: Lang) {
  const body = parts.map(([heading, text]) =>
    isFolded
      ? `<details><summary>${say(lang, heading)}</summary><p>${say(lang, text)}</p></details>`
      : `<h2>${say(lang, heading)}</h2><p>${say(lang, text)}</p>`,
  )
  return `<!doctype html><html lang="${lang}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${say(lang, title)}</title>
<style>${style}</style>${body.join('\n')}<script>${tellHeight}</script></html>`
}

/** The pages that the app shows in a web view, in both languages. */
export const pages = new Hono().get('/:name/:lang', (context) => {
  const { name, lang } = context.req.param()
  const page = all[name]
  return page ? context.html(html(page, lang === 'id' ? 'id' : 'en')) : context.notFound()
})

export const addressOf = ({ address }: Ask, name: 'terms' | 'privacy' | 'faq', lang: Lang) =>
  new URL(`/api/pages/${name}/${lang}`, address('')).href
