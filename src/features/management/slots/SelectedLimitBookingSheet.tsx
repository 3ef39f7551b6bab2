import type { Ref } from 'react'
import { useWindowDimensions } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { RadioButtonOptionCell } from '@/widgets/cells/RadioButtonOptionCell'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetList } from '@/widgets/sheets/SheetList'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'

interface Props<Option> {
  ref: Ref<SheetHandle>
  label?: string
  data: readonly Option[]
  /** The `id` of the chosen option. */
  activeValue?: string
  onSelectedValue(option: Option, index: number): void
}

/** Deadlines or times to choose from. A tap on a row chooses it at once; the button only closes the sheet. */
export function SelectedLimitBookingSheet<Option extends { id: string; name: string }>(props: Props<Option>) {
  const { ref, label = translator.t('choose_booking_deadline'), data, activeValue, onSelectedValue } = props
  const { height, fontScale } = useWindowDimensions()
  const rows = Math.min(height / 2, data.length * 44 * Math.max(1, fontScale))
  return (
    <Sheet ref={ref} height={rows + 180} isList label={label}>
      {(_, close) => (
        <>
          <SheetTitle containerStyle={tw`mb-3 mt-2`}>{label}</SheetTitle>
          <SheetList
            data={data}
            keyExtractor={({ id }) => id}
            extraData={activeValue}
            initialNumToRender={16}
            accessibilityRole="radiogroup"
            renderItem={({ item, index }) => (
              <RadioButtonOptionCell
                label={item.name}
                active={item.id === activeValue}
                onPress={() => onSelectedValue(item, index)}
              />
            )}
          />
          <Button text={translator.t('choose')} marginTop={12} onPress={close} />
        </>
      )}
    </Sheet>
  )
}
