import { type Ref, useState } from 'react'
import { View } from 'react-native'
import type { Icon } from '@/asset/icons/icon'
import { IcMapMarkerExclamation, IcMapMarkerMinus, IcMapMarkerTimes } from '@/asset/icons/places'
import { IcRadioButtonActive, IcRadioButtonInactive } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { Typography } from '@/widgets/text/Typography'

interface Suggestion {
  id: number
  name: string
  icon: Icon
}

const suggestions = (): Suggestion[] => {
  const { tCA } = translator
  return [
    { id: 1, name: tCA('temporarily_close'), icon: IcMapMarkerExclamation },
    { id: 2, name: tCA('permanently_close'), icon: IcMapMarkerTimes },
    { id: 3, name: tCA('not_here'), icon: IcMapMarkerMinus },
    { id: 4, name: tCA('already_moved'), icon: IcMapMarkerTimes },
  ]
}

interface Props {
  ref?: Ref<SheetHandle>
  title?: string
  list?: Suggestion[]
  /** Gets the name of the chosen suggestion. */
  onSubmit(name: string): void
  closeFnc?(): void
}

/** Asks which data of a place is wrong. The choice stays for the next opening. No screen opens it yet. */
export function SuggestEditSheet({ ref, title, list = suggestions(), onSubmit, closeFnc }: Props) {
  const [chosen, setChosen] = useState<Suggestion>()
  return (
    <Sheet ref={ref} withCloseButton margin={55} label={title} closeFnc={closeFnc}>
      <SheetTitle containerStyle={tw`mb-3`}>{title}</SheetTitle>
      <View role="radiogroup">
        {list.map((suggestion) => {
          const isChosen = suggestion.id === chosen?.id
          const Mark = isChosen ? IcRadioButtonActive : IcRadioButtonInactive
          return (
            <TouchableOpacity
              key={suggestion.id}
              accessibilityRole="radio"
              aria-checked={isChosen}
              boxProps={{ style: tw`min-h-14 flex-row items-center gap-3` }}
              onPress={() => setChosen(suggestion)}
            >
              <suggestion.icon />
              <Typography type="Small-Regular" containerStyle="flex-1">
                {suggestion.name}
              </Typography>
              <Mark fill={colors.blue} stroke={colors.blue} />
            </TouchableOpacity>
          )
        })}
      </View>
      <Button
        text={translator.tCA('save')}
        marginTop={16}
        disabled={!chosen}
        onPress={() => chosen && onSubmit(chosen.name)}
      />
    </Sheet>
  )
}
