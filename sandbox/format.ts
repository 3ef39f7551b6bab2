import dayjs, { type ConfigType } from 'dayjs'
import 'dayjs/locale/id.js'

export type Lang = 'en' | 'id'
/** A text in English and in Indonesian. */
export type Words = readonly [en: string, id: string]

export const say = (lang: Lang, [en, id]: Words) => (lang === 'id' ? id : en)
/** Joins the lines into which the source code breaks long texts. */
export const joinedLines = ([en, id]: Words): Words => [en.replace(/\s+/g, ' '), id.replace(/\s+/g, ' ')]
/** A text that somebody has typed, the same in both languages. An unchanged one keeps its translation. */
export const typedText = (text = '', before?: Words): Words =>
  before?.includes(text) ? before : [text, text]

export const rupiah = (amount: number) => `Rp ${amount.toLocaleString('id-ID')}`
export const dateText = (date: ConfigType, lang: Lang, form = 'D MMMM YYYY') =>
  dayjs(date).locale(lang).format(form)

/** One page of a list, counted from 1, with what the app needs to ask for the next. */
export function pageOf<T>(all: T[], ask: { page?: number | string; limit?: number | string }) {
  const page = Number(ask.page) || 1
  const limit = Number(ask.limit) || 20
  const end = page * limit
  return {
    items: all.slice(end - limit, end),
    paging: { page, next_page: end < all.length ? page + 1 : 0, total: all.length },
  }
}

/** A number from 0 to 1 that depends only on the seed, so that every run has the same data. */
export function seededRandom(seed: number) {
  const value = Math.sin(seed) * 10_000
  return value - Math.floor(value)
}

/** The list in an order that depends only on the seed. */
export const shuffled = <T>(list: readonly T[], seed: number) =>
  list
    .map((item, i) => ({ item, rank: seededRandom(seed + i) }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ item }) => item)
