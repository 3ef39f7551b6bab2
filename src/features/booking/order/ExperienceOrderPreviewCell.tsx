import { View } from 'react-native'
import { IcOnline } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** A storage key. */
  image?: string
  name?: string
  /** All languages in one text, separated by commas. */
  language?: string
  duration?: string
  isOnline?: boolean
}

export function ExperienceOrderPreviewCell({ image, name = '', language = '', duration, isOnline }: Props) {
  const { tCA, fromServer } = translator
  return (
    <View style={tw`flex-row items-center gap-4`}>
      {image ? (
        <ImageAlt source={image} resizeMode="cover" style={{ width: 79, height: 83, borderRadius: 10 }} />
      ) : (
        <Shimmer>
          <Grey style={{ width: 79, height: 83, borderRadius: 10 }} />
        </Shimmer>
      )}
      <View style={tw`flex-1 gap-1`}>
        <Typography type="Small-Semibold" numberOfLines={2}>
          {name}
        </Typography>
        <View style={tw`flex-row items-center gap-1`}>
          {isOnline && <IcOnline width={16} height={16} />}
          <Typography type="xSmall-Regular" color="black40" numberOfLines={1} containerStyle="shrink">
            {`${tCA(isOnline ? 'online' : 'offline')} - ${fromServer(language)}`}
          </Typography>
        </View>
        <Typography type="xSmall-Regular" color="black40">
          {duration}
        </Typography>
      </View>
    </View>
  )
}
