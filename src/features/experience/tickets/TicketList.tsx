import { type ComponentProps, useRef } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import type { LoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import type { ExperienceSlot } from '../records'
import { BookingCardCell } from './BookingCardCell'
import type { Ticket } from './tickets'

interface Props {
  of: LoadState
  tickets: Ticket[]
  cardOf(ticket: Ticket): ComponentProps<typeof BookingCardCell>
  onChoose(slot: ExperienceSlot): void
}

export function TicketList({ of, tickets, cardOf, onChoose }: Props) {
  const shown = useRef(1)
  if (of.isLoaded) shown.current = tickets.length || 1

  return (
    <Loaded of={of} placeholder={<Placeholder cards={shown.current} />}>
      <View style={tw`gap-3`}>
        {tickets.map((ticket) => (
          <BookingCardCell
            key={ticket.key}
            canReschedule
            isSoldOut={ticket.slot.is_sold_out}
            {...cardOf(ticket)}
            onPress={() => onChoose(ticket.slot)}
          />
        ))}
        {!tickets.length && (
          <Typography type="Small-Regular" color="black40" style="text-center" containerStyle="py-6">
            {translator.t('searchNotFound')}
          </Typography>
        )}
      </View>
    </Loaded>
  )
}

/** Shows as many grey cards as the day chosen before had tickets, so that the page keeps its height. */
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
