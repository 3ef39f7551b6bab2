import { type StyleProp, Text, type TextStyle } from 'react-native'
import { tw } from '@/theme'

interface Props {
  error?: string[]
  style?: StyleProp<TextStyle>
  nativeID?: string
}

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
