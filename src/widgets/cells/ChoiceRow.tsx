import type { ReactNode } from 'react'
import {
  IcCheckboxActive,
  IcCheckboxUnactive,
  IcRadioButtonActive,
  IcRadioButtonInactive,
} from '../../asset/icons'
import { colors, tw } from '../../theme'
import { TouchableOpacity } from '../base/TouchableOpacity'

interface Props {
  role: 'checkbox' | 'radio'
  active?: boolean
  /** The mark stands before the text, not at the right end. */
  isMarkFirst?: boolean
  markSize?: number
  onPress?(): void
  children: ReactNode
}

const marks = {
  checkbox: { size: 18, on: IcCheckboxActive, off: IcCheckboxUnactive },
  radio: { size: 24, on: IcRadioButtonActive, off: IcRadioButtonInactive },
}

/** A line to choose; a tap anywhere in it counts. */
export function ChoiceRow({ role, active = false, isMarkFirst, markSize, onPress, children }: Props) {
  const { size, on, off } = marks[role]
  const Mark = active ? on : off
  return (
    <TouchableOpacity
      accessibilityRole={role}
      aria-checked={active}
      boxProps={{ style: tw`min-h-11 flex-row items-center justify-between py-2` }}
      onPress={() => onPress?.()}
    >
      {!isMarkFirst && children}
      <Mark width={markSize ?? size} height={markSize ?? size} fill={colors.blue} stroke={colors.blue} />
      {isMarkFirst && children}
    </TouchableOpacity>
  )
}
