import { useRef } from 'react'
import {
  type StyleProp,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native'
import { IcMaximize } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { ButtonNew } from '../buttons/ButtonNew'
import { Sheet, type SheetHandle } from '../sheets/Sheet'
import { Typography } from '../text/Typography'
import { FieldBox } from './FieldBox'

interface Props {
  title?: string
  /** The number of characters, for example "12/150". */
  count: string
  /** The field's own text and settings: both edit the same value. */
  text: TextInputProps
  boxStyle: StyleProp<ViewStyle>
}

/** A button in the corner of a field, and the sheet that it opens to edit a long text. */
export function EnlargedEditor({ title = translator.tCA('order2'), count, text, boxStyle }: Props) {
  const sheet = useRef<SheetHandle>(null)
  const input = useRef<TextInputInstance>(null)
  return (
    <>
      <TouchableOpacity
        accessibilityLabel={title}
        hitSlop={12}
        style={tw`self-end mb-3 ml-2 -mr-1`}
        onPress={() => sheet.current?._onOpen()}
      >
        <IcMaximize />
      </TouchableOpacity>
      <Sheet ref={sheet} height={530} padding={16} handleColor="outline" withCloseButton label={title}>
        <View style={tw`flex-row items-end justify-between gap-3`}>
          <Typography type="Heading3" containerStyle="shrink">
            {title}
          </Typography>
          <Typography type="Small-Regular" color="gray3">
            {count}
          </Typography>
        </View>
        <FieldBox input={input} style={[boxStyle, tw`my-4 h-[300px]`]}>
          {/* Here the return key closes the sheet, instead of going to the next field below it. */}
          <TextInput ref={input} {...text} scrollEnabled onSubmitEditing={() => sheet.current?._onClose()} />
        </FieldBox>
        <ButtonNew onPress={() => sheet.current?._onClose()}>{translator.tCA('done')}</ButtonNew>
      </Sheet>
    </>
  )
}
