import { type StyleProp, Text, type TextStyle } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '../text/Typography'

interface Props {
  error?: string[]
  style?: StyleProp<TextStyle>
  nativeID?: string
}

/** The messages below a `DefaultTextInput`. */
export const ErrorInput = ({ error, style, nativeID }: Props) =>
  error ? (
    <Text
      nativeID={nativeID}
      accessibilityLiveRegion="polite"
      style={[tw`ml-5 mt-2 max-w-full font-poppinsRegular text-left text-sm text-primaryRed`, style]}
    >
      {error.join(', ')}
    </Text>
  ) : null

/** The messages below an `InputTextNew` or a `FormRow`. */
export const ErrorInputNew = ({ error = [], nativeID }: Pick<Props, 'error' | 'nativeID'>) =>
  error.length > 0 && (
    <Typography
      type="xSmall-Regular"
      color="redError"
      containerStyle="pt-1"
      nativeID={nativeID}
      accessibilityLiveRegion="polite"
    >
      {error.join(', ')}
    </Typography>
  )
