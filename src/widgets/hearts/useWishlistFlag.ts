import { useState } from 'react'
import { useMember } from '@/state/useMember'
import { useAppEvent } from '../events'
import { MyCollectionRef, type WishlistItem } from './MyCollectionRef'

/** What a press on a heart does: members get the collection sheet, guests are asked to sign in. */
export function useSaveToWishlist() {
  const asMember = useMember()
  return (item: WishlistItem) => asMember(() => MyCollectionRef.open(item))
}

type Id = number | string | undefined
type Kind = 'experienceId' | 'placeId'
type Change = { [kind in Kind]?: Id } & { isWishlist: boolean }

/** Ids of places may be numbers or strings. */
const isAbout = (change: Change, kind: Kind, id: Id) =>
  change[kind] !== undefined &&
  (kind === 'placeId' ? String(change[kind]) === String(id) : change[kind] === id)

/**
 * Whether the heart of a card is filled, and the function for a press on it. The heart changes with every
 * event of the collection sheet, so that all cards of one item agree on every screen, and with newer data
 * from the server, for example after a sign-in.
 */
export function useWishlistFlag(kind: Kind, id: Id, saved: 1 | 0 | undefined) {
  const save = useSaveToWishlist()
  const [flag, setFlag] = useState({ id, saved, isSaved: saved === 1 })
  // A list reuses this component for other items: then the state starts anew.
  const isCurrent = flag.id === id && flag.saved === saved
  const isSaved = isCurrent ? flag.isSaved : saved === 1
  if (!isCurrent) setFlag({ id, saved, isSaved })

  useAppEvent('TOGGLE_WISHLIST_EXPERIENCE', (change) => {
    if (isAbout(change, kind, id)) setFlag({ id, saved, isSaved: change.isWishlist })
  })
  return [isSaved, () => save({ [kind]: id, isWishlist: isSaved ? 1 : 0 })] as const
}

/** Updates the items of a list with each change of a heart, so that a card that is drawn again shows it. */
export function useListedHearts<Item extends { is_wishlist?: 1 | 0 }>(
  kind: Kind,
  idOf: (item: Item) => Id,
  setItems: (change: (items: Item[]) => Item[]) => void,
) {
  useAppEvent('TOGGLE_WISHLIST_EXPERIENCE', (change) => {
    const is_wishlist = change.isWishlist ? 1 : 0
    const changes = (item: Item) => isAbout(change, kind, idOf(item)) && item.is_wishlist !== is_wishlist
    // The same list if nothing changes, so that nothing is drawn again.
    setItems((items) =>
      items.some(changes) ? items.map((item) => (changes(item) ? { ...item, is_wishlist } : item)) : items,
    )
  })
}
