import { useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { greetingOf } from '@/features/destination/homeTab/daytime'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import { greetingHeight } from './useHomeHeader'

export function GreetingHeader() {
  const { top } = useSafeAreaInsets()
  const [hour] = useState(() => new Date().getHours())
  const { t } = translator
  return (
    <View style={[tw`px-5`, { paddingTop: top + 24, minHeight: greetingHeight, pointerEvents: 'none' }]}>
      <Typography type="Heading1" color="white" role="heading">
        {`${t('good')} ${t(greetingOf(hour))}`}
      </Typography>
      <Typography type="Body-Regular" color="white" containerStyle="mt-1">
        {t('connect_to_adventure_and_share_experience')}
      </Typography>
    </View>
  )
}
