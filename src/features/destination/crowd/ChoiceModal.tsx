import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { IcSuccessRounded } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { colors, size, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { ModalScreen } from '@/widgets/overlays/ModalScreen'
import { CloseButton } from '@/widgets/sheets/CloseButton'
import { Typography } from '@/widgets/text/Typography'

interface Choice {
  id: number
  name: string
}

interface Props<Entry extends Choice> {
  title: string
  entries: readonly Entry[]
  selected: Entry
  cb(entry: Entry): void
}

/** Lets people choose one of a few entries; the choice takes effect with "Apply". */
export function ChoiceModal<Entry extends Choice>({ title, entries, selected, cb }: Props<Entry>) {
  const [marked, setMarked] = useState(selected)
  const apply = () => {
    cb(marked)
    service.goBack()
  }
  return (
    <ModalScreen>
      <View style={[tw`rounded-t-6 bg-white pb-4 pt-5`, { maxHeight: 0.6 * size.fullHeight }]}>
        <Typography type="Heading3" role="heading" containerStyle="mb-3 items-center px-12">
          {title}
        </Typography>
        <View style={tw`absolute right-5 top-5`}>
          <CloseButton onPress={service.goBack} />
        </View>
        <ScrollView role="radiogroup" aria-label={title} style={tw`shrink`} contentContainerStyle={tw`px-5`}>
          {entries.map((entry, index) => {
            const isMarked = entry.id === marked.id
            return (
              <TouchableOpacity
                key={entry.id}
                accessibilityRole="radio"
                aria-checked={isMarked}
                style={index > 0 && tw`border-t border-black20`}
                boxProps={{ style: tw`min-h-12 flex-row items-center justify-between` }}
                onPress={() => setMarked(entry)}
              >
                <Typography
                  type={isMarked ? 'Small-Semibold' : 'Small-Regular'}
                  color={isMarked ? 'blue' : 'black60'}
                >
                  {entry.name}
                </Typography>
                {isMarked && <IcSuccessRounded width={20} height={20} stroke={colors.blue} />}
              </TouchableOpacity>
            )
          })}
        </ScrollView>
        <Button text={translator.t('apply')} marginTop={12} style={tw`mx-5`} onPress={apply} />
      </View>
    </ModalScreen>
  )
}
