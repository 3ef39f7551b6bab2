import { useState } from 'react'
import { useAppEvent } from '../../widgets'
import { useMember } from '../authentication/useMember'
import { MyCollectionRef, type WishlistItem } from './MyCollectionRef'

/** What a press on a heart does: members get the collection sheet, guests are asked to sign in. */
export function useSaveToWishlist() {
  const asMember = useMember()
  return (item: WishlistItem) => asMember(() => MyCollectionRef.open(item))
}

type Id = number | string | undefined

/** Ids of places come as numbers and as texts. */
const isSame = { experienceId: Object.is, placeId: (a: Id, b: Id) => String(a) === String(b) }

/**
 * The heart of a card. It changes with what the collection sheet announces, so that all cards of one thing agree, on
 * every screen, and with a newer answer that says otherwise: after a sign-in it is the member's.
 */
export function useWishlistFlag(kind: 'experienceId' | 'placeId', id: Id, saved: 1 | 0 | undefined) {
  const save = useSaveToWishlist()
  const [flag, setFlag] = useState({ id, saved, isSaved: saved === 1 })
  // A list draws its next card in the same place.
  const isCurrent = flag.id === id && flag.saved === saved
  const isSaved = isCurrent ? flag.isSaved : saved === 1
  if (!isCurrent) setFlag({ id, saved, isSaved })

  useAppEvent('TOGGLE_WISHLIST_EXPERIENCE', (event) => {
    if (event[kind] !== undefined && isSame[kind](event[kind], id))
      setFlag({ id, saved, isSaved: event.isWishlist })
  })
  return [isSaved, () => save({ [kind]: id, isWishlist: isSaved ? 1 : 0 })] as const
}
