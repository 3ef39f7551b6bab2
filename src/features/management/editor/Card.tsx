import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { IcInfo } from '@/asset/icons/states'
import { themeStyles, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { LabelIconCell } from '@/widgets/cells/LabelIconCell'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  title?: string
  /** Opens an explanation; without it the card shows no info icon. */
  onShowInfo?(): void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** One section of the experience editor. */
export const Card = ({ title, onShowInfo, style, children }: Props) => (
  <View style={[tw`rounded-4 border border-outline bg-white p-4`, themeStyles.cardShadow, style]}>
    {title && (
      <LabelIconCell
        title={title}
        icon={onShowInfo && <IcInfo width={20} height={20} />}
        iconLabel={`Info: ${title}`}
        onPress={onShowInfo}
      />
    )}
    {children}
  </View>
)

export const EditorLink = ({ text, onPress }: { text: string; onPress(): void }) => (
  <TouchableOpacity
    style={tw`self-start`}
    boxProps={{ style: tw`min-h-11 justify-center` }}
    onPress={onPress}
  >
    <Typography type="Small-Semibold" color="blue50" style="underline">
      {text}
    </Typography>
  </TouchableOpacity>
)
