import type { Ref } from 'react'
import { translator } from '@/i18n'
import { ExperienceChoices } from '@/widgets/sheets/ExperienceChoices'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'

interface Props {
  ref: Ref<SheetHandle>
  experiences: { experience_id: number; name: string }[]
  marked: number[]
  mark(id: number): void
  choose(): void
}

/** Lets people choose which experiences are closed. */
export function ChooseSheet({ ref, experiences, marked, mark, choose }: Props) {
  const title = translator.t('which_business_will_be_closed')
  return (
    <Sheet ref={ref} height={375} isList closeOnBack={false} label={title}>
      {(_, close) => (
        <ExperienceChoices
          {...{ title, close }}
          list={experiences}
          role="checkbox"
          isChosen={({ experience_id }) => marked.includes(experience_id)}
          onPress={({ experience_id }) => mark(experience_id)}
          onSubmit={choose}
        />
      )}
    </Sheet>
  )
}
