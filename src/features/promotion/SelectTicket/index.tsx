import { useState } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { CheckBoxCell } from '@/widgets/cells/CheckBoxCell'
import { CheckboxNew } from '@/widgets/choices/CheckboxNew'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import type { TicketKind } from '../business/records'
import { PickerFooter } from '../discount/PickerFooter'
import { type TicketEntry, ticketsOf } from '../discount/selection'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SELECT_TICKET]: {
      tickets: TicketEntry[]
      /** The kinds that the experience sells. */
      availableTickets: TicketKind[]
      callback(tickets: TicketEntry[]): void
    }
  }
}

/** Lets the business choose the kinds of tickets that a discount applies to. */
export default function SelectTicket({ route: { params } }: ScreenProps<typeof name.SELECT_TICKET>) {
  const { tickets, availableTickets, callback } = params
  const [chosen, setChosen] = useState(tickets.map(({ id }): TicketKind => id))
  const hasAll = chosen.length === availableTickets.length
  const toggle = (kind: TicketKind) =>
    setChosen(chosen.includes(kind) ? chosen.filter((each) => each !== kind) : [...chosen, kind])
  const save = () => {
    callback(ticketsOf(chosen))
    service.goBack()
  }
  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`gap-3 p-5`}
      ListFooterComponent={<PickerFooter count={chosen.length} onSave={save} />}
    >
      <CheckBoxCell
        title={translator.t('select_all_tickets')}
        active={hasAll}
        onPress={() => setChosen(hasAll ? [] : availableTickets)}
      />
      {ticketsOf(availableTickets).map(({ id, icon: Icon, label: key }) => {
        const label = translator.t(key)
        return (
          <View key={id} style={tw`flex-row items-center gap-3`}>
            <CheckboxNew value={chosen.includes(id)} accessibilityLabel={label} onChange={() => toggle(id)} />
            <SelectBoxNew
              type="Small-Semibold"
              leftIcon={<Icon />}
              iconOrientation="none"
              value={label}
              containerStyle="flex-1"
              onPress={() => toggle(id)}
            />
          </View>
        )
      })}
    </ContainerScrollViewWrap>
  )
}
