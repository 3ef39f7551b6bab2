import { View } from 'react-native'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import type { PictureValue } from '@/widgets/images/files'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  title: string
  desc?: string
  source?: PictureValue
  sourceAlt?: PictureValue
  active?: boolean
  onPress?(): void
}

/** A large card for a kind of experience. */
export function TypeExperiencePanel({ title, desc, source, sourceAlt, active = false, onPress }: Props) {
  const content = (
    <>
      <ImageAlt
        source={source}
        sourceAlt={sourceAlt}
        resizeMode="contain"
        style={tw`h-[130px] w-full overflow-hidden rounded-3`}
      />
      <Typography type="Body-Semibold" containerStyle="mt-3">
        {title}
      </Typography>
      {desc && (
        <Typography type="Small-Regular" color="black40" containerStyle="mt-1">
          {desc}
        </Typography>
      )}
    </>
  )
  const frame = tw.style(
    'rounded-4 border p-4',
    active ? 'border-blue50 bg-blue10' : 'border-black20 bg-white',
  )
  if (!onPress) return <View style={frame}>{content}</View>
  return (
    <TouchableOpacity accessibilityRole="radio" aria-checked={active} style={frame} onPress={onPress}>
      {content}
    </TouchableOpacity>
  )
}
