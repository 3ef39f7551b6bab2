import { join } from 'node:path'
import { Hono } from 'hono'
import type { Ask } from './api.ts'
import { type Lang, say } from './format.ts'
import { experiences, faq, type Page, privacy, terms } from './seed/pages.ts'
import { readInside } from './serve.ts'

const all: Record<string, Page> = { terms, privacy, faq, experiences }

const fonts: Record<string, string> = { 400: 'Poppins_400Regular.ttf', 600: 'Poppins_600SemiBold.ttf' }
/** The app's own font: a web view does not have it. */
export const fontFaces = Object.keys(fonts)
  .map(
    (weight) =>
      `@font-face { font-family: Poppins; font-weight: ${weight}; src: url(/api/pages/font/${weight}) }`,
  )
  .join('\n')

const style = `${fontFaces}
  body { margin: 0; padding: 20px; font: 14px/1.6 Poppins, sans-serif; color: #333 }
  h2, summary { font-size: 16px; font-weight: 600; margin: 24px 0 4px }
  h2:first-of-type { margin-top: 0 }
  summary { display: flex; align-items: center; gap: 12px; margin: 0; padding: 14px 0; font-size: 14px; cursor: pointer }
  summary::-webkit-details-marker { display: none }
  summary::after { content: ''; flex: none; width: 7px; height: 7px; margin: -4px 4px 0 auto; border: solid #333; border-width: 0 1.5px 1.5px 0; rotate: 45deg }
  [open] > summary::after { margin-top: 4px; rotate: 225deg }
  details { border-bottom: 1px solid #e5e5e5 }
  p { margin: 0 0 12px }`

/** In a browser the app shows the page in a frame, which it can't measure: the page sends its height. */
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
export const pages = new Hono()
  .get('/font/:weight', async (context) => {
    const folder = join(import.meta.dirname, '../src/asset/fonts')
    const bytes = await readInside(folder, fonts[context.req.param('weight')] ?? '')
    return bytes ? context.body(bytes, 200, { 'content-type': 'font/ttf' }) : context.notFound()
  })
  .get('/:name/:lang', (context) => {
    const { name, lang } = context.req.param()
    const page = all[name]
    return page ? context.html(html(page, lang === 'id' ? 'id' : 'en')) : context.notFound()
  })

export const addressOf = ({ address }: Ask, name: 'terms' | 'privacy' | 'faq', lang: Lang) =>
  new URL(`/api/pages/${name}/${lang}`, address('')).href
