import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import type { ReviewFile } from '../records'
import { Still } from './Still'

/** The last picture shown says how many more there are. */
const maxShown = 4

/** Tiles shrink where needed, so that they fit beside each other on every phone. */
const tile = { width: 56, aspectRatio: 1, flexShrink: 1 }

interface Props {
  files: readonly (ReviewFile | undefined)[]
  /** Called with the index of the tapped picture. */
  onPress(first: number): void
}

/** A row with small pictures of a review or tip. */
export const MediaRow = ({ files, onPress }: Props) => (
  <View style={tw`flex-row gap-3`}>
    {files.slice(0, maxShown).map((file, i) => {
      if (!file) return <View key={i} style={[tile, tw`rounded-3 bg-iceBlue`]} />
      const more = i === maxShown - 1 && files.length > maxShown ? `+${files.length - maxShown}` : ''
      return (
        <TouchableOpacity
          key={i}
          accessibilityLabel={`${translator.t('photo')} ${more}`}
          style={tile}
          boxProps={{ style: tw`fill` }}
          onPress={() => onPress(i)}
        >
          <Still file={file} style={tw`fill rounded-3`} />
          {!!more && (
            <View style={tw`absolute inset-0 items-center justify-center rounded-3 bg-overlay50`}>
              <Typography type="Small-Semibold" color="white">
                {more}
              </Typography>
            </View>
          )}
        </TouchableOpacity>
      )
    })}
  </View>
)
