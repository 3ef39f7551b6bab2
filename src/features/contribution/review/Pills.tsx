import { View } from 'react-native'
import { tw } from '@/theme'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface Pill {
  label: string
  /** The icon's storage key; `icon` is its URL, for when the key is missing. */
  icon_s3?: string
  icon?: string
}

/** What a reviewer picked from a list, each entry in a round frame. */
export const Pills = ({ pills }: { pills: readonly Pill[] }) => (
  <View style={tw`flex-row flex-wrap gap-2`}>
    {pills.map(({ label, icon_s3, icon }) => (
      <View
        key={label}
        style={tw`flex-row items-center gap-1.5 rounded-full border border-black20 px-3 py-1.5`}
      >
        {!!(icon_s3 || icon) && (
          <ImageAlt source={icon_s3} sourceAlt={icon} resizeMode="contain" style={tw`h-4 w-4`} />
        )}
        <Typography type="xSmall-Regular" color="black50">
          {label}
        </Typography>
      </View>
    ))}
  </View>
)
