import { View } from 'react-native'
import { ImgGoogleMeet } from '@/asset/images'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { ChoiceRow } from '@/widgets/cells/ChoiceRow'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  type?: 'automatic' | 'manual'
  /** Only for "manual": the automatic option shows the logo of Google Meet instead. */
  label?: string
  desc: string
  active?: boolean
  onPress?(): void
}

/** One way in which guests get the link of an online experience. */
export const UrlOptionCell = ({ type, label, desc, active = false, onPress }: Props) => (
  <View style={tw.style('rounded-4 border px-4 py-2', active ? 'border-blue50 bg-blue10' : 'border-black20')}>
    <ChoiceRow role="radio" markSize={24} active={active} onPress={onPress}>
      <View style={tw`flex-1 gap-1.5 pr-4`}>
        {type === 'automatic' ? (
          <Image source={ImgGoogleMeet} resizeMode="contain" style={tw`h-6 w-[124px]`} aria-hidden />
        ) : (
          <Typography type="Small-Semibold">{label}</Typography>
        )}
        <Typography type="xSmall-Regular" color="black40">
          {desc}
        </Typography>
      </View>
    </ChoiceRow>
  </View>
)
