import { View } from 'react-native'
import { IcEmptyI } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import { fonts, tw } from '@/theme'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'

export const MerchantEmptyExperiencePanel = () => (
  <View style={tw`h-90`}>
    <CardEmptyPanel
      icon={<IcEmptyI />}
      title={translator.tCA('no_experience_yet')}
      textTitleStyle={[tw`text-center text-base text-black40`, { fontFamily: fonts.poppinsRegular }]}
    />
  </View>
)
