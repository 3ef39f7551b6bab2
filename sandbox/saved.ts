import type { Account } from './accounts.ts'
import type { Words } from './format.ts'
import { refuse } from './refusal.ts'
import { seeded } from './world.ts'

export interface Collection {
  collection_id: number
  user_id: number
  name: Words
  /** The shared collection that this one is a copy of. */
  origin_id?: number
  /** The latest first. */
  things: Thing[]
}

/** An experience or a place. */
export interface Thing {
  kind: 'experience_id' | 'place_id'
  id: number
}

/** In the collections below, ids above 1000 are places, all others experiences. */
const things = (...ids: number[]) =>
  ids.map((id): Thing => ({ kind: id > 1000 ? 'place_id' : 'experience_id', id }))

export const saved = seeded(() => ({
  collections: [
    {
      collection_id: 1,
      user_id: 1,
      name: ['Bali with Mum', 'Bali bareng Ibu'],
      things: things(105, 1001, 103),
    },
    { collection_id: 2, user_id: 1, name: ['Islands', 'Pulau-pulau'], things: things(6001, 501, 601, 5001) },
    { collection_id: 3, user_id: 1, name: ['Someday', 'Suatu Hari'], things: [] },
    {
      collection_id: 4,
      user_id: 2,
      name: ['Akhir Pekan', 'Akhir Pekan'],
      things: things(401, 4001, 102, 4002),
    },
  ] as Collection[],
}))

export const collectionsOf = (user: Account) =>
  saved.collections.filter((each) => each.user_id === user.user_id)

export const findCollection = (id: number | string) =>
  saved.collections.find((each) => each.collection_id === Number(id)) ??
  refuse(['This collection no longer exists', 'Koleksi ini sudah tidak ada'])

export const isSame = (a: Thing, b: Thing) => a.kind === b.kind && a.id === b.id

/** Everything saved, each thing once, however many collections hold it. */
export const thingsOf = (user: Account) =>
  collectionsOf(user)
    .flatMap(({ things }) => things)
    .filter((thing, i, all) => all.findIndex((each) => isSame(each, thing)) === i)

/** 1 when the thing is in one of the user's collections, so that its heart is filled. */
export const isSaved = (user: Account | undefined, thing: Thing) =>
  user && thingsOf(user).some((each) => isSame(each, thing)) ? 1 : 0

export function addCollection(collection: Omit<Collection, 'collection_id'>) {
  const collection_id = Math.max(...saved.collections.map((each) => each.collection_id)) + 1
  saved.collections.unshift({ ...collection, collection_id })
  return collection_id
}
