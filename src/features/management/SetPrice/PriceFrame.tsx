import type { ReactNode } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import type { PriceEdit } from '../prices/records'
import { InfoTicketPerSlotCell } from './InfoTicketPerSlotCell'

interface Props {
  edit: PriceEdit
  isPerSlot: boolean
  onChangeToggle(): void
  onSave(): void
  /** The general prices, and those of the slots. */
  children: ReactNode
  slots: ReactNode
}

/** What both kinds of editors have: the switch to prices per slot, and the button that hands all back. */
export function PriceFrame({ edit, isPerSlot, onChangeToggle, onSave, children, slots }: Props) {
  const { slotTime = [], dataBooking, duration, experience_id } = edit
  const addSlot = () =>
    duration &&
    service.push(name.BOOKING_SLOT_EXPERIENCE, {
      data: dataBooking,
      duration,
      screen: 'menu',
      experience_id,
    })
  return (
    <FormScreen scrollViewStyle={tw`gap-4`} button={{ text: translator.t('save'), onPress: onSave }}>
      {children}
      <View style={tw`border-t border-black20`} />
      <InfoTicketPerSlotCell
        active={isPerSlot}
        hasSlot={slotTime.length > 0}
        addSlot={addSlot}
        onChangeToggle={onChangeToggle}
      />
      {isPerSlot && slots}
    </FormScreen>
  )
}
