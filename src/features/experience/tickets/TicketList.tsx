import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { Typography } from '@/widgets/text/Typography'
import { BookingCardCell } from '../cards/BookingCardCell'
import type { BookingSlots, ExperienceSlot } from '../records'
import { type Ticket, unknownSlots } from './tickets'

interface Props {
  slots: BookingSlots
  /** Those of the slots that are shown. */
  tickets: Ticket[]
  cardOf(ticket: Ticket): ComponentProps<typeof BookingCardCell>
  onChoose(slot: ExperienceSlot): void
  /** These tickets are for another day: they can be neither seen nor bought, and only keep the place. */
  isWaiting: boolean
  /** Asks again for slots that did not come. */
  onRetry(): void
}

export const TicketList = ({ slots, tickets, cardOf, onChoose, isWaiting, onRetry }: Props) => (
  <View style={isWaiting && { minHeight: 128 }}>
    <View aria-hidden={isWaiting} style={[tw`gap-3`, isWaiting && { opacity: 0, pointerEvents: 'none' }]}>
      {tickets.map((ticket) => (
        <BookingCardCell key={ticket.key} {...cardOf(ticket)} onPress={() => onChoose(ticket.slot)} />
      ))}
      {!tickets.length && slots !== unknownSlots && (
        <Typography type="Small-Regular" color="black40" style="text-center" containerStyle="py-6">
          {translator.t('searchNotFound')}
        </Typography>
      )}
    </View>
    {!isWaiting && slots === unknownSlots && <LoadFailed onRetry={onRetry} />}
    {isWaiting && <Placeholder cards={tickets.length || 1} />}
  </View>
)

/** Fills the place that is kept. */
const Placeholder = ({ cards }: { cards: number }) => (
  <Shimmer style="absolute inset-0 gap-3">
    {Array.from({ length: cards }, (_, card) => (
      <View key={card} style={tw`flex-1 justify-between rounded-4 border border-outline p-4`}>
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
