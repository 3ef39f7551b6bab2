import type { Ref } from 'react'
import { translator } from '@/i18n'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { Explanation, type Subject, subjects } from './Explanation'

interface Props {
  ref?: Ref<SheetHandle>
}

const sheet =
  (of: Subject) =>
  ({ ref }: Props) => (
    <Sheet ref={ref} withCloseButton margin={40} label={translator.t(subjects[of].title)}>
      <Explanation of={of} />
    </Sheet>
  )

export const WhatIsCHSESheet = sheet('CHSE')
export const WhatIsCrowdSheet = sheet('crowd')
/** No screen opens it yet. */
export const WhatIsLiveMomentSheet = sheet('liveMoment')
