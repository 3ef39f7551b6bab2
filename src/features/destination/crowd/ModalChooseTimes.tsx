import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { ChoiceModal } from './ChoiceModal'
import { bands, type PopularHourBand } from './hours'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.MODAL_CHOOSE_TIMES]: { selectedTime: PopularHourBand; cb(time: PopularHourBand): void }
  }
}

export default function ModalChooseTimes({ route }: ScreenProps<typeof name.MODAL_CHOOSE_TIMES>) {
  const { selectedTime, cb } = route.params
  return <ChoiceModal title={translator.tCA('choose_time')} entries={bands} selected={selectedTime} cb={cb} />
}
