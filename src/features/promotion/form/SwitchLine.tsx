import { View } from 'react-native'
import { type TextKey, translator } from '@/i18n'
import { tw } from '@/theme'
import { SwitchNew } from '@/widgets/choices/SwitchNew'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  label: TextKey
  value: boolean
  disabled?: boolean
  onChange(isOn: boolean): void
}

export const SwitchLine = ({ label, ...choice }: Props) => (
  <View style={tw`flex-row items-center justify-between gap-4`}>
    <Typography type="xSmall-Regular" containerStyle="flex-1">
      {translator.t(label)}
    </Typography>
    <SwitchNew accessibilityLabel={translator.t(label)} {...choice} />
  </View>
)
