import { type Ref, useState } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '../buttons/Button'
import { ChoiceRow } from '../cells/ChoiceRow'
import { Sheet, type SheetHandle } from './Sheet'
import { SheetTitle } from './SheetTitle'

interface StatusEntry {
  status: string
  text: string
}

interface Props<Entry> {
  /** Opened with the status that the list shows now. */
  ref?: Ref<SheetHandle<string | undefined>>
  list?: readonly Entry[]
  onSubmit?(entry: Entry): void
  closeFnc?(): void
}

/** Lets the user choose one status for a list. */
export function FilterByStatusSheet<Entry extends StatusEntry>({ list = [], ...props }: Props<Entry>) {
  const title = translator.t('what_status_wanna_see')
  return (
    <Sheet ref={props.ref} closeFnc={props.closeFnc} withCloseButton margin={60} label={title}>
      {(status, close) => (
        <>
          <SheetTitle containerStyle={tw`mb-4`}>{title}</SheetTitle>
          <Statuses
            list={list}
            status={status ?? 'all'}
            onChoose={(entry) => {
              props.onSubmit?.(entry)
              close()
            }}
          />
        </>
      )}
    </Sheet>
  )
}

interface StatusesProps<Entry> {
  list: readonly Entry[]
  status: string
  onChoose(entry: Entry): void
}

function Statuses<Entry extends StatusEntry>({ list, status, onChoose }: StatusesProps<Entry>) {
  const [activeStatus, setActive] = useState(status)
  const chosen = list.find((entry) => entry.status === activeStatus)
  return (
    <>
      <View accessibilityRole="radiogroup">
        {list.map((entry) => (
          <ChoiceRow
            key={entry.status}
            role="radio"
            label={entry.text}
            active={entry === chosen}
            onPress={() => setActive(entry.status)}
          />
        ))}
      </View>
      <Button
        text={translator.tCA('choose')}
        marginTop={24}
        disabled={!chosen}
        onPress={() => chosen && onChoose(chosen)}
      />
    </>
  )
}
