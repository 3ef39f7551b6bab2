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
  /** The prices that hold for every slot; `slots` has the separate ones. */
  children: ReactNode
  slots: ReactNode
}

/** What the editors for individual and for group tickets share: the switch to prices per slot, and "Save". */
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
