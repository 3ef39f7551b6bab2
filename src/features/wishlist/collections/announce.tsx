import { IcHeart } from '@/asset/icons/tabs'
import { colors } from '@/theme'
import { AppEvent } from '@/widgets/events'
import { Toast } from '@/widgets/overlays/Toast'

export interface Thing {
  experienceId?: number | string
  placeId?: number | string
}

/** All hearts of these things follow, wherever they are drawn. */
function tellHearts(things: Thing[] = [], isWishlist: boolean) {
  for (const { experienceId, placeId } of things)
    AppEvent.send('TOGGLE_WISHLIST_EXPERIENCE', { experienceId, placeId, isWishlist })
}

/** The server has saved or removed something: an open collection, the wishlist tab and the hearts follow. */
export function announce(things: Thing[], isWishlist: boolean) {
  if (!isWishlist) AppEvent.send('REFRESH_WISHLIST_BY_COLLECTION')
  AppEvent.send('REFRESH_WISHLIST_PAGE')
  tellHearts(things, isWishlist)
}

export const sayWithHeart = (text: string | undefined) =>
  Toast.show({ type: 'default', props: { type: 'white', text, icon: <IcHeart fill={colors.blue50} /> } })
