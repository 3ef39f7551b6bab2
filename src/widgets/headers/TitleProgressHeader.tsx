import { View } from 'react-native'
import { size, themeStyles, tw } from '@/theme'
import { BackButton } from './BackButton'
import { type HeaderProps, HeaderRow } from './HeaderRow'

export function TitleProgressHeader({ route }: HeaderProps<{ step?: number }>) {
  const step = route.params?.step || 1
  const share = 0.25 * step
  return (
    <HeaderRow ground={themeStyles.boxShadow}>
      <BackButton />
      <View
        accessibilityRole="progressbar"
        accessibilityLabel={`${step}/4`}
        accessibilityValue={{ min: 0, max: 100, now: 100 * share }}
        style={[tw`h-2 rounded-2 bg-yellow50`, { width: size.fullWidth * share }]}
      />
    </HeaderRow>
  )
}
