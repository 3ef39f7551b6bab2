import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { useUserChange } from '@/state/useUserChange'
import { tw } from '@/theme'
import { ButtonNew } from '../buttons/ButtonNew'
import { Typography } from '../text/Typography'

interface Props {
  onRetry(): void
  text?: string
}

/** Shows instead of content that could not be loaded. */
export function LoadFailed({ onRetry, text = translator.t('failed_load') }: Props) {
  // Tries again after a sign-in, because members may get what a guest is refused. If the screen itself asks
  // again, this component is removed before the effect runs.
  const [users, setUsers] = useState(0)
  useUserChange(() => setUsers(users + 1))
  useEffect(() => {
    if (users) onRetry()
  }, [users])
  return (
    <View style={tw`items-center gap-4 px-5 py-8`}>
      <Typography type="Small-Regular" color="black40" style="text-center">
        {text}
      </Typography>
      <ButtonNew mode="ghost" full={false} style="px-2 py-2.5" onPress={onRetry}>
        {translator.t('retry')}
      </ButtonNew>
    </View>
  )
}
