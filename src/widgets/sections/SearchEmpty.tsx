import { View } from 'react-native'
import { IcSearchEmpty } from '@/asset/icons/empty'
import { tw } from '@/theme'
import { Typography } from '../text/Typography'

export const SearchEmpty = ({ text = '' }: { text?: string }) => (
  <View style={tw`items-center gap-4 rounded-4 bg-black10 px-6 py-10`}>
    <IcSearchEmpty />
    <Typography type="Small-Regular" color="black40" style="text-center">
      {text}
    </Typography>
  </View>
)
