import type { ExperienceTheme } from '../../src/features/experience/records.ts'
import type { ExperienceLanguage } from '../../src/features/management/experience/records.ts'
import { on } from '../api.ts'
import { type ThemeKey, themeOf } from '../experience/catalogue.ts'
import { say, type Words } from '../format.ts'

/** A language's id is its position in this list, from 1. */
const languages = [
  'Bahasa Indonesia',
  'English',
  'Mandarin',
  'Japanese',
  'Korean',
  'Arabic',
  'Dutch',
  'German',
]

export const languageName = (id: number) => languages[id - 1] ?? ''
export const languageId = (name: string) => languages.indexOf(name) + 1

on('GetLanguage', 'member', (): ExperienceLanguage[] =>
  languages.map((name, i) => ({ language_id: i + 1, name })),
)

/** The finer themes within a theme; music has none. */
const details: Partial<Record<ThemeKey, Words[]>> = {
  food: [
    ['Cooking class', 'Kelas memasak'],
    ['Street food', 'Jajanan kaki lima'],
    ['Coffee and tea', 'Kopi dan teh'],
  ],
  culture: [
    ['Ceremonies', 'Upacara adat'],
    ['Village life', 'Kehidupan desa'],
    ['History walk', 'Jalan kaki sejarah'],
  ],
  nature: [
    ['Hiking', 'Mendaki'],
    ['Farming', 'Bertani'],
    ['Wildlife', 'Satwa liar'],
  ],
  water: [
    ['Diving and snorkelling', 'Menyelam dan snorkeling'],
    ['Surfing', 'Berselancar'],
  ],
  'art-craft': [
    ['Batik', 'Batik'],
    ['Pottery', 'Tembikar'],
    ['Weaving', 'Menenun'],
  ],
  family: [
    ['Games', 'Permainan'],
    ['Animals', 'Hewan'],
  ],
  sport: [
    ['Cycling', 'Bersepeda'],
    ['In the air', 'Di udara'],
  ],
  wellness: [
    ['Yoga', 'Yoga'],
    ['Massage', 'Pijat'],
  ],
  'online-class': [
    ['Cooking along', 'Masak bersama'],
    ['Talks', 'Obrolan'],
  ],
}

/** Finer themes are left out. Their ids begin with that of their theme: 101 belongs to theme 1. */
export const themesOf = (ids: number[]) => ids.filter((id) => id < 100).flatMap((id) => themeOf(id) ?? [])

on<{ parent_id: number }>('GetSubThemes', 'member', ({ data, lang }): ExperienceTheme[] =>
  (details[themeOf(data.parent_id)!] ?? []).map((name, i) => ({
    theme_id: Number(data.parent_id) * 100 + i + 1,
    theme_name: say(lang, name),
  })),
)
