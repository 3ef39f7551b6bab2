import type { Ref } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { IcExcel, IcPDF } from '@/asset/icons/services'
import { tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'
import { Sheet, type SheetHandle } from './Sheet'
import { SheetTitle } from './SheetTitle'

const formats = [
  { value: 'pdf', label: 'Pdf', Icon: IcPDF },
  { value: 'excel', label: 'Excel', Icon: IcExcel },
] as const

interface Props {
  ref?: Ref<SheetHandle>
  title?: string
  isDownloadOption?: boolean
  /** Called for each option: returns the function that a press on it runs. */
  onPressOption?(value: (typeof formats)[number]['value']): (() => void) | undefined
  withCloseButton?: boolean
  closeFnc?(): void
  titleStyle?: StyleProp<TextStyle>
  viewTitleStyle?: StyleProp<ViewStyle>
  /** Replaces the style of the box around the options. */
  viewDescStyle?: StyleProp<ViewStyle>
}

/** Lets the user choose the format of a download. */
export const OptionSheet = ({ title = '', isDownloadOption, onPressOption, ...props }: Props) => (
  <Sheet
    ref={props.ref}
    closeFnc={props.closeFnc}
    withCloseButton={props.withCloseButton}
    margin={50}
    label={title}
  >
    <SheetTitle style={props.titleStyle} containerStyle={[tw`my-6`, props.viewTitleStyle]}>
      {title}
    </SheetTitle>
    {isDownloadOption && (
      <View style={props.viewDescStyle ?? tw`flex-row gap-3`}>
        {formats.map(({ value, label, Icon }) => {
          const press = onPressOption?.(value)
          return (
            <TouchableOpacity
              key={value}
              style={tw`flex-1 py-4 rounded-4 border border-black20`}
              boxProps={{ style: tw`items-center gap-2` }}
              onPress={() => press?.()}
            >
              <Icon />
              <Typography type="Small-Semibold">{label}</Typography>
            </TouchableOpacity>
          )
        })}
      </View>
    )}
  </Sheet>
)
