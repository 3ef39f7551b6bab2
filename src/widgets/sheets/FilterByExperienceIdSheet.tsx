import { type Ref, useState } from 'react'
import { translator } from '@/i18n'
import { ExperienceChoices, type ExperienceEntry } from './ExperienceChoices'
import { Sheet, type SheetHandle } from './Sheet'

interface Props<Entry> {
  ref?: Ref<SheetHandle>
  list?: readonly Entry[]
  onSubmit?(entry: Entry): void
  closeFnc?(): void
}

/** Lets the user choose one of the experiences; the last choice stays marked. */
export function FilterByExperienceIdSheet<Entry extends ExperienceEntry>(props: Props<Entry>) {
  const { list = [], onSubmit } = props
  const [activeId, setActive] = useState<number | string>(0)
  const chosen = list.find((entry) => entry.experience_id === activeId)
  const title = translator.t('what_business_do_you_want_to_see')
  return (
    <Sheet ref={props.ref} closeFnc={props.closeFnc} height="full" isList label={title}>
      {(_, close) => (
        <ExperienceChoices
          {...{ title, list, close }}
          role="radio"
          isChosen={(entry) => entry === chosen}
          onPress={(entry) => setActive(entry.experience_id)}
          onSubmit={() => onSubmit?.(chosen!)}
        />
      )}
    </Sheet>
  )
}
