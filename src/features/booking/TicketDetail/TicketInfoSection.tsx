import type { ReactNode } from 'react'
import { View } from 'react-native'
import { type TextKey, translator } from '@/i18n'
import { system } from '@/platform/system'
import { tw } from '@/theme'
import { mapSearch } from '@/utilities/places'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { copyText } from '@/widgets/overlays/copyText'
import { Typography } from '@/widgets/text/Typography'
import { guestsText } from '../guests'
import type { BookingRecord } from '../records'

const open = (url: string) => void system.open(url).catch(() => {})

interface EntryProps {
  label: TextKey
  isLarge?: boolean
  children: ReactNode
}

export const Entry = ({ label, isLarge, children }: EntryProps) => (
  <View>
    <Typography type="xSmall-Regular" color="black40">
      {translator.tCA(label)}
    </Typography>
    <Typography type={isLarge ? 'Heading3-Semibold' : 'Small-Semibold'} selectable>
      {children}
    </Typography>
  </View>
)

/** A note on the ticket: why the order was rejected, or that it waits for the organizer. */
export const Note = ({ isQuiet, children }: { isQuiet?: boolean; children: ReactNode }) => (
  <Typography
    type="Small-Regular"
    color={isQuiet ? 'black60' : 'yellow60'}
    containerStyle={`mb-4 rounded-3 p-4 ${isQuiet ? 'bg-black10' : 'bg-yellow10'}`}
  >
    {children}
  </Typography>
)

const Link = ({ text, onPress }: { text: TextKey; onPress(): void }) => (
  <TouchableOpacity hitSlop={13} style={tw`mt-1 self-start`} onPress={onPress}>
    <Typography type="Small-Semibold" color="blue50">
      {translator.t(text)}
    </Typography>
  </TouchableOpacity>
)

/** The map finds the place by its text if the server has sent no position. */
const routeTo = ({ location, lat, lng }: BookingRecord) =>
  mapSearch(lat && lng ? `${Number(lat)},${Number(lng)}` : location)

const withoutPlace = ['complete_payment', 'pending_payment', 'cancel', 'new']

/** The ticket's code, date, place and guests. */
export function TicketInfoSection({ ticket }: { ticket: BookingRecord }) {
  const { status, location, calendar_url } = ticket
  const isOnline = ticket.experience.type === 'online'
  const isPaid = status === 'complete_payment'
  const hasPlace = !withoutPlace.includes(status)
  return (
    <View style={tw`gap-4`}>
      {isPaid && (
        <View style={tw`-mb-4`}>
          <Note isQuiet={!ticket.old_booking_id}>
            {ticket.old_booking_id ? ticket.status_name : translator.tCA('waiting_for_organizer_confirm')}
          </Note>
        </View>
      )}
      {!isOnline && !isPaid && (
        <Entry label="ticket_code" isLarge>
          {ticket.ticket_number}
        </Entry>
      )}
      <View>
        <Entry label="date">{ticket.book_date_format}</Entry>
        {hasPlace && status !== 'complete' && (
          <Link text="add_to_calendar" onPress={() => open(calendar_url)} />
        )}
      </View>
      {hasPlace &&
        (isOnline ? (
          <MeetingLink location={location} isOver={status === 'complete'} />
        ) : (
          <View>
            <Entry label="experience_location">{location}</Entry>
            {!!location && <Link text="navigate_to_location" onPress={() => open(routeTo(ticket))} />}
          </View>
        ))}
      <Entry label="booking_type">{ticket.booking_type}</Entry>
      <Entry label="visitor">{guestsText(ticket.adult_participant, ticket.child_participant)}</Entry>
    </View>
  )
}

const MeetingLink = ({ location, isOver }: { location: string; isOver: boolean }) => (
  <View>
    <Typography type="xSmall-Regular" color="black40" containerStyle="mb-1">
      {translator.tCA('url_to_experience')}
    </Typography>
    <View
      style={tw.style(
        'min-h-12 flex-row items-center gap-3 rounded-3 bg-black10 px-4',
        isOver && 'opacity-40',
      )}
    >
      <Typography type="Small-Regular" selectable containerStyle="flex-1 py-3">
        {location}
      </Typography>
      <TouchableOpacity
        accessibilityLabel={`${translator.tCA('copy')} ${location}`}
        disabled={isOver}
        hitSlop={14}
        onPress={() => copyText(location)}
      >
        <Typography type="Small-Semibold" color="blue50">
          {translator.tCA('copy')}
        </Typography>
      </TouchableOpacity>
    </View>
  </View>
)
