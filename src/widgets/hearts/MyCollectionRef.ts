import { createRef } from 'react'

/** What a heart stands for, and whether it is saved. */
export interface WishlistItem {
  experienceId?: number | string
  placeId?: number | string
  isWishlist: boolean | 1 | 0
}

interface Handle {
  open(item: WishlistItem): void
}

/** The wishlist's collection sheet, while the root has it mounted. */
export const collectionSheet = createRef<Handle>()

/** The collection sheet, from anywhere: it saves the item to a collection, or removes a saved one at once. */
export const MyCollectionRef: Handle = { open: (item) => collectionSheet.current?.open(item) }
