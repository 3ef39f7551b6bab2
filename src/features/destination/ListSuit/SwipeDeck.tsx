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
  /** Shown under the last card. */
  children?: ReactNode
}

/** More than one, so that the next cards have loaded their pictures before they show. */
const renderedCards = 3

/** Cards in a pile; the top one can be swiped to either side. */
export function SwipeDeck<Card>({ cards, idOf, renderCard, onSwiped, children }: Props<Card>) {
  const [top, setTop] = useState(0)
  // The card that can be swiped: already the next one while the top one still flies away.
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
        // The pile handles the arrow keys: a card would lose the keyboard focus when it disappears.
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
            .slice(top, top + renderedCards)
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
