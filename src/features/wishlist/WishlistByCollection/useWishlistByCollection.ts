import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAppEvent } from '@/widgets/events'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import { wishlist } from '../actions'
import { useSavedItems } from '../savedItems/useSavedItems'

export interface CollectionParams {
  collection_id: number | string
  from?: 'my_collection'
  share_link?: string
}

interface Opened extends CollectionParams {
  title?: string
  is_copy?: 1
}

export function useWishlistByCollection({ collection_id, title, is_copy }: Opened) {
  const dispatch = useDispatch()
  const navigation = useNavigation<{ setParams(params: Partial<Opened>): void }>()
  const saved = useSavedItems({ collection_id, is_copy: is_copy ? 1 : undefined })
  const { experiences, destinations } = saved
  const reply = destinations.first ?? experiences.first
  const { share_link, origin_collection, has_saved } = reply ?? {}
  const [copied, setCopied] = useState<{ id?: number; since: typeof reply }>()
  /** The id of the user's own copy of a shared collection. A copy just made counts until the next reply. */
  const copy = copied?.since === reply ? copied?.id : has_saved ? reply?.collection_id : undefined
  const shown = title ?? origin_collection?.name ?? ''

  useEffect(saved.load, [])
  // A shared collection reloads after every change of the wishlist: the user's copy may have been deleted.
  useAppEvent(is_copy ? 'REFRESH_WISHLIST_PAGE' : 'REFRESH_WISHLIST_BY_COLLECTION', saved.refresh)
  useEffect(() => {
    if (reply) navigation.setParams({ title: shown, share_link })
  }, [share_link, shown])

  function onPressFooter() {
    if (copy)
      return service.push(name.WISHLIST_BY_MY_COLLECTION, {
        from: 'my_collection',
        collection_id: copy,
        title: shown,
      })
    dispatch(
      wishlist.copyCollection({
        data: { collection_id },
        cb({ data }) {
          setCopied({ id: data?.collection, since: reply })
          tellSuccess(`${shown} ${translator.tCA('added_successfully')}`)
        },
      }),
    )
  }

  return { saved, hasCopy: !!copy, onPressFooter }
}
