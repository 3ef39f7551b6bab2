import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { translator } from '../../../i18n'
import { tw } from '../../../theme'
import { ActivityIndicator, LoadFailed, Typography } from '../../../widgets'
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
    {isWaiting && <ActivityIndicator boxProps={{ style: tw`absolute inset-0` }} />}
  </View>
)
