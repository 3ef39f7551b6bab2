import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '../text/Typography'

interface Props {
  /** The part that has been sent, from 0 to 1. */
  part: number
  onGiveUp?(): void
}

/** The progress of an upload. It can be cancelled until all has been sent: after that, the server decides. */
export const UploadProgress = ({ part, onGiveUp }: Props) => {
  const percent = Math.round(part * 100)
  return (
    <View style={tw`mb-3 h-6 flex-row items-center gap-3`}>
      <View
        role="progressbar"
        accessibilityLabel={translator.t('upload_file')}
        aria-valuenow={percent}
        aria-valuemin={0}
        aria-valuemax={100}
        style={tw`h-1 flex-1 overflow-hidden rounded-full bg-blue20`}
      >
        <View style={[tw`h-1 rounded-full bg-blue50`, { width: `${percent}%` }]} />
      </View>
      <Typography type="xSmall-Regular" color="black50">{`${percent}%`}</Typography>
      {onGiveUp && part < 1 && (
        <Typography type="Small-Semibold" color="blue50" onPress={onGiveUp}>
          {translator.t('cancel')}
        </Typography>
      )}
    </View>
  )
}
