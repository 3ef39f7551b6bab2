import { View } from 'react-native'
import { IcStars } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  subject: 'this_destination' | 'label_review_experience'
  value: number
  /** The value as it is shown, where that differs. */
  text?: string
}

function verdictOn(value: number) {
  if (value >= 4) return 'highly_recommended'
  return value >= 3 ? 'recommended' : 'less_recommended'
}

/** The average of the given stars, with a verdict. Nothing shows until stars are given. */
export const RatingSummary = ({ subject, value, text = String(value) }: Props) =>
  value > 0 && (
    <View style={tw`mt-4 flex-row items-center gap-2 rounded-3 border border-outline p-4`}>
      <View style={tw`flex-1`}>
        <Typography type="xSmall-Regular">{translator.t(subject)}</Typography>
        <Typography type="Body-Semibold" color="blue50">
          {translator.t(verdictOn(value))}
        </Typography>
      </View>
      <IcStars width={24} height={24} fill={colors.blue50} />
      <Typography type="Heading3-Semibold">{text}</Typography>
    </View>
  )
