import { useState } from 'react'
import { useAppEvent } from '../../widgets'
import { useMember } from '../authentication/useMember'
import { MyCollectionRef, type WishlistItem } from './MyCollectionRef'

/** What a press on a heart does: members get the collection sheet, guests are asked to sign in. */
export function useSaveToWishlist() {
  const asMember = useMember()
  return (item: WishlistItem) => asMember(() => MyCollectionRef.open(item))
}

/**
 * The heart of an experience card. It starts from `saved` and changes only with what the collection sheet announces,
 * so that all cards of one experience agree, on every screen.
 */
export function useWishlistFlag(experienceId: number | string | undefined, saved: 1 | 0 | undefined) {
  const save = useSaveToWishlist()
  const [flag, setFlag] = useState({ experienceId, isSaved: saved === 1 })
  // A list draws the next experience in the same card.
  const isMine = flag.experienceId === experienceId
  const isSaved = isMine ? flag.isSaved : saved === 1
  if (!isMine) setFlag({ experienceId, isSaved })

  useAppEvent('TOGGLE_WISHLIST_EXPERIENCE', (event) => {
    if (event.experienceId !== undefined && event.experienceId === experienceId)
      setFlag({ experienceId, isSaved: event.isWishlist })
  })
  return [isSaved, () => save({ experienceId, isWishlist: isSaved ? 1 : 0 })] as const
}
