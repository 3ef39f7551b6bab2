import type { Ref } from 'react'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { ChoiceRow } from '@/widgets/cells/ChoiceRow'
import { CloseButton } from '@/widgets/sheets/CloseButton'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetList } from '@/widgets/sheets/SheetList'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'

interface Props {
  ref: Ref<SheetHandle>
  experiences: { experience_id: number; name: string }[]
  marked: number[]
  mark(id: number): void
  choose(): void
}

/** Which experiences are closed. */
export function ChooseSheet({ ref, experiences, marked, mark, choose }: Props) {
  const title = translator.t('which_business_will_be_closed')
  return (
    <Sheet ref={ref} height={375} isList closeOnBack={false} label={title}>
      {(_, close) => (
        <>
          <SheetList
            data={experiences}
            keyExtractor={({ experience_id }) => String(experience_id)}
            extraData={marked}
            ListHeaderComponent={
              <>
                <CloseButton onPress={close} />
                <SheetTitle containerStyle={tw`mb-4`}>{title}</SheetTitle>
              </>
            }
            renderItem={({ item }) => (
              <ChoiceRow
                role="checkbox"
                label={item.name}
                active={marked.includes(item.experience_id)}
                onPress={() => mark(item.experience_id)}
              />
            )}
          />
          <Button
            text={translator.tCA('choose')}
            marginTop={16}
            disabled={!marked.length}
            onPress={() => {
              choose()
              close()
            }}
          />
        </>
      )}
    </Sheet>
  )
}
