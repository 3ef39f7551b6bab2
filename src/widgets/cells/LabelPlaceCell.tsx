import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '../text/Typography'

interface Props {
  title: string
  /** Marks a field that may stay empty. */
  optional?: boolean
  textRight?: string
}

export const LabelPlaceCell = ({ title, optional, textRight }: Props) => (
  <View style={tw`mb-2 flex-row items-center justify-between`}>
    <View style={tw`shrink flex-row items-baseline`}>
      <Typography type="Small-Semibold" containerStyle="shrink">
        {title}
      </Typography>
      {optional && (
        <Typography type="xSmall-Regular" color="gray3">{` (${translator.t('optional')})`}</Typography>
      )}
    </View>
    {!!textRight && (
      <Typography type="xSmall-Regular" color="gray3" containerStyle="ml-4">
        {textRight}
      </Typography>
    )}
  </View>
)
