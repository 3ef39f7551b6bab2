import dayjs from 'dayjs'
import { useSyncExternalStore } from 'react'
import { setPageLanguage } from '@/platform/page'
import en from './en'
import type id from './id'

export type Language = 'en' | 'id'
/** Keys without a text: the one that `lookUp` makes from the key is right in both languages. */
type GuessedKey = 'edit_collection' | 'offline' | 'minimumvalusis' | 'label_choos_date' | 'install'

export type TextKey = keyof typeof en | keyof typeof id | GuessedKey

/** English needs a singular and a plural to count things. Indonesian has one form, among its other texts. */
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

/** The text of a key in the current language, else in English. A text may be empty. */
export function textOf(key: string): string | undefined {
  const table = [tables[translator.locale], tables.en].find((each) => each && Object.hasOwn(each, key))
  return table?.[key]
}

/** A key without a text is shown in words: "seeAll" as "see all". */
function lookUp(key = '') {
  const text = textOf(key)
  if (text !== undefined) return text
  return key.replaceAll('_', ' ').replace(/([a-z])([A-Z])/g, (_, low, high) => `${low} ${high.toLowerCase()}`)
}

const capitalised = (text: string) =>
  text.replace(/(^|\s)(\S)/g, (_, before, letter) => before + letter.toUpperCase())

export const translator = {
  /** The current language; only `setLanguage` changes it. */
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
   * A status or type from the server, such as "bank_transfer", with its words capitalised; one that is also a
   * key gets that key's text. Not for names that people have chosen.
   */
  fromServer: (text = '') => capitalised(textOf(text) ?? text.replaceAll('_', ' ')),
}

let wanted: Language = 'en'
let arrival = Promise.resolve()

/** Switches texts and dates to `language`. The promise resolves even if its texts can't be loaded yet. */
export function setLanguage(language: string | undefined) {
  const next = language === 'id' ? 'id' : 'en'
  if (next !== wanted) {
    wanted = next
    arrival = follow()
  }
  return arrival
}

/** Loads the Indonesian texts when first needed. Without a network the app goes on, and tries again. */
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

/** The current language, for components that must render again when it changes. */
export const useLanguage = () => useSyncExternalStore(subscribe, () => translator.locale)
