import { type ComponentProps, useRef } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import type { LoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { BookingCardCell } from '../cards/BookingCardCell'
import type { ExperienceSlot } from '../records'
import { type Obstacle, obstacleOf, placesLeft, pricesOf, type Ticket } from './tickets'

type Card = ComponentProps<typeof BookingCardCell>

interface Props {
  of: LoadState
  tickets: Ticket[]
  guests: number
  /** A business moves its guests: it is about places, neither about prices nor about the size of a party. */
  isAgenda?: boolean
  cardOf(ticket: Ticket): Card
  onChoose(slot: ExperienceSlot): void
}

const sizeOf = ({ slot: { min_guest, max_guest } }: Ticket) =>
  [...new Set([min_guest, max_guest])].filter(Boolean).join('–')

const reasons: Record<Obstacle, (ticket: Ticket) => string> = {
  sold_out: () => translator.t('sold_out'),
  places: (ticket) => `${translator.t('places_left')} ${placesLeft(ticket)}`,
  size: (ticket) => `${translator.t('only_for_groups_of')} ${sizeOf(ticket)}`,
}

export function TicketList({ of, tickets, guests, isAgenda, cardOf, onChoose }: Props) {
  const shown = useRef(1)
  if (of.isLoaded) shown.current = tickets.length || 1

  function drawTicket(ticket: Ticket) {
    const found = obstacleOf(ticket, guests)
    const obstacle = isAgenda && found === 'size' ? undefined : found
    return (
      <BookingCardCell
        key={ticket.key}
        canReschedule
        {...(!isAgenda && pricesOf(ticket))}
        {...cardOf(ticket)}
        // The reason says it better.
        {...(obstacle === 'size' && { desc: '' })}
        isSoldOut={!!obstacle && obstacle !== 'size'}
        obstacle={obstacle && reasons[obstacle](ticket)}
        onPress={() => onChoose(ticket.slot)}
      />
    )
  }

  return (
    <Loaded of={of} placeholder={<Placeholder cards={shown.current} />}>
      <View style={tw`gap-3`}>
        {tickets.map(drawTicket)}
        {!tickets.length && (
          <Typography type="Small-Regular" color="black40" style="text-center" containerStyle="py-6">
            {translator.t('no_tickets_for_these')}
          </Typography>
        )}
      </View>
    </Loaded>
  )
}

/** Keeps the place of as many tickets as there were on the day before. */
const Placeholder = ({ cards }: { cards: number }) => (
  <Shimmer style="gap-3">
    {Array.from({ length: cards }, (_, card) => (
      <View key={card} style={tw`h-32 justify-between rounded-4 border border-outline p-4`}>
        <View style={tw`flex-row justify-between`}>
          <Grey style="h-4 w-24 rounded-1" />
          <Grey style="h-4 w-32 rounded-1" />
        </View>
        <View style={tw`flex-row items-end justify-between`}>
          <Grey style="h-4 w-36 rounded-1" />
          <Grey style="h-10 w-22 rounded-5" />
        </View>
      </View>
    ))}
  </Shimmer>
)
