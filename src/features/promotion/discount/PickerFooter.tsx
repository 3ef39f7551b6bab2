import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { Typography } from '@/widgets/text/Typography'

/** How many entries are chosen, and the button that saves them. */
export const PickerFooter = ({ count, onSave }: { count: number; onSave(): void }) => (
  <View
    style={tw`flex-row flex-wrap items-center justify-between gap-x-4 gap-y-2 border-t border-black20 bg-white px-5 py-3`}
  >
    <Typography type="Small-Semibold">{`${count} ${translator.tCA('selected')}`}</Typography>
    <ButtonNew full={false} disabled={!count} onPress={onSave}>
      {translator.tCA('save')}
    </ButtonNew>
  </View>
)
