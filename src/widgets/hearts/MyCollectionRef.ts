import { createRef } from 'react'

/** The experience or place of a heart, and whether it is saved. */
export interface WishlistItem {
  experienceId?: number | string
  placeId?: number | string
  isWishlist: boolean | 1 | 0
}

interface Handle {
  open(item: WishlistItem): void
}

/** The wishlist's collection sheet, which the app's root mounts. */
export const collectionSheet = createRef<Handle>()

/**
 * Opens the collection sheet from any code. There users save an item to a collection; an item that is saved
 * already is removed at once.
 */
export const MyCollectionRef: Handle = { open: (item) => collectionSheet.current?.open(item) }
