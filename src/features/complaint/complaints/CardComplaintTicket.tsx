import { View } from 'react-native'
import { IcChevronRight } from '@/asset/icons/actions'
import { BookedExperience } from '@/features/booking/ticket/BookedExperience'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { TicketPart, TicketPerforation } from '@/widgets/cells/TicketCard'
import { Typography } from '@/widgets/text/Typography'
import type { ComplaintListItem } from '../records'
import { DiscussButton } from './DiscussButton'

interface Props {
  item: ComplaintListItem
  onPress(): void
}

/** A complaint in a list, with a button to its conversation with customer service if there is one. */
export function CardComplaintTicket({ item, onPress }: Props) {
  const { experience, service_id } = item
  const { t } = translator
  const tickets = experience.type === 'online' ? 1 : item.total_participant
  return (
    <View style={tw`mb-4 gap-3`}>
      <TouchableOpacity onPress={onPress}>
        <TicketPart end="top">
          <View style={tw`flex-row items-center justify-between gap-3`}>
            <Typography type="xSmall-Semibold" color="red50" containerStyle="flex-1">
              {item.status_name}
            </Typography>
            <Typography type="xSmall-Regular" color="black40">
              {translator.count(tickets, 'ticket_issued')}
            </Typography>
          </View>
        </TicketPart>
        <TicketPerforation />
        <TicketPart>
          <View style={tw`flex-row items-center gap-3`}>
            <BookedExperience {...item} pictureStyle={tw`h-[53px] w-[53px] rounded-2`} />
            <IcChevronRight />
          </View>
        </TicketPart>
        <TicketPerforation />
        <TicketPart end="bottom">
          <Typography type="Small-Semibold" color="blue50" style="text-center">
            {t('view_complaint_details')}
          </Typography>
        </TicketPart>
      </TouchableOpacity>
      {!!service_id && (
        <DiscussButton onPress={() => service.push(name.HELP_SERVICE, { service_id, role: 'dovuzezez' })} />
      )}
    </View>
  )
}
