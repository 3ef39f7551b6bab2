import { View } from 'react-native'
import { colors, tw } from '../../theme'
import { CheckboxNew } from '../choices/CheckboxNew'
import { RadioNew } from '../choices/RadioNew'
import { RadioRowNew } from '../choices/RadioRowNew'
import { SwitchNew } from '../choices/SwitchNew'
import { Sample } from './Sample'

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
    <Sample name="RadioNew, RadioRowNew">
      <View style={tw`mb-4 flex-row gap-4`}>
        <RadioNew />
        <RadioNew value />
      </View>
      <RadioRowNew labels={['Fixed cut', 'Percentage']} />
    </Sample>
  </>
)
