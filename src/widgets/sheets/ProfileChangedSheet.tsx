import type { Ref } from 'react'
import { translator } from '@/i18n'
import type { SheetHandle } from './Sheet'
import { SuccessPopUpSheet } from './SuccessPopUpSheet'

interface Props {
  ref: Ref<SheetHandle>
  desc?: string
  closeFnc(): void
}

/** Tells that a traveller's or an owner's data have been saved. */
export const ProfileChangedSheet = ({ desc, ...props }: Props) => (
  <SuccessPopUpSheet
    {...props}
    title={translator.tCA('success_change_profile')}
    desc={desc ?? translator.t('please_continue_adventure_with_kelvaro')}
    buttonText={translator.tCA('continue_browsing')}
  />
)
