import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '../buttons/Button'
import { ChoiceRow } from '../cells/ChoiceRow'
import { CloseButton } from './CloseButton'
import { SheetList } from './SheetList'
import { SheetTitle } from './SheetTitle'

export interface ExperienceEntry {
  /** "all" in the entry that stands for all experiences. */
  experience_id: number | string
  name: string
}

interface Props<Entry> {
  title: string
  list: readonly Entry[]
  /** "radio" if one can be chosen, "checkbox" if several can. */
  role: 'radio' | 'checkbox'
  isChosen(entry: Entry): boolean
  onPress(entry: Entry): void
  onSubmit(): void
  close(): void
}

/** The content of a sheet with `isList` in which the user chooses experiences. */
export function ExperienceChoices<Entry extends ExperienceEntry>(props: Props<Entry>) {
  const { title, list, role, isChosen, onPress, onSubmit, close } = props
  return (
    <>
      <SheetList
        data={list}
        keyExtractor={({ experience_id }) => String(experience_id)}
        extraData={isChosen}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <>
            <CloseButton onPress={close} />
            <SheetTitle containerStyle={tw`mb-4`}>{title}</SheetTitle>
          </>
        }
        renderItem={({ item }) => (
          <ChoiceRow role={role} label={item.name} active={isChosen(item)} onPress={() => onPress(item)} />
        )}
      />
      <Button
        text={translator.tCA('choose')}
        marginTop={16}
        disabled={!list.some(isChosen)}
        onPress={() => {
          onSubmit()
          close()
        }}
      />
    </>
  )
}
