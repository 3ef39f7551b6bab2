import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** Storage keys or addresses; without one the tile stays grey. */
  pictures: (string | undefined)[]
  /** How many pictures are not shown; the last tile says the number. */
  more: number
  onPress(index: number): void
}

/** Small pictures in a row, each of which opens. */
export const Thumbnails = ({ pictures, more, onPress }: Props) => (
  <View style={tw`flex-row flex-wrap gap-3`}>
    {pictures.map((picture, i) => {
      const isLast = more > 0 && i === pictures.length - 1
      return (
        <TouchableOpacity
          key={i}
          accessibilityLabel={`${translator.t('media')} ${i + 1}${isLast ? ` +${more}` : ''}`}
          onPress={() => onPress(i)}
        >
          <View style={tw`h-14 w-14 overflow-hidden rounded-2 bg-black20`}>
            {!!picture && <ImageAlt source={picture} style={tw`h-full w-full`} />}
            {isLast && (
              <View style={tw`absolute inset-0 items-center justify-center bg-overlay50`}>
                <Typography type="Small-Semibold" color="white">{`+${more}`}</Typography>
              </View>
            )}
          </View>
        </TouchableOpacity>
      )
    })}
  </View>
)
