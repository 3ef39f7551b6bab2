import { IcHeart } from '@/asset/icons/tabs'
import { colors } from '@/theme'
import { AppEvent } from '@/widgets/events'
import type { WishlistItem } from '@/widgets/hearts/MyCollectionRef'
import { Toast } from '@/widgets/overlays/Toast'

/** After something was saved or removed: updates an open collection, the wishlist tab and its hearts. */
export function announce({ experienceId, placeId }: WishlistItem, isWishlist: boolean) {
  if (!isWishlist) AppEvent.send('REFRESH_WISHLIST_BY_COLLECTION')
  AppEvent.send('REFRESH_WISHLIST_PAGE')
  AppEvent.send('TOGGLE_WISHLIST_EXPERIENCE', { experienceId, placeId, isWishlist })
}

export const sayWithHeart = (text: string | undefined) =>
  Toast.show({ type: 'default', props: { type: 'white', text, icon: <IcHeart fill={colors.blue50} /> } })
