import { useDispatch } from 'react-redux'
import { wishlist } from './actions'
import { type Thing, tellHearts } from './collections/announce'

/** A deleted collection takes its things along, except those that another one holds, too. */
export function useDeletedHearts() {
  const dispatch = useDispatch()
  const all = { page: 1, limit: 1000 }

  function tellSaved(collection_id: number) {
    const data = { ...all, collection_id }
    dispatch(
      wishlist.wishlistExperienceList({
        data,
        cb: (reply) =>
          tellHearts(
            reply.data?.experiences.map(({ experience_id }) => ({ experienceId: experience_id })),
            true,
          ),
      }),
    )
    dispatch(
      wishlist.wishlistDestinationList({
        data,
        cb: (reply) =>
          tellHearts(
            reply.data?.destinations.map(({ place_id }) => ({ placeId: place_id })),
            true,
          ),
      }),
    )
  }

  return (things: Thing[]) => {
    tellHearts(things, false)
    dispatch(
      wishlist.getCollectionList({
        data: all,
        cb({ data }) {
          for (const { collection_id, total } of data?.collections ?? []) if (total) tellSaved(collection_id)
        },
      }),
    )
  }
}
