import { View } from 'react-native'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface SuggestionsProps {
  addresses: string[]
  onPress(address: string): void
}

/** Addresses that match what was typed; screen readers say them as they come. */
export const Suggestions = ({ addresses, onPress }: SuggestionsProps) => (
  <View aria-live="polite">
    {addresses.length > 0 && (
      <View style={tw`mt-2 rounded-4 border border-black20 bg-white px-4 py-1`}>
        {addresses.map((address, i) => (
          <TouchableOpacity
            key={address}
            boxProps={{ style: [tw`min-h-12 justify-center py-3`, i > 0 && tw`border-t border-black20`] }}
            onPress={() => onPress(address)}
          >
            <Typography type="Small-Regular">{address}</Typography>
          </TouchableOpacity>
        ))}
      </View>
    )}
  </View>
)
