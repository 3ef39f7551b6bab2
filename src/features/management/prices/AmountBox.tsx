import { type ReactNode, useRef, useState } from 'react'
import { StyleSheet, Text, TextInput, type TextInputInstance, View } from 'react-native'
import { colors, tw } from '@/theme'
import { readAmount } from '@/utilities/money'
import { FieldBox } from '@/widgets/inputs/FieldBox'
import { useTyping } from '@/widgets/inputs/fieldText'
import { useFilledIn } from '@/widgets/inputs/filledIn'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  value: string
  /** Called with the digits of the typed text. */
  onChangeText?(digits: string): void
  /** For screen readers. */
  label: string
  /** Stands above the amount. */
  title?: string
  placeholder?: string
  isRupiah?: boolean
  isPercent?: boolean
  /** Stands before the amount. */
  icon?: ReactNode
  /** The most digits that fit in. */
  maxLength?: number
  isWrong?: boolean
  disabled?: boolean
  style?: string
}

/** A small input for a number: two or three fit side by side. */
export function AmountBox({
  label,
  title,
  isRupiah,
  isPercent,
  icon,
  isWrong,
  disabled,
  style = '',
  ...text
}: Props) {
  const input = useRef<TextInputInstance>(null)
  const [hasFocus, setFocus] = useState(false)
  const { value, onChangeText, placeholder = '0', maxLength = Number.POSITIVE_INFINITY } = text
  const fillIn = useFilledIn()
  const type = (text: string) => {
    fillIn()
    const digits = readAmount(text)
    // A number with too many digits is ignored: cut off, it would be another number.
    if (digits !== undefined && digits.length <= maxLength) onChangeText?.(digits)
  }
  const unit = isRupiah ? 'Rp' : isPercent ? '%' : ''
  return (
    <FieldBox
      input={input}
      style={tw.style(
        'min-h-11 justify-center rounded-2 border px-2 py-1',
        isWrong ? 'border-redError' : hasFocus ? 'border-blue50' : 'border-black20',
        disabled ? 'bg-black10' : 'bg-white',
        style,
      )}
    >
      {!!title && (
        <Typography type="xSmall-Regular" color="blue50">
          {title}
        </Typography>
      )}
      <View style={tw`flex-row items-center gap-1`}>
        {icon}
        {!!unit && (
          <Text style={tw.style('font-poppinsRegular text-sm', value ? 'text-black60' : 'text-black40')}>
            {unit}
          </Text>
        )}
        <TextInput
          ref={input}
          accessibilityLabel={label}
          aria-invalid={isWrong}
          {...useTyping()}
          keyboardType="number-pad"
          editable={!disabled}
          value={value}
          placeholder={placeholder}
          placeholderTextColor={colors.black40}
          onChangeText={type}
          onFocus={() => setFocus(true)}
          onBlur={() => setFocus(false)}
          style={[
            styles.text,
            tw`min-w-0 flex-1 p-0 font-poppinsRegular text-sm text-black60`,
            title || unit ? {} : tw`text-center`,
          ]}
        />
      </View>
    </FieldBox>
  )
}

// The frame shows the focus, not the browser's outline.
const styles = StyleSheet.create({ text: { outlineStyle: 'solid', outlineWidth: 0 } })
