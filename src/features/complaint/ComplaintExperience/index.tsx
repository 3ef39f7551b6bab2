import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { TicketPlaceholder } from '@/features/booking/ticket/TicketPlaceholder'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { RadioNew } from '@/widgets/choices/RadioNew'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import { complaint } from '../actions'
import type { ComplaintBooking } from '../records'

/** The bookings that a traveller can complain about. */
export default function ComplaintExperience() {
  const dispatch = useDispatch()
  const chosen = useSelector(selectors.selectedBookingComplaint)
  const bookings = useSelector(selectors.dataBookingListComplaint)
  const load = useAnswer<ComplaintBooking[]>(complaint.bookingListComplaint)
  useDidMount(load.load)
  const choose = (booking: ComplaintBooking) => {
    dispatch(complaint.setBookingComplaint({ booking }))
    service.goBack()
  }
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`p-5`}>
      {bookings.length ? (
        <View accessibilityRole="radiogroup" style={tw`gap-4`}>
          {bookings.map((each) => (
            <Choice
              key={each.booking_id}
              {...each}
              isChosen={each.booking_id === chosen.booking_id}
              onPress={() => choose(each)}
            />
          ))}
        </View>
      ) : (
        <Loaded of={load} placeholder={<TicketPlaceholder />} />
      )}
    </ContainerScrollViewWrap>
  )
}

interface ChoiceProps extends ComplaintBooking {
  isChosen: boolean
  onPress(): void
}

const Choice = ({ booking_number, book_date_format, experience, isChosen, onPress }: ChoiceProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isChosen}
    style={tw`rounded-4 border ${isChosen ? 'border-blue50' : 'border-outline'}`}
    boxProps={{ style: tw`gap-3 p-4` }}
    onPress={onPress}
  >
    <View style={tw`flex-row items-center justify-between gap-3`}>
      <Typography type="xSmall-Regular" color="black40" containerStyle="flex-1">
        {`${translator.t('purchase_id')} : ${booking_number}`}
      </Typography>
      <RadioNew value={isChosen} />
    </View>
    <View style={tw`flex-row items-center gap-3`}>
      <ImageAlt source={experience.image} style={tw`h-[53px] w-[53px] rounded-2`} />
      <View style={tw`flex-1 gap-1`}>
        <Typography type="Small-Semibold">{experience.name}</Typography>
        <Typography type="xSmall-Regular" color="black40">
          {book_date_format}
        </Typography>
      </View>
    </View>
  </TouchableOpacity>
)
