import { View } from 'react-native'
import { IcWarningOutline } from '@/asset/icons/states'
import { colors, tw } from '@/theme'
import { Touchable } from '../base/Touchable'
import { Typography } from '../text/Typography'

interface Props {
  label: string
  /** Opens the explanation of the section. */
  onPress?(): void
}

export const LabelFilterCell = ({ label, onPress }: Props) => (
  <View style={tw`mb-2 flex-row items-center`}>
    <Typography type="Small-Semibold" role="heading" containerStyle="shrink">
      {label}
    </Typography>
    {onPress && (
      <Touchable
        accessibilityLabel={label}
        rippleCentered
        rippleDuration={100}
        hitSlop={15}
        style={tw`ml-2`}
        onPress={onPress}
      >
        <IcWarningOutline width={14} height={14} stroke={colors.blue} />
      </Touchable>
    )}
  </View>
)
