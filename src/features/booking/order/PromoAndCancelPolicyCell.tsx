import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

export const PromoAndCancelPolicyCell = ({ onPressLearnMore }: { onPressLearnMore?(): void }) => (
  <View style={tw`py-5`}>
    <Typography type="Body-Semibold" role="heading">
      {translator.tCA('cancellation_policy').trim()}
    </Typography>
    <TouchableOpacity
      style={tw`self-start`}
      boxProps={{ style: tw`min-h-11 justify-center` }}
      onPress={() => onPressLearnMore?.()}
    >
      <Typography type="Small-Semibold" color="blue50" style="underline">
        {translator.t('learn_more')}
      </Typography>
    </TouchableOpacity>
  </View>
)
