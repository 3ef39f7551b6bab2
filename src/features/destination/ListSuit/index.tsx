import { openPlace } from '@/features/contribution/openPlace'
import { name, type ScreenProps } from '@/navigation/name'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { Loaded } from '@/widgets/empty/Loaded'
import { CarouselSuitPanel } from './CarouselSuitPanel'
import { EmptySuitPanel } from './EmptySuitPanel'
import { SuitListCell } from './SuitListCell'
import { SwipeDeck } from './SwipeDeck'
import { type SuitEntry, useListSuit } from './useListSuit'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.LIST_SUIT]: SuitEntry
  }
}

/** The recommended places as cards: to the right is a like, to the left a pass. */
export default function ListSuit({ route }: ScreenProps<typeof name.LIST_SUIT>) {
  const { answer, cards, isOver, isUsedUp, swiped } = useListSuit(route.params)
  return (
    <Loaded of={answer} placeholder={<ActivityIndicator />}>
      {isOver ? (
        <EmptySuitPanel note="all" />
      ) : (
        <SwipeDeck
          cards={cards}
          idOf={({ place_id }) => place_id}
          renderCard={(place) => (
            <>
              <CarouselSuitPanel photos={place.photos} />
              <SuitListCell place={place} onPress={() => openPlace(place)} />
            </>
          )}
          onSwiped={swiped}
        >
          {isUsedUp && <EmptySuitPanel note="some" />}
        </SwipeDeck>
      )}
    </Loaded>
  )
}
