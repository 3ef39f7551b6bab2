import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { ChoiceModal } from './ChoiceModal'
import { type WeekdayChoice, weekdayChoices } from './hours'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MODAL_CHOOSE_DAYS]: { selectedDay: WeekdayChoice; cb(day: WeekdayChoice): void }
  }
}

export default function ModalChooseDays({ route }: ScreenProps<typeof name.MODAL_CHOOSE_DAYS>) {
  const { selectedDay, cb } = route.params
  return (
    <ChoiceModal
      title={translator.tCA('choose_day')}
      entries={weekdayChoices()}
      selected={selectedDay}
      cb={cb}
    />
  )
}
