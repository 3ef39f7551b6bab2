import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

/** One short fact in a frame. No screen shows it yet. */
export const InfoCovidCell = ({ name }: { name: string }) => (
  <View style={tw`h-16 w-[136px] items-center justify-center rounded-4 border-[1.5px] border-black20 px-2`}>
    <Typography type="xSmall-Regular" style="text-center">
      {name}
    </Typography>
  </View>
)
