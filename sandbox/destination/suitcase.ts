import type {
  HomeSuitcase,
  SuitcaseList,
  SuitcaseRecommendation,
  ThisOrThatAnswer,
  ThisOrThatQuestion,
} from '../../src/features/destination/records.ts'
import { type Ask, on } from '../api.ts'
import { type MoodKey, moodName, moodOf } from '../experience/catalogue.ts'
import { pageOf, say, seededRandom } from '../format.ts'
import { refuse } from '../refusal.ts'
import { kinds } from '../seed/places/kinds.ts'
import type { PlaceKind } from '../seed/places/types.ts'
import { questions } from '../seed/questions.ts'
import { seeded } from '../world.ts'
import { destinations, findPlace, kindList, kindOf, type Place } from './destinations.ts'
import { kilometresTo, pictureOf, recordOf } from './records.ts'

/** A traveller's taste. It belongs to the installation, because guests have one, too. */
interface Taste {
  mood?: MoodKey
  chosen: PlaceKind[]
  liked: Set<number>
  passed: Set<number>
}

const tastes = seeded(() => ({ of: new Map<string, Taste>() }))

function tasteOf({ session }: Pick<Ask, 'session'>) {
  const known = tastes.of.get(session.device_id)
  if (known) return known
  const taste: Taste = { chosen: [], liked: new Set(), passed: new Set() }
  tastes.of.set(session.device_id, taste)
  return taste
}

on<{ mood_id: number }>('SavedMood', 'guest', (ask) => {
  const taste = tasteOf(ask)
  taste.mood = moodOf(ask.data.mood_id) ?? refuse(['This mood is not known', 'Mood ini tidak ditemukan'])
  taste.chosen = []
})

on<{ mood_id: number }>('ThisOrThat', 'guest', ({ data, lang, address }) => {
  const mood = moodOf(data.mood_id) ?? refuse(['This mood is not known', 'Mood ini tidak ditemukan'])
  return {
    questions: questions[mood].map((pair, i): ThisOrThatQuestion => {
      const question_id = data.mood_id * 10 + i
      return {
        question_id,
        categories: pair.map((kind) => ({
          question_id,
          category_id: kindList.indexOf(kind) + 1,
          image: address(`places/${kinds[kind].pictures[i % kinds[kind].pictures.length]}.webp`),
          name: say(lang, kinds[kind].name),
        })),
      }
    }),
  }
})

on<{ mood_id: number; selected_categories: ThisOrThatAnswer[] }>('SavedThisOrThat', 'guest', (ask) => {
  const taste = tasteOf(ask)
  taste.mood = moodOf(ask.data.mood_id) ?? refuse(['This mood is not known', 'Mood ini tidak ditemukan'])
  taste.chosen = ask.data.selected_categories.flatMap(({ category_id }) => kindOf(category_id) ?? [])
})

/** All places, the best match first. The chosen kinds count most, then liked places, distance and fame. */
function recommended(ask: Ask) {
  const taste = tasteOf(ask)
  const score = (place: Place) => {
    const alike = (ids: Set<number>) => [...ids].filter((id) => findPlace(id).kind === place.kind).length
    const kilometres = kilometresTo(place, ask.session.position) ?? 1000
    const asked = taste.mood ? questions[taste.mood].flat() : []
    return (
      (taste.chosen.includes(place.kind) ? 3 : 0) +
      (asked.includes(place.kind) ? 1 : 0) +
      Math.max(-1, Math.min(1, (alike(taste.liked) - alike(taste.passed)) / 3)) +
      2 / (1 + kilometres / 100) +
      (place.fame ?? 1) / 3 +
      seededRandom(place.place_id * 11)
    )
  }
  return destinations.list
    .map((place) => ({ place, score: score(place) }))
    .sort((a, b) => b.score - a.score)
    .map(({ place }) => place)
}

const isJudged = (ask: Ask, { place_id }: Place) =>
  tasteOf(ask).liked.has(place_id) || tasteOf(ask).passed.has(place_id)

const cardOf = (place: Place, ask: Ask): SuitcaseRecommendation => ({
  ...recordOf(place, ask),
  guid: `suitcase-${place.place_id}`,
  view_status: isJudged(ask, place) ? '1' : '0',
  photos: place.pictures.slice(0, 3).map((key, i) => {
    const { source, file } = pictureOf(place, key, ask.address)
    return { photo_id: place.place_id * 10 + i, source, filename: file }
  }),
})

/** The cards on the home screen. Swiped ones stay there, marked as seen. */
function suitcaseOf(ask: Ask): HomeSuitcase {
  const { mood } = tasteOf(ask)
  return {
    suitcase: mood
      ? recommended(ask)
          .slice(0, 5)
          .map((place) => cardOf(place, ask))
      : [],
    mood: mood ? moodName(mood, ask.lang) : '',
  }
}
on('ListSuitHome', 'guest', suitcaseOf)

on<{ page?: number; limit?: number; is_home?: 1 }>('SuitList', 'guest', (ask): SuitcaseList => {
  const all = recommended(ask).filter((place) => ask.data.is_home || !isJudged(ask, place))
  const { items, paging } = pageOf(all, { limit: 5, ...ask.data })
  return { ...paging, places: items.map((place) => cardOf(place, ask)) }
})

const judge = (verdict: 'liked' | 'passed') => (ask: Ask<{ place_id: number }>) => {
  const { place_id } = findPlace(ask.data.place_id)
  const taste = tasteOf(ask)
  taste.liked.delete(place_id)
  taste.passed.delete(place_id)
  taste[verdict].add(place_id)
}
on('LikeSuit', 'guest', judge('liked'))
on('UnlikeSuit', 'guest', judge('passed'))
