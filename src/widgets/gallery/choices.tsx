import { useState } from 'react'
import { View } from 'react-native'
import { colors, tw } from '@/theme'
import { CheckboxNew } from '../choices/CheckboxNew'
import { FilterChips } from '../choices/FilterChips'
import { RadioNew } from '../choices/RadioNew'
import { RadioRowNew } from '../choices/RadioRowNew'
import { Segments } from '../choices/Segments'
import { Stars } from '../choices/Stars'
import { SwitchNew } from '../choices/SwitchNew'
import { TabPills } from '../choices/TabPills'
import { Sample } from './Sample'

function Rating() {
  const [stars, give] = useState(3)
  return <Stars label="This experience" value={stars} onChange={give} />
}

function Tabs() {
  const [tab, choose] = useState(0)
  const titles = ['Active', 'Not Active']
  return (
    <View style={tw`gap-3`}>
      <TabPills titles={titles} index={tab} onSelect={choose} />
      <Segments tabs={['highlight', 'details', 'reviews']} selected={tab} onSelect={choose} />
      <FilterChips<number>
        options={titles.map((label, id) => ({ id, label }))}
        selected={tab}
        onPress={choose}
      />
    </View>
  )
}

export const Choices = () => (
  <>
    <Sample name="SwitchNew">
      <View style={tw`flex-row gap-4`}>
        <SwitchNew accessibilityLabel="Discount Status" />
        <SwitchNew accessibilityLabel="Discount Status" initialValue />
        <SwitchNew accessibilityLabel="Discount Status" value disabled />
      </View>
    </Sample>
    <Sample name="CheckboxNew">
      <View style={tw`flex-row gap-4`}>
        <CheckboxNew accessibilityLabel="Adult" stroke={colors.black40} />
        <CheckboxNew accessibilityLabel="Adult" initialValue fill={colors.blue50} />
        <CheckboxNew value pressable={false} />
      </View>
    </Sample>
    <Sample name="Stars">
      <Rating />
    </Sample>
    <Sample name="TabPills, Segments, FilterChips">
      <Tabs />
    </Sample>
    <Sample name="RadioNew, RadioRowNew">
      <View style={tw`mb-4 flex-row gap-4`}>
        <RadioNew />
        <RadioNew value />
      </View>
      <RadioRowNew labels={['Fixed cut', 'Percentage']} />
    </Sample>
  </>
)
