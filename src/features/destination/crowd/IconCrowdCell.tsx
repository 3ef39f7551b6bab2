import { View } from 'react-native'
import { IcPadat, IcQuite } from '@/asset/icons/people'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import { crowdText, isQuiet } from './crowd'

interface Props {
  /** The server's word for the crowd level. */
  crowd: string | undefined
  width: number
  height: number
}

export function IconCrowdCell({ crowd, ...size }: Props) {
  const Icon = isQuiet(crowd) ? IcQuite : IcPadat
  return (
    <View style={tw`flex-row items-center justify-center gap-3`} aria-live="polite">
      <Icon {...size} />
      <Typography type="Heading3">{crowdText(crowd)}</Typography>
    </View>
  )
}
