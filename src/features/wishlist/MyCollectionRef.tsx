import { globalOverlay } from '../../widgets'

/** What a heart stands for, and whether it is saved. */
export interface WishlistItem {
  experienceId?: number | string
  placeId?: number | string
  isWishlist: boolean | 1 | 0
}

interface Handle {
  open(item: WishlistItem): void
}

/** The collection sheet, from anywhere: it saves the item to a collection, or removes a saved one at once. */
export const MyCollectionRef = globalOverlay<Handle>(['open'], () => null)
