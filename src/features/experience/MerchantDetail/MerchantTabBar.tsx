import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { FilterChips } from '@/widgets/choices/FilterChips'

interface Props {
  activeTab: number
  setActiveTab(tab: number): void
}

export const MerchantTabBar = ({ activeTab, setActiveTab }: Props) => (
  <View style={tw`bg-white px-5 py-3`}>
    <FilterChips
      color="black40"
      selected={activeTab}
      options={[
        { id: 0, label: translator.tCA('experience') },
        { id: 1, label: translator.tCA('info_and_photo') },
      ]}
      onPress={setActiveTab}
    />
  </View>
)
