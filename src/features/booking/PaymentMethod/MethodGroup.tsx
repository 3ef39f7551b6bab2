import { View } from 'react-native'
import { IcChevronDown, IcChevronUp } from '@/asset/icons/actions'
import { IcRadioButtonActive, IcRadioButtonInactive } from '@/asset/icons/states'
import { type TextKey, translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import { MethodPicture } from '../payment/MethodPicture'
import type { PaymentMethodGroup, PaymentMethodOption } from '../records'

const descriptions = {
  bank_transfer: 'you_can_pay_via_atm',
  credit_card: 'you_can_pay_by_cc',
  'e-money': 'pay_instantly_with_ewallet',
} as const

interface Props extends PaymentMethodGroup {
  isFirst: boolean
  isOpen: boolean
  /** The code of the selected payment method. */
  chosen: string
  canPick(method: PaymentMethodOption): boolean
  missingApp(method: PaymentMethodOption): TextKey | undefined
  onToggle(): void
  onPick(method: PaymentMethodOption): void
}

/** A group of payment methods: their logos while it is closed, a list to choose from when it is open. */
export function MethodGroup({ group, group_name, payment_methods, isFirst, isOpen, ...props }: Props) {
  const Chevron = isOpen ? IcChevronUp : IcChevronDown
  return (
    <View style={[tw`py-4`, !isFirst && tw`border-t border-outline`]}>
      <TouchableOpacity
        accessibilityLabel={group_name}
        aria-expanded={isOpen}
        boxProps={{ style: tw`min-h-11 flex-row items-center justify-between` }}
        onPress={props.onToggle}
      >
        <Typography type="Body-Semibold">{group_name}</Typography>
        <Chevron width={24} height={24} />
      </TouchableOpacity>
      <Typography type="xSmall-Regular" color="black40">
        {translator.t(descriptions[group] ?? descriptions['e-money'])}
      </Typography>
      {isOpen ? (
        <View accessibilityRole="radiogroup" style={tw`mt-2`}>
          {payment_methods.map((method) => (
            <Method
              key={method.payment_code}
              method={method}
              isChosen={method.payment_code === props.chosen}
              isDisabled={!props.canPick(method)}
              missingApp={props.missingApp(method)}
              onPress={() => props.onPick(method)}
            />
          ))}
        </View>
      ) : (
        <View aria-hidden style={tw`mt-3 flex-row flex-wrap gap-2`}>
          {payment_methods.map((method) => (
            <MethodPicture key={method.payment_code} {...method} />
          ))}
        </View>
      )}
    </View>
  )
}

interface MethodProps {
  method: PaymentMethodOption
  isChosen: boolean
  isDisabled: boolean
  missingApp: TextKey | undefined
  onPress(): void
}

function Method({ method, isChosen, isDisabled, missingApp, onPress }: MethodProps) {
  const name = translator.fromServer(method.name)
  const Mark = isChosen ? IcRadioButtonActive : IcRadioButtonInactive
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityLabel={name}
      aria-checked={isChosen}
      disabled={isDisabled}
      style={isDisabled && { opacity: 0.4 }}
      boxProps={{ style: tw`min-h-13 flex-row items-center gap-3` }}
      onPress={onPress}
    >
      <MethodPicture {...method} />
      <View style={tw`flex-1 py-2`}>
        <Typography type="Small-Regular">{name}</Typography>
        {missingApp && <Typography type="xSmall-Regular">{translator.t(missingApp)}</Typography>}
      </View>
      <Mark width={20} height={20} />
    </TouchableOpacity>
  )
}
