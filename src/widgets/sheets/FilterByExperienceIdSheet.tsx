import { type Ref, useState } from 'react'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '../buttons/Button'
import { ChoiceRow } from '../cells/ChoiceRow'
import { CloseButton } from './CloseButton'
import { Sheet, type SheetHandle } from './Sheet'
import { SheetList } from './SheetList'
import { SheetTitle } from './SheetTitle'

interface ExperienceEntry {
  /** "all" for the entry that stands for all. */
  experience_id: number | string
  name: string
}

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
        <>
          <SheetList
            data={list}
            keyExtractor={(entry) => String(entry.experience_id)}
            extraData={activeId}
            showsVerticalScrollIndicator={false}
            ListHeaderComponent={
              <>
                <CloseButton onPress={close} />
                <SheetTitle containerStyle={tw`mb-4`}>{title}</SheetTitle>
              </>
            }
            renderItem={({ item }) => (
              <ChoiceRow
                role="radio"
                label={item.name}
                active={item === chosen}
                onPress={() => setActive(item.experience_id)}
              />
            )}
          />
          <Button
            text={translator.tCA('choose')}
            marginTop={16}
            disabled={!chosen}
            onPress={() => {
              if (!chosen) return
              onSubmit?.(chosen)
              close()
            }}
          />
        </>
      )}
    </Sheet>
  )
}
