import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { type Side, SwipeCard } from './SwipeCard'

interface Props<Card> {
  cards: readonly Card[]
  idOf(card: Card): string | number
  renderCard(card: Card): ReactNode
  onSwiped(index: number, side: Side): void
  /** Lies under the last card. */
  children?: ReactNode
}

/** As many are drawn: the pictures of the next ones are there before they show. */
const stack = 3

/** Cards in a pile; the top one is thrown to either side. */
export function SwipeDeck<Card>({ cards, idOf, renderCard, onSwiped, children }: Props<Card>) {
  const [top, setTop] = useState(0)
  // While a card still flies, the next one is already the one to choose about.
  const [current, setCurrent] = useState(0)
  const swiped = (index: number, side: Side) => {
    setCurrent(index + 1)
    onSwiped(index, side)
  }
  const { t } = translator
  const keys: Record<string, Side> = { ArrowLeft: 'left', ArrowRight: 'right' }
  return (
    <GestureHandlerRootView style={tw`fill overflow-hidden bg-white`}>
      <View style={StyleSheet.absoluteFill}>{children}</View>
      {top < cards.length && (
        // The pile has the keys, not a card: that would take the focus along when it goes.
        <View
          role="group"
          aria-label={`${t('swipe_left')}: ←. ${t('swipe_right')}: →`}
          tabIndex={0}
          style={StyleSheet.absoluteFill}
          onKeyDown={({ nativeEvent }) => {
            const side = keys[nativeEvent.key]
            if (!side) return
            swiped(current, side)
            setTop(current + 1)
          }}
        >
          {cards
            .slice(top, top + stack)
            .map((card, i) => (
              <SwipeCard
                key={idOf(card)}
                isTop={top + i === current}
                onSwiped={(side) => swiped(top + i, side)}
                onGone={() => setTop((now) => Math.max(now, top + i + 1))}
              >
                {renderCard(card)}
              </SwipeCard>
            ))
            .reverse()}
        </View>
      )}
    </GestureHandlerRootView>
  )
}
