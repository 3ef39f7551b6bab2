import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { keepTogether } from '@/utilities/keepTogether'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** Counts what is given. */
  aside?: string
  /** Nothing can be sent without an answer: the button is grey until there is one. */
  isRequired?: boolean
  children: string
}

/** One question of a review. */
export const Heading = ({ aside, isRequired, children }: Props) => (
  <View style={tw`mb-3 mt-6 flex-row items-center justify-between gap-3`}>
    <Typography type="Small-Semibold" role="heading" containerStyle="flex-1">
      {isRequired ? `${children} ${keepTogether(`(${translator.t('required')})`, 2)}` : children}
    </Typography>
    {aside && (
      <Typography type="xSmall-Regular" color="gray3">
        {aside}
      </Typography>
    )}
  </View>
)
