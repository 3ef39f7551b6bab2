import { View } from 'react-native'
import { IcMaximize } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'
import { TextBox } from './TextBox'

export interface Reason {
  text: string
  isTall: boolean
}

interface Props {
  reason: Reason
  onChange(reason: Reason): void
}

const maxText = 150

export function ReasonBox({ reason, onChange }: Props) {
  const label = translator.t('give_a_reason')
  return (
    <View style={tw`mb-6`}>
      <View style={tw`flex-row justify-between mb-2`}>
        <Typography type="Small-Semibold">{label}</Typography>
        <Typography type="Small-Regular" color="gray3">{`${reason.text.length}/${maxText}`}</Typography>
      </View>
      <TextBox
        multiline
        placeholder={label}
        maxLength={maxText}
        value={reason.text}
        onChangeText={(text) => onChange({ ...reason, text })}
        boxStyle={{ minHeight: reason.isTall ? 300 : 96 }}
      >
        <TouchableOpacity
          accessibilityLabel={label}
          aria-expanded={reason.isTall}
          hitSlop={12}
          style={tw`self-end mb-3 ml-2 -mr-1`}
          onPress={() => onChange({ ...reason, isTall: !reason.isTall })}
        >
          <IcMaximize width={18} height={18} stroke={colors.blue} />
        </TouchableOpacity>
      </TextBox>
    </View>
  )
}
