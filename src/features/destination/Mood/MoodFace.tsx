import { View } from 'react-native'
import { ImgMood } from '@/asset/images'
import type { MoodRecord } from '@/features/contribution/records'
import { tw } from '@/theme'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Pop } from './Pop'

interface Props {
  moods: MoodRecord[]
  selected: MoodRecord
}

/** The face of the chosen mood. All faces are rendered, so that they change as fast as a finger moves. */
export function MoodFace({ moods, selected }: Props) {
  const faces = [{ mood_id: 0, icon_s3: ImgMood, icon: undefined }, ...moods]
  return (
    <Pop on={selected.mood_id}>
      <View style={tw`w-[140px] h-[140px] rounded-full overflow-hidden`}>
        {faces.map(({ mood_id, icon_s3, icon }) => (
          <ImageAlt
            key={mood_id}
            source={icon_s3}
            sourceAlt={icon}
            resizeMode="cover"
            style={[tw`absolute inset-0`, { opacity: mood_id === selected.mood_id ? 1 : 0 }]}
          />
        ))}
      </View>
    </Pop>
  )
}
