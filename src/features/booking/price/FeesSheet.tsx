import type { Ref } from 'react'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { InfoSheet } from '@/widgets/sheets/InfoSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'

/** Explains the fees on a bill. */
export const FeesSheet = ({ ref }: { ref: Ref<SheetHandle> }) => (
  <InfoSheet
    ref={ref}
    isCancelInfo
    withCloseButton
    titleStyle={tw`text-left`}
    title={translator.t('fees_charged_to_dovuzezez')}
    desc={translator.t('every_experience_will_be_charge')}
  />
)
