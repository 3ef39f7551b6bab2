import { IcHeart } from '@/asset/icons/tabs'
import { colors } from '@/theme'
import { AppEvent } from '@/widgets/events'
import type { WishlistItem } from '@/widgets/hearts/MyCollectionRef'
import { Toast } from '@/widgets/overlays/Toast'

/** The server has saved or removed a thing: an open collection, the wishlist tab and all hearts of the thing follow. */
export function announce({ experienceId, placeId }: WishlistItem, isWishlist: boolean) {
  if (!isWishlist) AppEvent.send('REFRESH_WISHLIST_BY_COLLECTION')
  AppEvent.send('REFRESH_WISHLIST_PAGE')
  AppEvent.send('TOGGLE_WISHLIST_EXPERIENCE', { experienceId, placeId, isWishlist })
}

export const sayWithHeart = (text: string | undefined) =>
  Toast.show({ type: 'default', props: { type: 'white', text, icon: <IcHeart fill={colors.blue50} /> } })
