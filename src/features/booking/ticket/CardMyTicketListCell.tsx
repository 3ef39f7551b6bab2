import { memo } from 'react'
import { View } from 'react-native'
import { IcChevronRight } from '@/asset/icons/actions'
import { type TextKey, translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { groupLabel } from '@/widgets/base/groupLabel'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { TicketPart, TicketPerforation } from '@/widgets/cells/TicketCard'
import { Typography } from '@/widgets/text/Typography'
import type { TicketItem } from '../records'
import { BookedExperience } from './BookedExperience'

type Terms = TicketItem['experience']['cancellation_terms']

export interface TicketHandlers {
  onPressCancel(bookingId: number, terms: Terms): () => void
  onPressReschedule(bookingId: number, experienceId: number, adults: number, children: number): () => void
}

interface Props extends TicketHandlers {
  data: TicketItem
  isLoadingReschedule?: boolean
  withMarginBottom12?: boolean
}

const cancellable = ['confirmed', 'pending_payment', 'complete_payment']

const statusColor = ({ status, old_booking_id }: TicketItem) => {
  if (status === 'confirmed') return 'green60'
  return status === 'pending_payment' || old_booking_id ? 'yellow60' : 'black40'
}

/** A booking in a list, with buttons for what the traveller can do with it now. */
export const CardMyTicketListCell = memo(({ data, withMarginBottom12, ...host }: Props) => {
  const { booking_id, status, experience, complain_id, can_cancel, can_reschedule, can_review } = data
  const { tCA, count, fromServer } = translator
  const isCancelled = status === 'cancel'
  const isIssued = status === 'completed' || status === 'confirmed'
  const mayAct = !isCancelled && (can_cancel || can_review || can_reschedule)
  const open = () => service.push(name.TICKET_DETAIL, { bookingId: booking_id })

  const ticket = (
    <>
      <TicketPart end="top">
        <View style={tw`flex-row items-center justify-between gap-3`}>
          <Typography type="xSmall-Semibold" color={statusColor(data)} containerStyle="flex-1">
            {fromServer(data.status_name)}
          </Typography>
          {isIssued && (
            <Typography type="xSmall-Regular" color="black40">
              {count(data.total_participant, 'ticket_issued')}
            </Typography>
          )}
        </View>
      </TicketPart>
      <TicketPerforation />
      <TicketPart end={mayAct || complain_id ? undefined : 'bottom'}>
        <View style={tw`flex-row items-center gap-3`}>
          <BookedExperience
            {...data}
            month_name={data.month_name.slice(0, 3)}
            pictureStyle={tw`h-16 w-16 rounded-3`}
            isFaded={isCancelled}
          />
          {isCancelled ? (
            <TouchableOpacity accessibilityLabel={experience.name} hitSlop={16} onPress={open}>
              <IcChevronRight />
            </TouchableOpacity>
          ) : (
            <IcChevronRight />
          )}
        </View>
      </TicketPart>
    </>
  )
  return (
    <View {...groupLabel(experience.name)} style={withMarginBottom12 ? tw`mb-3` : tw`mb-6`}>
      {isCancelled ? ticket : <TouchableOpacity onPress={open}>{ticket}</TouchableOpacity>}
      {!!(mayAct || complain_id) && (
        <>
          <TicketPerforation />
          <TicketPart end="bottom">
            <Actions {...host} data={data} />
            {status === 'completed' && can_review && (
              <ButtonNew
                mode="ghost"
                style="py-2.5"
                onPress={() =>
                  service.push(name.REVIEW_EXPERIENCE, {
                    bookingId: booking_id,
                    experienceId: experience.experience_id,
                  })
                }
              >
                {tCA('write_a_review')}
              </ButtonNew>
            )}
            {!!complain_id && (
              <Action
                text="view_complaint_details"
                onPress={() => service.push(name.COMPLAINT_DETAIL, { complaintId: complain_id })}
              />
            )}
          </TicketPart>
        </>
      )}
    </View>
  )
})

function Actions({
  data,
  onPressCancel,
  onPressReschedule,
  isLoadingReschedule,
}: Omit<Props, 'withMarginBottom12'>) {
  const { booking_id, status, experience, adult_participant, child_participant } = data
  const canCancel = data.can_cancel && cancellable.includes(status)
  const canMove = data.can_reschedule && status === 'confirmed'
  if (!canCancel && !canMove) return null
  return (
    <View style={tw`-my-2 flex-row gap-3`}>
      {canCancel && (
        <Action text="cancel_purchase" onPress={onPressCancel(booking_id, experience.cancellation_terms)} />
      )}
      {canMove && (
        <Action
          text="request_reschedule"
          isLoading={isLoadingReschedule}
          onPress={onPressReschedule(
            booking_id,
            experience.experience_id,
            adult_participant,
            child_participant,
          )}
        />
      )}
    </View>
  )
}

const Action = ({ text, isLoading, onPress }: { text: TextKey; isLoading?: boolean; onPress(): void }) => (
  <TouchableOpacity
    accessibilityLabel={translator.t(text)}
    aria-busy={isLoading}
    disabled={isLoading}
    style={tw`flex-1`}
    boxProps={{ style: tw`min-h-11 items-center justify-center` }}
    onPress={onPress}
  >
    {isLoading ? (
      <ActivityIndicator unFull />
    ) : (
      <Typography type="Small-Semibold" color="blue50" style="text-center">
        {translator.t(text)}
      </Typography>
    )}
  </TouchableOpacity>
)
