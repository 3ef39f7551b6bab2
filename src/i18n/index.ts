import dayjs from 'dayjs'
import { useSyncExternalStore } from 'react'
import { setPageLanguage } from '@/platform/page'
import en from './en'
import type id from './id'

export type Language = 'en' | 'id'
/** No table holds these: the text made from the key is right in both languages. */
type GuessedKey = 'edit_collection' | 'offline' | 'minimumvalusis' | 'label_choos_date' | 'install'

export type TextKey = keyof typeof en | keyof typeof id | GuessedKey

/** What is counted in English has two forms. Indonesian needs one, that of its table. */
const counted = {
  adult: ['adult', 'adults'],
  child: ['child', 'children'],
  contribution: ['contribution', 'contributions'],
  day2: ['day', 'days'],
  guest: ['guest', 'guests'],
  label_hour: ['hr', 'hrs'],
  registed_participant: ['registered participant', 'registered participants'],
  search_result: ['search result', 'search results'],
  ticket_issued: ['ticket issued', 'tickets issued'],
} as const satisfies { [Key in keyof typeof en]?: readonly [one: string, more: string] }

type Table = { readonly [key: string]: string }

const tables: { en: Table; id?: Table } = { en }

/** The text of a key in the current language, else in English; an empty text is a text. */
export function textOf(key: string): string | undefined {
  const table = [tables[translator.locale], tables.en].find((each) => each && Object.hasOwn(each, key))
  return table?.[key]
}

/** A key that no table holds gives a text guessed from it. */
function lookUp(key = '') {
  const text = textOf(key)
  if (text !== undefined) return text
  return key.replaceAll('_', ' ').replace(/([a-z])([A-Z])/g, (_, low, high) => `${low} ${high.toLowerCase()}`)
}

const capitalised = (text: string) =>
  text.replace(/(^|\s)(\S)/g, (_, before, letter) => before + letter.toUpperCase())

export const translator = {
  /** Follows the store, through `setLanguage`. */
  locale: 'en' as Language,
  t: (key: TextKey) => lookUp(key),
  tUC: (key: TextKey) => lookUp(key).toUpperCase(),
  tLC: (key: TextKey) => lookUp(key).toLowerCase(),
  /** Capital at the beginning, all else small. */
  tCF: (key: TextKey) =>
    lookUp(key).replace(/^.*$/s, (text) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()),
  /** Every Word With A Capital. */
  tCA: (key: TextKey) => capitalised(lookUp(key)),
  /** "1 adult", "2 adults"; the count may be a range. */
  count: (count: number | string, key: keyof typeof counted) =>
    `${count} ${translator.locale === 'en' ? counted[key][Number(count) === 1 ? 0 : 1] : lookUp(key)}`,
  /**
   * A state or a kind from the server, such as "bank_transfer", with its words capitalised; one that is a key shows that
   * key's text. Names that somebody has given are shown as they are.
   */
  served: (text = '') => capitalised(textOf(text) ?? text.replaceAll('_', ' ')),
}

let wanted: Language = 'en'
let arrival = Promise.resolve()

/** Texts and dates follow `language` from the next drawing on; the promise ends when they do, or have to wait. */
export function setLanguage(language: string | undefined) {
  const next = language === 'id' ? 'id' : 'en'
  if (next !== wanted) {
    wanted = next
    arrival = follow()
  }
  return arrival
}

/** The Indonesian texts are fetched when they are first needed. Without a network the app goes on, and asks again. */
async function follow() {
  try {
    if (wanted === 'id' && !tables.id)
      [{ default: tables.id }] = await Promise.all([import('./id'), import('dayjs/locale/id')])
  } catch {
    setTimeout(follow, 1000)
    return
  }
  translator.locale = wanted
  dayjs.locale(wanted)
  setPageLanguage(wanted)
  for (const redraw of readers) redraw()
}

const readers = new Set<() => void>()
const subscribe = (redraw: () => void) => {
  readers.add(redraw)
  return () => void readers.delete(redraw)
}

/** The language, for what stays on the screen while it changes. */
export const useLanguage = () => useSyncExternalStore(subscribe, () => translator.locale)
