import type { AmenityGroup, PlaceCategory, SimilarPlace } from '../../src/features/contribution/records.ts'
import { on } from '../api.ts'
import { destinations, kindList, kindOf, type Place } from '../destination/destinations.ts'
import { pictureOf } from '../destination/records.ts'
import { say, typedText } from '../format.ts'
import { refuse, textOf } from '../refusal.ts'
import { amenityGroups, finerKinds } from '../seed/placeForms.ts'
import { kinds } from '../seed/places/kinds.ts'
import { keepMedia } from '../uploads.ts'
import { metresTo } from './addresses.ts'
import { isSuspicious, ratingsIn } from './reviews.ts'
import { addReview, openPlace } from './store.ts'

/** The kind to which a finer kind belongs: 101 and 102 belong to the first, 201 to the second. */
const kindOfFiner = (id: string | number) => kindOf(Math.floor(Number(id) / 100))

on('GetMasterCategory', 'guest', ({ lang }): { data: PlaceCategory[] } => ({
  data: kindList.map((kind, i) => ({ category_id: i + 1, category_name: say(lang, kinds[kind].name) })),
}))

on<{ parent_id: number }>('GetSubCategory', 'guest', ({ data, lang }): { data: PlaceCategory[] } => {
  const kind =
    kindOf(data.parent_id) ?? refuse(['This category is not known', 'Kategori ini tidak ditemukan'])
  return {
    data: finerKinds[kind].map((words, i) => ({
      category_id: Number(data.parent_id) * 100 + i + 1,
      category_name: say(lang, words),
    })),
  }
})

on<{ category_id: string }>(
  'ListAmenities',
  'guest',
  ({ data, lang, address }): { groups: AmenityGroup[] } => {
    const wanted = String(data.category_id).split(',').map(kindOfFiner)
    const groups = amenityGroups.map(({ icon, name, items }, i) => {
      const icon_s3 = `amenities/${icon}.webp`
      return {
        group_id: i + 1,
        group_name: say(lang, name),
        icon: address(icon_s3),
        icon_s3,
        amenities: items.map((item, j) => ({ amenities_id: (i + 1) * 100 + j + 1, label: say(lang, item) })),
      }
    })
    return {
      groups: groups.filter((_, i) => amenityGroups[i]!.kinds?.some((kind) => wanted.includes(kind)) ?? true),
    }
  },
)

const wordsOf = (name: string) =>
  name
    .toLowerCase()
    .split(/\W+/)
    .filter((word) => word.length > 3)

on<{ name: string; lat: number; lng: number }>(
  'SeacrhSimilar',
  'guest',
  ({ data, address }): { data: SimilarPlace[] } => {
    const wanted = wordsOf(data.name)
    const isAlike = (place: Place) => {
      const metres = metresTo(place, Number(data.lat), Number(data.lng))
      return metres < 300 || (metres < 30_000 && wordsOf(place.name).some((word) => wanted.includes(word)))
    }
    return {
      data: destinations.list
        .filter(isAlike)
        .slice(0, 10)
        .map((place) => {
          const { source, file } = pictureOf(place, place.pictures[0]!, address)
          const { place_id, name, town, state } = place
          return { place_id, name, address: `${town}, ${state}`, image: file, image_source: source }
        }),
    }
  },
)

/** Reads a field of a form that can be sent several times. Each value is encoded as JSON twice. */
const entriesOf = <T>(part: string | string[] | undefined) =>
  [part ?? []].flat().map((text): T => JSON.parse(JSON.parse(text)))

interface Hours {
  day: number
  /** "08.00" */
  open_time: string
  close_time: string
}

/** The hours by weekday. Without any, the place has the usual hours of its kind. */
function weekIn(part: string | string[] | undefined): Place['week'] {
  const week = entriesOf<Hours>(part)
  const time = (text: string) => text.replace('.', ':').replace('23:59', '24:00')
  if (!week.length) return
  return Object.fromEntries(
    week.map(({ day, open_time, close_time }) => [day, `${time(open_time)}-${time(close_time)}`]),
  )
}

interface PlaceForm {
  name: string
  category_id: string
  address: string
  description: string
  lat: string
  lng: string
  open_hour?: string | string[]
  popular_hour?: string | string[]
  rating?: string | string[]
  text: string
  crowd_level: '0' | '1'
  chse: string
  file?: File | File[]
}

/** The new place is listed at once, with the traveller's review as its first. */
on<PlaceForm>('CreatePlace', 'member', ({ data, user }) => {
  const name = textOf(data.name) || refuse(['The place needs a name', 'Tempat ini perlu nama'])
  const text = textOf(data.text)
  if (isSuspicious(name + text))
    refuse(['Please leave out links and phone numbers', 'Jangan cantumkan tautan atau nomor telepon'])
  const kind =
    kindOfFiner(data.category_id.split(',')[0]!) ?? refuse(['Which kind of place is it?', 'Tempat apa ini?'])
  const at: Place['at'] = [Number(data.lat), Number(data.lng)]
  if (!at.every(Number.isFinite)) refuse(['Where is it?', 'Di mana tempatnya?'])
  const ratings = ratingsIn(entriesOf(data.rating))
  const files = keepMedia(data.file)
  const near = destinations.list.reduce((best, each) =>
    metresTo(each, ...at) < metresTo(best, ...at) ? each : best,
  )
  const photos = files.flatMap(({ type, file }) => (type === 'image' ? [file] : []))
  const measures = data.chse ? data.chse.split(',').map((id) => Number(id) - 1) : []
  const place: Place = {
    // Ids that can be divided by four belong to the outside directory, so new ones go up by four.
    place_id: Math.max(89_997, ...destinations.list.map(({ place_id }) => place_id)) + 4,
    name,
    kind,
    at,
    town: near.town,
    state: near.state,
    area: near.area,
    text: [data.description, data.description],
    pictures: photos.length ? photos : kinds[kind].pictures.map((picture) => `places/${picture}.webp`),
    week: weekIn(data.open_hour),
    popular: weekIn(data.popular_hour),
    measures,
  }
  destinations.list.push(place)
  openPlace(place)
  addReview(place, user.user_id, {
    ratings,
    text: typedText(text),
    isCrowded: data.crowd_level === '1',
    measures,
    files,
  })
  return { place_id: place.place_id }
})
