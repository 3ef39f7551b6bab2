import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { EmptyWishlist } from '../savedItems/EmptyWishlist'
import { SavedItems } from '../savedItems/SavedItems'
import { type CollectionParams, useWishlistByCollection } from './useWishlistByCollection'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.WISHLIST_BY_MY_COLLECTION]: CollectionParams
    [name.WISHLIST_BY_MY_COLLECTION_COPY]: CollectionParams & { is_copy: 1 }
  }
}

type Props = ScreenProps<typeof name.WISHLIST_BY_MY_COLLECTION | typeof name.WISHLIST_BY_MY_COLLECTION_COPY>

/** One of the user's own collections, or one that somebody else has shared. */
export default function WishlistByCollection({ route: { params } }: Props) {
  const is_copy = 'is_copy' in params ? params.is_copy : undefined
  const { saved, hasCopy, onPressFooter } = useWishlistByCollection({ ...params, is_copy })
  const { t, tCA } = translator
  return (
    <SavedItems
      saved={saved}
      empty={<EmptyWishlist title={t('your_collection_still_empty')} />}
      footer={
        // Whether the user has a copy already comes with the answer to either list.
        is_copy &&
        (saved.experiences.isLoaded || saved.destinations.isLoaded) && (
          <View style={tw`border-t border-black20 bg-white px-5 py-3`}>
            <ButtonNew mode="ghost" onPress={onPressFooter}>
              {hasCopy ? tCA('view_collection') : t('save_to_your_wishlist')}
            </ButtonNew>
          </View>
        )
      }
    />
  )
}
