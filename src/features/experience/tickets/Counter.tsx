import { useState } from 'react'
import { StyleSheet, Text, TextInput, View } from 'react-native'
import { colors, fonts, tw } from '@/theme'
import { readAmount } from '@/utilities/money'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { useTyping } from '@/widgets/inputs/fieldText'
import { selectOnFocus } from '@/widgets/inputs/press'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  label: string
  /** Who is counted here, for example the age of children. */
  desc: string
  value: number | string
  canTakeAway: boolean
  canAdd: boolean
  onTakeAway?(): void
  onAdd?(): void
  /** Called with the digits that were typed. */
  onType?(count: string): void
}

export function Counter({ label, desc, value, canTakeAway, canAdd, ...on }: Props) {
  // A cleared field stays empty, with the count as its placeholder, so that another number can be typed.
  const [isCleared, setCleared] = useState(false)
  const [isStepped, setStepped] = useState(false)
  const step = (go?: () => void) => () => {
    setCleared(false)
    setStepped(true)
    go?.()
  }
  return (
    <View style={tw`min-h-14 flex-row items-center gap-1`}>
      <View style={tw`flex-1`}>
        <Typography type="Body-Semibold">{label}</Typography>
        <Typography type="xSmall-Regular" color="black40">
          {desc}
        </Typography>
      </View>
      <Step label={`${label} −`} disabled={!canTakeAway} onPress={step(on.onTakeAway)} />
      <TextInput
        accessibilityLabel={label}
        {...useTyping()}
        value={isCleared ? '' : String(value)}
        placeholder={String(value)}
        keyboardType="number-pad"
        {...selectOnFocus}
        style={styles.count}
        onBlur={() => setCleared(false)}
        onChangeText={(text) => {
          const count = readAmount(text)
          if (count === undefined) return
          setCleared(!count)
          on.onType?.(count)
        }}
      />
      {/* Tells screen readers the new count: they don't announce a field that changes without the focus. */}
      <Text accessibilityLiveRegion="polite" style={styles.said}>
        {isStepped && `${label}: ${value}`}
      </Text>
      <Step isPlus label={`${label} +`} disabled={!canAdd} onPress={step(on.onAdd)} />
    </View>
  )
}

interface StepProps {
  isPlus?: boolean
  label: string
  disabled: boolean
  onPress(): void
}

function Step({ isPlus, label, disabled, onPress }: StepProps) {
  const color = disabled ? colors.black30 : colors.blue
  const line = { position: 'absolute', borderRadius: 1, backgroundColor: color } as const
  return (
    <TouchableOpacity
      accessibilityLabel={label}
      disabled={disabled}
      hitSlop={6}
      style={[styles.circle, { borderColor: color }]}
      boxProps={{ style: tw`fill items-center justify-center` }}
      onPress={onPress}
    >
      <View style={[line, { width: 12, height: 2 }]} />
      {isPlus && <View style={[line, { width: 2, height: 12 }]} />}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  circle: { width: 32, height: 32, borderRadius: 16, borderWidth: 1.5 },
  said: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
  count: {
    width: 52,
    height: 44,
    padding: 0,
    textAlign: 'center',
    fontFamily: fonts.poppinsSemibold,
    fontSize: 16,
    color: colors.black60,
  },
})
