import type { MoodList } from '../../src/features/contribution/records.ts'
import type { ExperienceArea } from '../../src/features/destination/records.ts'
import type { AllCategoriesReply, ExperienceTheme } from '../../src/features/experience/records.ts'
import { type Ask, on } from '../api.ts'
import { type Lang, say, type Words } from '../format.ts'

const themes = {
  food: ['Food & Drink', 'Kuliner'],
  culture: ['Culture', 'Budaya'],
  nature: ['Nature', 'Alam'],
  water: ['Sea & River', 'Laut & Sungai'],
  'art-craft': ['Art & Craft', 'Seni & Kriya'],
  family: ['With Children', 'Bersama Anak'],
  sport: ['Sport', 'Olahraga'],
  wellness: ['Wellness', 'Kebugaran'],
  music: ['Music & Dance', 'Musik & Tari'],
  'online-class': ['Online Class', 'Kelas Online'],
} satisfies Record<string, Words>

const moods = {
  happy: ['Happy', 'Senang'],
  relaxed: ['Relaxed', 'Santai'],
  adventurous: ['Adventurous', 'Bertualang'],
  romantic: ['Romantic', 'Romantis'],
  curious: ['Curious', 'Penasaran'],
  hungry: ['Hungry', 'Lapar'],
  tired: ['Tired', 'Lelah'],
  stressed: ['Stressed', 'Stres'],
} satisfies Record<string, Words>

/** How far the time zones of Indonesia are ahead of UTC. */
export const offsets: Record<string, string> = { WIB: '+07:00', WITA: '+08:00', WIT: '+09:00' }

export const areas = {
  bali: {
    name: 'Bali',
    state: 'Bali',
    timezone: 'WITA',
    places: ['bali-beach', 'ubud-terraces', 'lake-temple'],
  },
  jakarta: { name: 'Jakarta', state: 'DKI Jakarta', timezone: 'WIB', places: ['jakarta-night'] },
  yogyakarta: { name: 'Yogyakarta', state: 'DI Yogyakarta', timezone: 'WIB', places: ['yogyakarta-street'] },
  bandung: { name: 'Bandung', state: 'Jawa Barat', timezone: 'WIB', places: ['bandung-tea-hills'] },
  lombok: { name: 'Lombok', state: 'Nusa Tenggara Barat', timezone: 'WITA', places: ['lombok-bay'] },
  'labuan-bajo': {
    name: 'Labuan Bajo',
    state: 'Nusa Tenggara Timur',
    timezone: 'WITA',
    places: ['labuan-bajo-harbour', 'komodo-islands'],
  },
  malang: { name: 'Malang', state: 'Jawa Timur', timezone: 'WIB', places: ['malang-volcano'] },
  medan: { name: 'Medan', state: 'Sumatera Utara', timezone: 'WIB', places: ['toba-lake'] },
  'raja-ampat': { name: 'Raja Ampat', state: 'Papua Barat Daya', timezone: 'WIT', places: ['raja-ampat'] },
  semarang: { name: 'Semarang', state: 'Jawa Tengah', timezone: 'WIB', places: ['semarang-old-town'] },
  surabaya: { name: 'Surabaya', state: 'Jawa Timur', timezone: 'WIB', places: ['surabaya-bridge'] },
  makassar: { name: 'Makassar', state: 'Sulawesi Selatan', timezone: 'WITA', places: ['makassar-sunset'] },
}

export type ThemeKey = keyof typeof themes
export type MoodKey = keyof typeof moods
export type AreaKey = keyof typeof areas

/** An id is a position in one of the tables above, from 1. */
const keyOf =
  <K extends string>(table: Record<K, unknown>) =>
  (id: number | string | undefined) =>
    Object.keys(table)[Number(id) - 1] as K | undefined
export const themeOf = keyOf(themes)
export const moodOf = keyOf(moods)
export const areaOf = keyOf(areas)
export const themeId = (key: ThemeKey) => Object.keys(themes).indexOf(key) + 1
export const moodId = (key: MoodKey) => Object.keys(moods).indexOf(key) + 1

export const moodName = (key: MoodKey, lang: Lang) => say(lang, moods[key])

/** The names of themes in both languages, for the search. */
export const themeNames = (keys: ThemeKey[]) => keys.flatMap((key) => themes[key])

const themeList = ({ lang, address }: Ask): ExperienceTheme[] =>
  Object.entries(themes).map(([key, name], i) => {
    const icon_s3 = `themes/${key}.webp`
    const picture = { image: address(icon_s3), image_s3: icon_s3 }
    return { theme_id: i + 1, theme_name: say(lang, name), icon: address(icon_s3), icon_s3, ...picture }
  })

const areaList = ({ address }: Ask): ExperienceArea[] =>
  Object.entries(areas).map(([key, { name }], i) => {
    const image_s3 = `areas/${key}.webp`
    return { area_id: i + 1, area_name: name, image: address(image_s3), image_s3 }
  })

const moodList = ({ lang, address }: Ask): MoodList => ({
  mood: Object.entries(moods).map(([key, name], i) => {
    const icon_s3 = `moods/${key}.webp`
    return { mood_id: i + 1, name: say(lang, name), icon: address(icon_s3), icon_s3 }
  }),
  show_mood: 1,
})

on('CategoryExperience', 'guest', themeList)
on('GetTopCategories', 'guest', themeList)
on('GetThemes', 'guest', themeList)
on('GetAllArea', 'guest', areaList)
on('GetAllCategories', 'guest', (ask): AllCategoriesReply => {
  const all = themeList(ask)
  return { kelvaro_today: all.slice(0, 6), surprise_me: all.slice(6), area: areaList(ask) }
})

on('MoodListExperience', 'guest', moodList)
on('MoodList', 'guest', moodList)
