import type {
  CollectionList,
  SavedDestinations,
  SavedExperiences,
  WishlistCitySummary,
} from '../src/features/wishlist/records.ts'
import { type Ask, on } from './api.ts'
import { destinations, findPlace } from './destination/destinations.ts'
import { pictureOf, recordOf } from './destination/records.ts'
import { type AreaKey, areas } from './experience/catalogue.ts'
import { findExperience } from './experience/experiences.ts'
import { itemOf } from './experience/search.ts'
import { type Lang, pageOf, say, typedText } from './format.ts'
import {
  addCollection,
  type Collection,
  collectionsOf,
  findCollection,
  isSame,
  saved,
  type Thing,
  thingsOf,
} from './saved.ts'

interface Contents {
  city_id?: number
  collection_id?: number
  page?: number
  limit?: number
}

const areaName = (area: AreaKey) => areas[area].name

function cityOf({ kind, id }: Thing) {
  if (kind === 'experience_id') return areaName(findExperience(id).area)
  const { area, state } = findPlace(id)
  return area ? areaName(area) : state
}

function coverOf(things: Thing[], address: Ask['address']) {
  const [first] = things
  if (first?.kind !== 'place_id')
    return { source: 'kelvaro', file: first ? findExperience(first.id).picture : '' } as const
  const place = findPlace(first.id)
  return pictureOf(place, place.pictures[0]!, address)
}

/** The areas, and the provinces outside them. A city's id is its position in this list, from 1. */
const cities = [
  ...Object.values(areas).map(({ name }) => name),
  ...new Set(destinations.list.flatMap(({ area, state }) => (area ? [] : state))),
]

const linkTo = ({ collection_id, name }: Collection, lang: Lang) =>
  `https://kelvaro.example/collection?entity=copy_collection&entity_id=${collection_id}&title=${encodeURIComponent(say(lang, name))}`

/** One page of the experiences or places in a city or a collection, with facts about the collection. */
function contents({ data, user, lang }: Ask<Contents>, kind: Thing['kind']) {
  const ofKind = (things: Thing[]) => things.filter((each) => each.kind === kind)
  if (data.city_id) {
    const city = cities[Number(data.city_id) - 1]
    return pageOf(
      ofKind(thingsOf(user)).filter((thing) => cityOf(thing) === city),
      data,
    )
  }
  const collection = findCollection(data.collection_id!)
  const { collection_id, name } = collection
  const copy = collectionsOf(user).find((each) =>
    [each.collection_id, each.origin_id].includes(collection_id),
  )
  const { items, paging } = pageOf(ofKind(collection.things), data)
  return {
    items,
    paging: {
      ...paging,
      share_link: linkTo(collection, lang),
      has_saved: !!copy,
      collection_id: copy?.collection_id,
      origin_collection: { collection_id, name: say(lang, name) },
    },
  }
}

on<Contents>('GetWishlistExperienceList', 'member', (ask): SavedExperiences => {
  const { items, paging } = contents(ask, 'experience_id')
  return { ...paging, experiences: items.map(({ id }) => itemOf(findExperience(id), ask)) }
})

on<Contents>('GetWishlistDestinationList', 'member', (ask): SavedDestinations => {
  const { items, paging } = contents(ask, 'place_id')
  return { ...paging, destinations: items.map(({ id }) => recordOf(findPlace(id), ask)) }
})

function collectionList({ data, user, lang, address }: Ask): CollectionList {
  const { items, paging } = pageOf(collectionsOf(user), data)
  return {
    ...paging,
    collections: items.map(({ collection_id, name, things }) => {
      const { source, file = '' } = coverOf(things, address)
      return {
        collection_id,
        name: say(lang, name),
        total: things.length,
        main_image: file,
        image_source: source,
      }
    }),
  }
}
on('GetCollectionList', 'member', collectionList)
on('GetCollectionSummary', 'member', collectionList)

on('WishlistSummaryByCity', 'member', ({ user, address }): { data: WishlistCitySummary[] } => ({
  data: cities.flatMap((city_name, i) => {
    const inside = thingsOf(user).filter((thing) => cityOf(thing) === city_name)
    if (!inside.length) return []
    const { source, file = '' } = coverOf(inside, address)
    return { city_id: i + 1, city_name, total: inside.length, main_image: file, source }
  }),
}))

interface Entry {
  experience_id?: number
  place_id?: number
  collection_id?: number
}

const thingOf = ({ experience_id, place_id }: Entry): Thing =>
  experience_id
    ? { kind: 'experience_id', id: Number(experience_id) }
    : { kind: 'place_id', id: Number(place_id) }

/** Adds a thing to the named collection or, when none is named, removes it from all collections. */
function manage({ data, user, lang }: Ask<Entry>) {
  const thing = thingOf(data)
  cityOf(thing) // refuses what does not exist
  if (data.collection_id) {
    const { things } = findCollection(data.collection_id)
    if (!things.some((each) => isSame(each, thing))) things.unshift(thing)
    return { message: say(lang, ['Saved to your wishlist', 'Tersimpan di wishlistmu']) }
  }
  for (const each of collectionsOf(user)) each.things = each.things.filter((other) => !isSame(other, thing))
  return { message: say(lang, ['Removed from your wishlist', 'Dihapus dari wishlistmu']) }
}
on('AddWishlistExperience', 'member', manage)
on('AddWishlistDestination', 'member', manage)

function create({ data, user }: Ask<Entry & { name: string }>) {
  const thing = thingOf(data)
  cityOf(thing) // refuses what does not exist
  addCollection({ user_id: user.user_id, name: typedText(data.name), things: [thing] })
}
on('AddCollectionExperience', 'member', create)
on('AddCollection', 'member', create)

on<{ collection_id: number; name: string }>('EditCollection', 'member', ({ data, lang }) => {
  const collection = findCollection(data.collection_id)
  collection.name = typedText(data.name, collection.name)
  return { message: say(lang, ['Your collection has a new name', 'Nama koleksimu berhasil diganti']) }
})

on<{ collection_id: number }>('DeleteCollection', 'member', ({ data, lang }) => {
  const collection = findCollection(data.collection_id)
  saved.collections = saved.collections.filter((each) => each !== collection)
  return { message: say(lang, ['Your collection was deleted', 'Koleksimu berhasil dihapus']) }
})

on<{ collection_id: number }>('CopyCollection', 'member', ({ data, user }) => {
  const { collection_id, name, things } = findCollection(data.collection_id)
  return {
    collection: addCollection({ user_id: user.user_id, name, things: [...things], origin_id: collection_id }),
  }
})
