import type { ReactNode } from 'react'
import {
  IcCheckboxActive,
  IcCheckboxUnactive,
  IcRadioButtonActive,
  IcRadioButtonInactive,
} from '@/asset/icons/states'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

interface Props {
  role: 'checkbox' | 'radio'
  active?: boolean
  /** The mark stands before the text, not at the right end. */
  isMarkFirst?: boolean
  markSize?: number
  onPress?(): void
  label?: string
  /** Shows instead of a plain label. */
  children?: ReactNode
}

const marks = {
  checkbox: { size: 18, on: IcCheckboxActive, off: IcCheckboxUnactive },
  radio: { size: 18, on: IcRadioButtonActive, off: IcRadioButtonInactive },
}

/** A row to choose in a list; it can be tapped anywhere. */
export function ChoiceRow({ role, active = false, isMarkFirst, markSize, onPress, label, children }: Props) {
  const { size, on, off } = marks[role]
  const Mark = active ? on : off
  const text = children ?? (
    <Typography type="Small-Regular" containerStyle={isMarkFirst ? 'flex-1 pl-3' : 'flex-1 pr-4'}>
      {label}
    </Typography>
  )
  return (
    <TouchableOpacity
      accessibilityRole={role}
      aria-checked={active}
      boxProps={{ style: tw`min-h-11 flex-row items-center justify-between py-2` }}
      onPress={() => onPress?.()}
    >
      {!isMarkFirst && text}
      <Mark width={markSize ?? size} height={markSize ?? size} fill={colors.blue} stroke={colors.blue} />
      {isMarkFirst && text}
    </TouchableOpacity>
  )
}
