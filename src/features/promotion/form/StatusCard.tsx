import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { SwitchNew } from '@/widgets/choices/SwitchNew'
import { Typography } from '@/widgets/text/Typography'
import { Card } from './Card'

interface Props {
  title: string
  isActive: boolean
  onChange(isActive: boolean): void
}

/** Switches a promotion on or off. Only an active one applies during its period. */
export const StatusCard = ({ title, isActive, onChange }: Props) => (
  <Card title={title}>
    <View style={tw`flex-row items-center justify-between`}>
      <Typography type="Small-Regular" color={isActive ? 'blue50' : 'black40'}>
        {translator.t(isActive ? 'active' : 'not_active')}
      </Typography>
      <SwitchNew value={isActive} accessibilityLabel={title} onChange={onChange} />
    </View>
  </Card>
)
