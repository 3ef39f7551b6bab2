import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { experience } from '@/features/experience/actions'
import type { BookedSlot, MovedExperience } from '@/features/experience/records'
import { BookingCardCell } from '@/features/experience/tickets/BookingCardCell'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { today } from '@/utilities/time'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { Typography } from '@/widgets/text/Typography'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.LIST_SLOT_AGENDA]: {
      slotList: BookedSlot[]
      experienceId: number
      oldBookDate: string
      experienceData: MovedExperience
    }
  }
}

/** The business chooses the booked slot that it wants to move to another day. */
export default function ListSlotAgenda({ route: { params } }: ScreenProps<typeof name.LIST_SLOT_AGENDA>) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const [chosen, setChosen] = useState<number>()
  const { t, tCA } = translator

  const choose = ({ slot_id }: BookedSlot) =>
    dispatch(
      experience.getExperienceCalendar({
        experienceId: params.experienceId,
        onStart: () => setChosen(slot_id),
        onDone: () => setChosen(undefined),
        cb({ data }) {
          if (!navigation.isFocused()) return
          service.push(name.CALENDAR_LIST, {
            ...params,
            disabledDays: data?.disabled_days,
            from: 'agenda',
            selectedFilterDate: today(),
            oldSlotId: slot_id,
          })
        },
      }),
    )

  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      data={params.slotList}
      keyExtractor="slot_id"
      flatListStyle={tw`pb-6`}
      flatListProps={{
        extraData: chosen,
        ListHeaderComponent: (
          <View style={tw`gap-1 pb-5`}>
            <Typography type="Heading2" role="heading">
              {tCA('select_slot')}
            </Typography>
            <Typography type="Small-Regular" color="black40">
              {t('select_type_of_slot_reschedule')}
            </Typography>
          </View>
        ),
      }}
      renderItem={({ item }) => (
        <View style={tw`pb-3`}>
          <BookingCardCell
            slotAgenda
            date={`Slot ${item.slot}`}
            time={`${item.open_time} - ${item.close_time} (${item.timezone})`}
            desc={`${item.total_booked}/${item.quota} ${t('visitor')}`}
            canReschedule={item.can_reschedule}
            isLoading={chosen === item.slot_id}
            onPress={() => choose(item)}
          />
        </View>
      )}
    />
  )
}
