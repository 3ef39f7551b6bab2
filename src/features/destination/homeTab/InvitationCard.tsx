import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { colors, tw } from '@/theme'
import { Glyph } from '@/widgets/base/Glyph'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  picture: ReactNode
  title?: string
  text: string
  /** What the button does, for screen readers. */
  label?: string
  onPress?(): void
  style?: StyleProp<ViewStyle>
}

/** A light blue card that suggests something to do; only its button can be pressed. */
export const InvitationCard = ({ picture, title, text, label, onPress, style }: Props) => (
  <View style={[tw`overflow-hidden rounded-6 bg-blue10 p-5`, style]}>
    <View style={[tw`absolute -right-10 -top-12 h-36 w-36 rounded-full bg-white opacity-50`]} />
    <View style={[tw`absolute -bottom-16 right-16 h-32 w-32 rounded-full bg-white opacity-40`]} />
    {picture}
    <View style={tw`mt-3 flex-row items-end gap-4`}>
      <View style={tw`flex-1 gap-1`}>
        {!!title && (
          <Typography type="Heading3" role="heading">
            {title}
          </Typography>
        )}
        <Typography type="Small-Regular" color="black50">
          {text}
        </Typography>
      </View>
      {onPress && (
        <TouchableOpacity
          accessibilityLabel={label}
          hitSlop={8}
          boxProps={{ style: tw`h-11 w-11 items-center justify-center rounded-full bg-yellow50` }}
          onPress={onPress}
        >
          <Glyph name="md-arrow-forward" color={colors.white} />
        </TouchableOpacity>
      )}
    </View>
  </View>
)
